/*
 * Lays out the season popup: a tab for each season, a sideways track with the premium rewards
 * above the rope and the common ones below, and buttons to buy the pass or take what is ready.
 * Build fills the control fields, and the other methods need them. ShowPass builds the track anew
 * for the chosen tab and ends in ShowStates, which only refreshes what is already there. A change
 * told by the view model goes straight to ShowStates, so the track keeps its scroll position while
 * rewards are taken.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Shop.Passes;

/// <summary>The seasons, each a way of many levels with two rewards at every step.</summary>
public sealed class SeasonPassPopupController : BrinefoldPopupController
{
    const float Wide = 1500, High = 740, TabsHigh = 72, FootHigh = 84, Gap = 18;
    const float Side = 220, Step = 144, RopeHigh = 56;
    /// <summary>
    /// What the tabs, the gap and the foot leave over: 740 - 72 - 18 - 84 - 20 = 546.
    /// </summary>
    const float TrackHigh = High - TabsHigh - Gap - FootHigh - 20;
    /// <summary>
    /// Two rows share the track with the rope: (546 - 36 - 56 - 16) / 2 = 219. The 16 leaves 8
    /// above the rope and 8 below it.
    /// </summary>
    const float PrizeHigh = (TrackHigh - Gap * 2 - RopeHigh - 16) / 2;

    static readonly SKColor Gold = Tint.Hex("#FFE3A0"), Calm = Tint.Hex("#D6EFE6");

    [Inject] readonly SeasonPassViewModel _passes = null!;
    [Inject] readonly ShopViewModel _shop = null!;

    readonly List<PassPrize> _prizes = [];
    BrinefoldTabToggleContainer _tabs = null!;
    PaperScroll _way = null!;
    Picture _sides = null!;
    Label _note = null!;
    PaperButton _buy = null!, _take = null!;

    protected override StatusBarOption StatusBarOption { get; } = StatusBarOption.PurseOverPopup(CurrencyType.EnergyOfSea, CurrencyType.TranscendenceStone, CurrencyType.VeskoCoin);

    /// <summary>
    /// A negative tab index falls back to the first season. There must be at least one season.
    /// </summary>
    SeasonPass Pass => _passes.Passes[Math.Max(0, _tabs.Chosen)];

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_PASS"), Icon = Goods.SeasonPasses[0], SheetWidth = Wide, ContentHeight = High,
            Content =
            [
                _tabs = new BrinefoldTabToggleContainer([.. _passes.Passes.Select(pass => (LocalizeHelper.FromDescription("DESC_PASS_SEASON", pass.Row.Index), PictureOf(pass)))])
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(0, TabsHigh), Changed = _ => ShowPass(),
                },
                new Picture(static (canvas, area) => Tray.Draw(canvas, area))
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -TabsHigh - Gap), SizeDelta = new(0, TrackHigh),
                    Children =
                    [
                        _sides = new Picture(PaintSides) { Anchor = Anchor.LeftStrip, AnchoredPosition = new(Gap, 0), SizeDelta = new(Side, -Gap * 2) },
                        _way = new PaperScroll
                        {
                            Anchor = Anchor.Fill, AnchoredPosition = new((Side + Gap) / 2, 0), SizeDelta = new(-Side - Gap * 3, 0),
                            IsHorizontal = true,
                        },
                    ],
                },
                _note = new Label
                {
                    Anchor = Anchor.BottomLeft, SizeDelta = new(560, FootHigh),
                    Size = 23, Color = Theme.InkSoft, Wraps = true, Align = Alignment.MiddleLeft,
                },
                _buy = new PaperButton
                {
                    Anchor = Anchor.BottomRight, AnchoredPosition = new(-420, 0), SizeDelta = new(400, FootHigh),
                    Kind = ButtonKind.Buy,
                    Click = Buy,
                },
                _take = new PaperButton { Anchor = Anchor.BottomRight, SizeDelta = new(400, FootHigh), FontSize = 30, Click = TakeAll },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Opens the first season that has something to take or levels still to reach. The last
        // step stands for the whole season, so steps must exist and rise in level. When no season
        // fits, FindIndex gives -1 and the first tab is used.
        _tabs.Chosen = Math.Max(0, _passes.Passes.ToList().FindIndex(pass => _passes.CountReady(pass) > 0 || pass.Steps[^1].ReceivableLevel > _passes.Level));
        // Called outright, so the track is there even if setting the tab reports no change.
        ShowPass();
        _passes.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(_ => ShowStates());
    }

    protected override void OnPop()
    {
        base.OnPop();
        BundleHelper.SaveToLocal(true);
    }

    /// <summary>
    /// Old prizes leave the list first, or ShowStates would go on updating the ones of the season
    /// shown before.
    /// </summary>
    void ShowPass()
    {
        var steps = Pass.Steps;
        _prizes.Clear();
        var way = new UiObject("Way") { SizeDelta = new(steps.Count * Step, 0) };
        // The rope lies in the middle, from 245 to 301 of 546. It gets the same Step as the
        // prizes, so that its beads stand under their middles.
        way.AddChild(new PassRope(steps, Step, _passes.Level) { Area = SKRect.Create(0, (TrackHigh - RopeHigh) / 2, steps.Count * Step, RopeHigh) });
        for (var i = 0; i < steps.Count; i++)
            foreach (var isPremium in new[] { true, false })
            {
                // With 6 free on each side a prize is 132 wide, and its middle is at i * 144 + 72,
                // just where PassRope puts the bead.
                var prize = new PassPrize(_passes, Pass, steps[i], isPremium) { Area = SKRect.Create(i * Step + 6, isPremium ? Gap : TrackHigh - Gap - PrizeHigh, Step - 12, PrizeHigh) };
                _prizes.Add(prize);
                way.AddChild(prize);
            }
        _way.Content = way;
        // What can be taken comes first, with one step before it.
        var ready = steps.ToList().FindIndex(step => _passes.StateOf(step, false) != RewardReceiveState.Received || _passes.StateOf(step, true) == RewardReceiveState.AvailReceive);
        // If the first open step has index 5, the track starts at 4 * 144 = 576. When nothing is
        // left, the index is -1 and the clamp brings the track to its start. The upper bound is
        // the track less its visible width and must not be negative, because Math.Clamp throws
        // when the bounds are crossed.
        _way.Position = Math.Clamp((ready - 1) * Step, 0, steps.Count * Step - (Wide - PopupArt.Edge * 2 - Side - Gap * 3));
        ShowStates();
    }

    /// <summary>
    /// Changes no layout, so it can run at each state change. Tab i belongs to Passes[i], because
    /// the tabs were made from that list in its order.
    /// </summary>
    void ShowStates()
    {
        foreach (var prize in _prizes) prize.Update();
        for (var i = 0; i < _tabs.Count; i++) _tabs[i].HasNotice = _passes.CountReady(_passes.Passes[i]) > 0;
        var (ready, next) = (_passes.CountReady(Pass), Pass.Steps.FirstOrDefault(step => step.ReceivableLevel > _passes.Level));
        _take.Interactable = ready > 0;
        // Rewards that are ready come first, even after the last level. Without any, the button
        // names the next level, or says that the season is done when no step lies above the
        // account's level.
        _take.Text = ready > 0 ? LocalizeHelper.FromDescription("DESC_PASS_TAKE", ready) : next is null ? LocalizeHelper.FromName("NAME_PASS_DONE") : LocalizeHelper.FromDescription("DESC_PASS_LEVEL", next.ReceivableLevel);
        // A pass without a shop product has no price to show and nothing to buy, so the button
        // goes away as it does for a bought pass.
        _buy.Active = !Pass.IsBought && Product is not null;
        _buy.Text = $"{LocalizeHelper.FromName("NAME_PASS_GET")}  {Product?.GetPriceString}";
        _note.Text = Pass.IsBought ? "" : LocalizeHelper.FromDescription("DESC_PASS_COUNTS");
        _sides.Refresh();
    }

    ShopModel? Product => _shop.GetShopDataByGlobalIndex(Pass.Row.ShopGlobalIndex);

    void Buy()
    {
        if (Product is { } product) PayTypeSelect.Ask(product);
    }

    void TakeAll()
    {
        // The view model has granted and saved the items before this note appears; the note only
        // shows them.
        if (_passes.ReceiveAll(Pass) is { Length: > 0 } items) ReceivedNote.ShowAsync(items, Life).Forget();
    }

    void PaintSides(SKCanvas canvas, SKRect area)
    {
        // Each card is as high as a prize. The strip is inset by Gap above and below, so the cards
        // line up with the two rows of the track.
        Draw(area with { Bottom = area.Top + PrizeHigh }, PictureOf(Pass), "NAME_PASS_WITH", Gold);
        Draw(area with { Top = area.Bottom - PrizeHigh }, CurrencyIcons.Ticket, "NAME_PASS_EVERYONE", Calm);

        void Draw(SKRect card, Icon icon, string term, SKColor color)
        {
            Panel.Card(canvas, card, color);
            icon.At(canvas, card.MidX, card.MidY - 22, MathF.Min(100, card.Height * 0.56f));
            Words.Draw(canvas, LocalizeHelper.FromName(term), new(card.Left + 10, card.Bottom - 46, card.Right - 10, card.Bottom - 10), 24, Theme.Ink, Weight.Heavy, SKTextAlign.Center);
        }
    }

    /// <summary>
    /// Seasons count from 1, and the pictures repeat when there are more seasons than pictures:
    /// with three pictures, season 4 gets (4 - 1) % 3 = 0, the first again.
    /// </summary>
    static Icon PictureOf(SeasonPass pass) => Goods.SeasonPasses[(pass.Row.Index - 1) % Goods.SeasonPasses.Length];
}
