/*
 * Builds the screen of the fish book and keeps its tabs, counts and notices in step with the
 * pages. _part is the chosen tab. A tab leads through ChangeTab to
 * FishCollectionSheet.OnChangedTab, while a leaf turned into another part comes back through
 * PartChanged and switches the tab. OnPrepareAsync wires the subscriptions before it opens the
 * book, and OnPop undoes them and saves. State changes of the FishViewModel run Refresh here; the
 * sheet has its own subscription for its pages.
 */
using Quellor.Art.Book;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Fishing.Book;

/// <summary>The captain's fish book on the cabin table: every kind there is, and what waits for those who have met it.</summary>
public sealed class FishCollectionPageController : BrinefoldPageController, IWheelTarget
{
    public const int Parts = OpenBook.Tongues;

    [Inject] readonly FishViewModel _fishViewModel = null!;
    [Inject(Optional = true)] readonly IFishHomes? _homes = null;

    readonly BookTongue[] _tabToggles = [.. Enumerable.Range(0, Parts).Select(part => new BookTongue(part))];
    FishCollectionSheet _fishCollectionSheet = null!;
    Picture _chosenTongue = null!;
    CountPlate _fishAmount = null!, _aquariumFishAmount = null!;
    IDisposable? _changes;
    int _part;

    protected override StatusBarOption StatusBarOption { get; } =
        StatusBarOption.CurrenciesOnly(CurrencyType.FishMedal, CurrencyType.EnergyOfLife, CurrencyType.VeskoCoin, CurrencyType.Gold);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PageSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CONTENT_0008"), Icon = MenuIcons.FishBook, Ground = new CabinTable(isBook: false) { Anchor = Anchor.Fill },
            Content =
            [
                // All below counts from the corner of a whole screen, head included.
                new UiObject("Book")
                {
                    SizeDelta = new(1920, 1080), AnchoredPosition = new(0, 56),
                    Children =
                    [
                        .. _tabToggles,
                        new CabinTable(isBook: true) { Anchor = Anchor.Fill },
                        _chosenTongue = new Picture((canvas, _) => _tabToggles[_part].PaintChosen(canvas)) { Bleed = 40 },
                        _fishCollectionSheet = new FishCollectionSheet(),
                        _fishAmount = new CountPlate(MenuIcons.FishBook) { Area = new(26, 982, 236, 1046) },
                        _aquariumFishAmount = new CountPlate(MenuIcons.Aquarium) { Area = new(252, 982, 432, 1046) },
                    ],
                },
            ],
        },
        new CatsPaw { Anchor = Anchor.Bottom, AnchoredPosition = new(420, 0) },
    ];

    /// <summary>
    /// Negative steps go on, others go back; Leaf itself stops at either end of the book.
    /// </summary>
    void IWheelTarget.Wheel(float steps) => _fishCollectionSheet.Leaf(steps < 0 ? 1 : -1);

    protected override async Task OnPrepareAsync(Parameters parameters)
    {
        _changes = _fishViewModel.StateChangedAsObservable().Subscribe(_ => Refresh());
        // The caller's tab may be out of range: anything from Parts up becomes Parts - 1, and -2
        // becomes 0.
        _part = Math.Clamp(parameters.GetValueOrDefault(TabViewController.TabIndexParamKey, 0, logWarning: false), 0, Parts - 1);
        Add(new ToggleArray(_tabToggles) { Chosen = ChangeTab }).SetState(_part);
        // Switching the toggle can lead through ChangeTab back to the sheet. The sheet sets its
        // _groupType before it raises PartChanged, so that call finds nothing left to turn.
        _fishCollectionSheet.PartChanged += part => _tabToggles[part].isOn = true;
        if (_homes is not null) _homes.Changed += ShowHomes;
        ShowHomes();
        PlaceChosen();
        Refresh();
        await _fishCollectionSheet.OpenAsync(_part, parameters.GetValueOrDefault(TabViewController.JumpToParamKey, 0, logWarning: false));
        // The purse changes together with the page, which takes a while to paint.
        await base.OnPrepareAsync(parameters);
    }

    /// <summary>A fish may have moved house meanwhile.</summary>
    protected override void OnForeground(string viewName)
    {
        base.OnForeground(viewName);
        ShowHomes();
    }

    protected override void OnPop()
    {
        base.OnPop();
        _changes?.Dispose();
        // A handler left on _homes would keep this page reachable and go on writing to its plates.
        if (_homes is not null) _homes.Changed -= ShowHomes;
        BundleHelper.SaveToLocal(true);
    }

    void ChangeTab(int part)
    {
        _part = part;
        PlaceChosen();
        _fishCollectionSheet.OnChangedTab(part);
    }

    void ShowHomes()
    {
        _aquariumFishAmount.Active = _homes is not null;
        // The pattern doesn't match null, so the text stays untouched when there is no aquarium.
        if (_homes?.Count is var (fish, places)) _aquariumFishAmount.Text = $"{fish}/{places}";
    }

    void PlaceChosen()
    {
        // The picture moves to the new tongue and has to be redrawn as well, since its painter
        // reads _part.
        _chosenTongue.Area = OpenBook.Tongue(_part);
        _chosenTongue.Refresh();
    }

    void Refresh()
    {
        // Both sides count rows with AppearInCollection, so a caught kind that the book leaves out
        // doesn't raise the first number.
        _fishAmount.Text = $"{_fishViewModel.CaughtFishes.Count(fish => fish.FishTableData.AppearInCollection)}/{Fish.Manager.Count(row => row.AppearInCollection)}";
        CheckTabNotice();
    }

    void CheckTabNotice()
    {
        for (var part = 0; part < Parts; part++) _tabToggles[part].HasNotice = _fishViewModel.GetFishGroupCells(part).Any(FishCollectionSheet.HasReward);
        // _chosenTongue paints the chosen toggle in a picture of its own, so it is redrawn after
        // the notices have been set.
        _chosenTongue.Refresh();
    }
}
