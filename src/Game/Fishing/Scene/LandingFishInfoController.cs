/*
 * Turns a CatchFishInfoMessage into a card that stands for the Life of its Landing. SetData only
 * stores the message, and a newer one replaces one still waiting; OnUpdate hands it to Show once
 * no boss holds the NewsPlace and the fish has stopped flying. Show fills _fish and _landing and
 * sets _shownAt, from which Age follows, and Age then decides what Draw paints and which button
 * can be pressed. A null _fish stands for a loss, which offers growth in place of the fish book.
 */
using Quellor.Art.Effects.Screen;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.Fishing.Scene;

/// <summary>
/// The card of the last catch: what it was, how heavy, and what it earned. It comes once the fish lies in the box. Its picture opens the
/// fish book there.
/// </summary>
public sealed class LandingFishInfoController : UiObject
{
    const int FishInRow = 5;

    /// <summary>
    /// All three may be missing. Without this one neither button leads anywhere, without _newsPlace
    /// no boss pushes the card out, and without _shareData no catch counts as a boss and no flight
    /// is waited for.
    /// </summary>
    [Inject(Optional = true)] readonly IContentAccess? _viewContentManager = null;
    [Inject(Optional = true)] readonly NewsPlace? _newsPlace = null;
    [Inject(Optional = true)] readonly FishingShareData? _shareData = null;

    readonly PictureButton _imageFishButton;
    readonly PaperButton _growthButton;
    (CatchFishInfoMessage Catch, bool IsBoss)? _next;
    Landing? _landing;
    LandingBanner? _banner;
    Fish? _fish;
    double _shownAt = double.MinValue;
    IDisposable? _catches;

    public LandingFishInfoController()
    {
        Anchor = Anchor.Fill;
        Children =
        [
            _imageFishButton = new PictureButton { Area = LandingBanner.PicturePlace, Active = false, Click = OpenFishBook },
            _growthButton = new PaperButton { Area = LandingBanner.HelpPlace, Active = false, Icon = MenuIcons.Growth, FontSize = 26, Click = OpenGrowth },
        ];
    }

    /// <summary>
    /// Capped at 99, because _shownAt starts at double.MinValue and the difference would otherwise
    /// be too large for a float.
    /// </summary>
    float Age => (float)Math.Min(99, GameLoop.Current.Clock.Time - _shownAt);

    /// <summary>Meanwhile another fish is on the line: who was a boss is known only now.</summary>
    public void SetData(CatchFishInfoMessage message) => _next = (message, message.IsCatch && _shareData?.IngameFishData?.IsBossFish == true);

    protected override void OnCreated() => _catches = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Subscribe(SetData);

    protected override void OnUpdate()
    {
        // A boss moves the card's age on to Life - Leaving, so that it has at most its way out
        // left. Min keeps a card that is already older from coming back, and holds the first value
        // while later frames offer later ones. A waiting message stays in _next meanwhile.
        if (_newsPlace?.HasBoss == true) _shownAt = Math.Min(_shownAt, GameLoop.Current.Clock.Time - (_landing?.Life ?? 0) + LandingBanner.Leaving);
        else if (_next is var (news, isBoss) && _shareData?.IsFishFlying != true)
        {
            _next = null;
            Show(news, isBoss);
        }
        // Without a landing the comparison with null is false, so both buttons stay inactive
        // before the first card.
        var isShown = Age < _landing?.Life;
        _imageFishButton.Active = isShown && _fish is not null;
        _growthButton.Active = isShown && _fish is null && _viewContentManager?.AccessibleContentsPage(ContentType.Character) == true;
        // It comes and goes with the banner below it.
        if (_growthButton.Active) _growthButton.Alpha = Math.Clamp(Math.Min(Age - 0.3f, _landing!.Life - 0.1f - Age) * 6, 0, 1);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha < 0.5f || _landing is null || Age > _landing.Life) return;
        // Made at the first drawing after Show, which has dropped the banner of the card before.
        _banner ??= new LandingBanner(_landing);
        _banner.Draw(canvas, Age);
    }

    protected override void OnDestroyed()
    {
        _catches?.Dispose();
        _banner?.Dispose();
    }

    void Show(CatchFishInfoMessage message, bool isBoss)
    {
        _banner?.Dispose();
        _banner = null;
        _shownAt = GameLoop.Current.Clock.Time;
        _fish = message.IsCatch ? Fish.Manager.GetItemByIndex(message.FishIndex) : null;
        _landing = _fish is null
            ? Loss(message.IsTimeOver ? "LOST_BY_TIME" : "LOST_BY_HEALTH")
            : new Landing(FishPictures.DesignOf(_fish, isBoss), LocalizeHelper.FromName(_fish.NameIndex), WeightUnitHelper.ToWeightString(message.FishWeight))
            {
                IsBoss = isBoss,
                New = message.CatchFishState == CatchFishState.New ? LocalizeHelper.FromName("NAME_NEW") : "",
                Record = message.CatchFishState == CatchFishState.Heavier ? LocalizeHelper.FromName("NAME_NEW_RECORD") : "",
                Rewards = [.. RewardsOf(message)],
            };
        // Holds the place for as long as the card lives. Show runs only while no boss is there:
        // Take would replace the boss's endless hold with this short one.
        _newsPlace?.Take(_landing.Life);
        _growthButton.Text = LocalizeHelper.FromName("NAME_GROWTH");
    }

    /// <summary>What ran out, and what helps against it.</summary>
    static Landing Loss(string reason) => new(null, LocalizeHelper.FromName("NAME_" + reason), LocalizeHelper.FromDescription("DESC_" + reason));

    static IEnumerable<(Icon, string)> RewardsOf(CatchFishInfoMessage message)
    {
        (CurrencyType Type, double Amount)[] rewards =
        [
            (CurrencyType.Gold, message.RewardGold), (CurrencyType.None, message.RewardExp),
            (CurrencyType.TranscendenceStone, message.RewardTStone), (CurrencyType.EnergyOfLife, message.RewardEol),
        ];
        // What earned nothing is left out, and the rest keeps the order above: 120 gold, no
        // experience and 2 stones give two entries, gold first.
        foreach (var (type, amount) in rewards)
            if (amount > 0) yield return (ItemHelper.GetGainSprite(type), "+" + ItemHelper.ToShortString((int)type, amount));
    }

    void OpenGrowth() => _viewContentManager?.TryOpenContent(ContentType.Character).Forget();

    void OpenFishBook()
    {
        if (_fish is not { } fish || _viewContentManager?.HasView(ContentType.FishCollection) != true) return;
        var tab = Fish.Manager.Where(row => row.TabIndex == fish.TabIndex).ToList();
        var parameters = NavigationHelper.SpawnParam();
        // The table counts tabs from 1, the parameter from 0: tab 3 is passed as 2.
        parameters[TabViewController.TabIndexParamKey] = fish.TabIndex - 1;
        // Whole-number division turns the place within the tab into a row: the fish at place 12 is
        // in row 12 / 5 = 2, counted from 0. This holds only while the book keeps the table's
        // order and shows FishInRow fish in a row.
        parameters[TabViewController.JumpToParamKey] = tab.IndexOf(fish) / FishInRow;
        _viewContentManager.TryOpenContent(ContentType.FishCollection, parameters).Forget();
    }

    /// <summary>The banner draws the picture; this only takes the press.</summary>
    sealed class PictureButton : Selectable
    {
        protected override void Paint(SKCanvas canvas, SKRect area) { }
    }
}
