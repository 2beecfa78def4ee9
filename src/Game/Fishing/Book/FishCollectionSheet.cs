/*
 * Divides the fish families into openings of one or two, turns between them and pays out their
 * rewards. _openings runs through all parts in order; _opening is the place in that list and
 * _groupType the part it belongs to, so a turn has to keep both in step. Build fills the list and
 * makes the controls, and must have run before OpenAsync or a turn. Tabs, arrows and the wheel end
 * in Open, whereas the cells, the stamps and the collect button end in Grant.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>The open pages of one part of the fish book, and the way through them.</summary>
public sealed class FishCollectionSheet : SubViewController
{
    [Inject] readonly FishViewModel _fishViewModel = null!;
    [Inject] readonly ItemViewModel _itemViewModel = null!;
    [Inject(Optional = true)] readonly IFishHomes? _homes = null;

    readonly List<(int Part, IReadOnlyList<FishCollectionData> Families)> _openings = [];
    BookLeaves _leaves = null!;
    Label _number = null!;
    PaperButton _back = null!, _on = null!, _receiveAllRewardButton = null!;
    IDisposable? _changes;
    int _groupType, _opening;

    /// <summary>A leaf was turned into another part.</summary>
    public event Action<int>? PartChanged;

    /// <summary>
    /// Shared with the page's tab notices, so that a notice on a tab and a usable collect button
    /// follow the same rule.
    /// </summary>
    public static bool HasReward(FishCollectionData family) =>
        family.RewardReceiveState == RewardReceiveState.AvailReceive || family.FishDatas.Any(fish => fish.Rewardable);

    /// <summary>Opens the closed book at one family of a part.</summary>
    public Task OpenAsync(int part, int family)
    {
        ShowPart(part);
        var families = _fishViewModel.GetFishGroupCells(part).ToList();
        // The family number is clamped to the part, which needs at least one family. Contains
        // compares references, as FishCollectionData defines no equality, so GetFishGroupCells has
        // to return the same objects that Build put into _openings.
        _opening = _openings.FindIndex(opening => opening.Families.Contains(families[Math.Clamp(family, 0, families.Count - 1)]));
        ShowNumber();
        return _leaves.OpenAsync(_opening);
    }

    public void OnChangedTab(int index)
    {
        Log.Verbose(nameof(OnChangedTab), $"탭 변경: {index}");
        // The part already shown is left alone; otherwise a turn back into a part would jump on to
        // that part's first opening.
        if (index != _groupType) Open(_openings.FindIndex(opening => opening.Part == index));
    }

    /// <param name="way">1 is on, -1 back.</param>
    public void Leaf(int way)
    {
        if (_opening + way >= 0 && _opening + way < _openings.Count) Open(_opening + way);
    }

    /// <summary>Here, since the book is divided before its pages are made.</summary>
    protected override IReadOnlyList<UiObject> Build()
    {
        // Ordinary families A and B, a great C and an ordinary D give three openings: A with B, C
        // alone, D alone. A pair doesn't reach from one part into the next, so a new part starts
        // on a new opening.
        for (var part = 0; part < FishCollectionPageController.Parts; part++)
            foreach (var family in _fishViewModel.GetFishGroupCells(part))
                // Two families to an opening; a great one needs it for itself.
                if (_openings is [.., { Families: [var only] } last] && last.Part == part && !FishCollectionGroupCellView.IsGreat(only) && !FishCollectionGroupCellView.IsGreat(family))
                    _openings[^1] = (part, [only, family]);
                else _openings.Add((part, [family]));
        return
        [
            _leaves = new BookLeaves(_openings.Count, opening => new BookOpening(_openings[opening].Families, ShowFamily)) { Anchor = Anchor.Fill },
            _back = new RoundButton { Area = new(957, 981, 1023, 1047), Icon = PageArt.Back, Sound = null, Click = () => Leaf(-1) },
            _number = new Label
            {
                Area = new(1030, 990, 1164, 1038),
                Size = 30, Color = Theme.Cloud, Outline = Theme.Night, OutlineWidth = 3, Weight = Weight.Figures, Align = Alignment.MiddleCenter,
            },
            _on = new RoundButton { Area = new(1171, 981, 1237, 1047), Icon = PageArt.On, Sound = null, Click = () => Leaf(1) },
            _receiveAllRewardButton = new PaperButton
            {
                Area = new(1560, 972, 1888, 1054), FontSize = 31, Sound = null, Text = LocalizeHelper.FromName("NAME_COLLECT_CHAPTER"), Click = ReceiveAllRewardButton_Click,
            },
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _changes = _fishViewModel.StateChangedAsObservable().Subscribe(_ => Refresh());
    }

    protected override void OnPop()
    {
        base.OnPop();
        _changes?.Dispose();
    }

    FishCollectionGroupCellView ShowFamily(FishCollectionData family, SKRect page) => new(family, page, _fishViewModel, Grant, _homes);

    void Open(int opening)
    {
        _opening = opening;
        _leaves.TurnTo(opening);
        ShowNumber();
        var part = _openings[opening].Part;
        if (part == _groupType) return;
        ShowPart(part);
        PartChanged?.Invoke(part);
    }

    void ShowPart(int part)
    {
        _groupType = part;
        CheckReceiveRewardButtonState();
    }

    void ShowNumber()
    {
        var part = _openings[_opening].Part;
        // With _opening at 5, in a part of 4 openings whose first is at 3, this reads 3 / 4. The
        // number counts within the part, but the arrows below look at the whole book, so they lead
        // across the border of two parts.
        _number.Text = $"{_opening - _openings.FindIndex(opening => opening.Part == part) + 1} / {_openings.Count(opening => opening.Part == part)}";
        (_back.Interactable, _on.Interactable) = (_opening > 0, _opening < _openings.Count - 1);
    }

    void Refresh()
    {
        _leaves.RefreshCellData();
        CheckReceiveRewardButtonState();
    }

    void CheckReceiveRewardButtonState() => _receiveAllRewardButton.Interactable = _fishViewModel.GetFishGroupCells(_groupType).Any(HasReward);

    void ReceiveAllRewardButton_Click() => Grant(_fishViewModel.ReceiveAllRewardAtSpecificMap([.. _fishViewModel.GetFishGroupCells(_groupType)]));

    /// <summary>A line for each currency: their amounts can't be added up.</summary>
    void Grant(IEnumerable<ItemBase> rewards)
    {
        AudioHelper.Play(Fx.EFFECT_REWARD_GET);
        // Rewards of 100 and 50 of one item and 3 of another give two rounds, with 150 and with 3.
        // An empty list gives just the sound.
        foreach (var reward in rewards.GroupBy(item => item.ItemGlobalIndex))
        {
            var amount = reward.Sum(item => item.ItemAmount);
            _itemViewModel.VariateItem(new ItemBase(reward.Key, amount));
            NavigationHelper.PushToastMessage(ItemHelper.GetTranslatedItemObtain(reward.Key, amount));
        }
    }
}
