/*
 * Lets the player turn the lucky wheel and shows what was won. Build puts the wheel on the left
 * and coins, buttons and rarest prizes on the right; OnPush ties coins and prices to the purse,
 * and OnUpdate keeps the countdown. A turn runs through TurnAsync: Spin draws the result first,
 * the view then turns to one of the drawn fields, and a popup lists the prizes at the end.
 * Meanwhile _prizes holds them, so that OnPop can still announce them if the player leaves early.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Save;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Shop.Wheel;

/// <summary>Where the lucky wheel is turned.</summary>
public sealed class RoulettePopupController : BrinefoldPopupController
{
    const float Side = 430, High = 100, Gap = 18;

    [Inject] readonly RouletteViewModel _wheel = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject] readonly TimeManager _time = null!;

    WheelView _view = null!;
    CurrencyButtonModule _once = null!, _often = null!;
    AdsButtonModule _clip = null!;
    PaperButton _odds = null!;
    Label _coins = null!, _next = null!;
    /// <summary>
    /// Filled only from the draw until the wheel stands still; empty means that OnPop has nothing
    /// to tell.
    /// </summary>
    ItemBase[] _prizes = [];
    /// <summary>
    /// Matches no number of minutes left, so the first update writes the text.
    /// </summary>
    int _minutes = -1;

    /// <summary>Hidden, because the purse would tell what the wheel still keeps to itself.</summary>
    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The side column is reckoned from this height, and the 790 in the size of the rarest
            // prizes must change with it. Three buttons start at 196, 314 and 432, and the last
            // ends at 532. After a gap of 18 the tray takes 790 - 64 - 196 - 354 - 18 = 158, from
            // 550 to 708, and another gap leads to the odds button at 726.
            Title = LocalizeHelper.FromName("NAME_WHEEL"), Icon = PurseIcons.WheelCoin, SheetWidth = PopupArt.Large, ContentHeight = 790,
            Content =
            [
                _view = new WheelView(_wheel.Fields) { Anchor = Anchor.Fill, SizeDelta = new(-Side - 30, 0), AnchoredPosition = new(-(Side + 30) / 2, 0) },
                new UiObject("Side")
                {
                    Anchor = Anchor.RightStrip, SizeDelta = new(Side, 0),
                    Children =
                    [
                        new Picture(static (canvas, area) =>
                        {
                            Panel.Card(canvas, area);
                            PurseIcons.WheelCoin.At(canvas, area.Left + 52, area.MidY, 60);
                            Words.Draw(
                                canvas, LocalizeHelper.FromName(TableExtension.GetCurrencyByCurrencyType(CurrencyType.RouletteCoin).NameIndex),
                                area with { Left = area.Left + 96, Right = area.Right - 130 }, 24, Theme.InkSoft);
                        }) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 86) },
                        _coins = new Label
                        {
                            Anchor = Anchor.TopRight, AnchoredPosition = new(-24, 0), SizeDelta = new(120, 86),
                            Size = 32, Weight = Weight.Figures, Align = Alignment.MiddleRight,
                        },
                        _next = new Label
                        {
                            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -102), SizeDelta = new(0, 76),
                            Size = 23, Color = Theme.InkSoft, Wraps = true,
                        },
                        _once = new CurrencyButtonModule
                        {
                            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -196), SizeDelta = new(0, High),
                            Text = LocalizeHelper.FromName("NAME_WHEEL_ONCE"), Kind = ButtonKind.Main,
                            Click = () => TurnAsync(1).Forget(),
                        },
                        _often = new CurrencyButtonModule
                        {
                            Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -196 - High - Gap), SizeDelta = new(0, High),
                            Text = LocalizeHelper.FromName("NAME_WHEEL_TEN"),
                            Click = () => TurnAsync(RouletteViewModel.Many).Forget(),
                        },
                        _clip = new AdsButtonModule { Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -196 - (High + Gap) * 2), SizeDelta = new(0, High) },
                        new Picture(PaintRarest)
                        {
                            Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 64 + Gap), SizeDelta = new(0, 790 - 64 - 196 - (High + Gap) * 3 - Gap),
                        },
                        _odds = new PaperButton
                        {
                            Anchor = Anchor.BottomStrip, SizeDelta = new(0, 64),
                            Text = LocalizeHelper.FromName("NAME_WHEEL_ODDS"), Kind = ButtonKind.Quiet, FontSize = 24,
                            Click = static () => NavigationHelper.PushPopup(Popup.RouletteProbInfoPopup),
                        },
                    ],
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The text speaks of a clip only if there are clips to show, and otherwise of a gift; the
        // amount of coins is the same.
        _clip.Initialize(
            _wheel, AdsType.rv_reward_roulette_freecoin, null,
            LocalizeHelper.FromDescription(Services.Platform.MediationHelper.HasClips ? "DESC_WHEEL_CLIP" : "DESC_WHEEL_GIFT", Constants.ADS_RECOVER_AMOUNT_ROULETTE_COIN));
        // Feeds both the label and the two price buttons, and ends by itself when the popup is
        // popped, so OnPop has nothing to dispose of.
        var coins = _purse.GetReactiveCurrencyAmount(CurrencyType.RouletteCoin).TakeUntilPopped(this);
        coins.Select(held => held.ToShortString()).SubscribeToText(_coins);
        coins.Subscribe(_ =>
        {
            _once.SetWholeInfo(CurrencyType.RouletteCoin, RouletteViewModel.CostOf(1));
            _often.SetWholeInfo(CurrencyType.RouletteCoin, RouletteViewModel.CostOf(RouletteViewModel.Many));
        });
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var left = _time.GetRemainDateTime(RefreshDurationType.Daily);
        // Runs with each update but writes the text only when the whole minutes change: from 125.9
        // down to 125.0 minutes it stays as it is. The jump from 0 back to a full day counts as a
        // change too.
        if ((int)left.TotalMinutes == _minutes) return;
        _minutes = (int)left.TotalMinutes;
        _next.Text = LocalizeHelper.FromDescription("DESC_WHEEL_NEXT", Constants.DAILY_REWARD_ROULETTE_COIN, TimeText.Words(left), _time.GetDailyResetTimeToLocal());
    }

    /// <summary>What one hopes for.</summary>
    void PaintRarest(SKCanvas canvas, SKRect area)
    {
        Tray.Draw(canvas, area);
        // Sorts by rising chance; fields that are equally likely keep the order of the wheel. With
        // fewer than three fields the tray is divided into fewer columns.
        var rarest = _wheel.Fields.OrderBy(_wheel.ChanceOf).Take(3).ToArray();
        for (var i = 0; i < rarest.Length; i++) FieldPicture.Draw(canvas, area.Inset(12, 10).Column(i, rarest.Length, 0), 92, rarest[i], _wheel);
    }

    /// <summary>Whoever leaves while it turns still reads what they have won.</summary>
    protected override void OnPop()
    {
        base.OnPop();
        // Only a popup left during a turn gets here with prizes; each of them becomes a line of
        // the message.
        if (_prizes.Length > 0) NavigationHelper.PushToastMessage(string.Join("\n", _prizes.Select(prize => ItemHelper.GetTranslatedItemObtain(prize.ItemGlobalIndex, prize.ItemAmount))));
    }

    async Task TurnAsync(int turns)
    {
        // The result is settled here, before anything moves; the wheel only acts it out
        // afterwards. An empty draw ends the turn with a message on how long the player has to
        // wait, and leaves _prizes and the buttons untouched.
        var drawn = _wheel.Spin(turns);
        if (drawn.Length == 0)
        {
            NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_WHEEL_LACK", TimeText.Words(_time.GetRemainDateTime(RefreshDurationType.Daily))));
            return;
        }
        // Must be set before the wait below, during which the popup can be closed and OnPop looks
        // for it.
        _prizes = _wheel.PrizesOf(drawn);
        AllowTurns(false);
        // Of many it shows the one that is seldom seen.
        await _view.TurnToAsync(drawn.MinBy(field => _wheel.ChanceOf(_wheel.Fields[field]))).WaitAsync(Token);
        // Not reached if Token is cancelled during the wait: WaitAsync then throws, and _prizes
        // stays filled for OnPop. Otherwise the field is emptied before the next popup opens, so
        // that the same prizes aren't announced again on leaving.
        var prizes = _prizes;
        _prizes = [];
        AllowTurns(true);
        // Goes by the number of prizes, not of turns: a single one gets the small window, more of
        // them the list.
        if (prizes is [var only]) ConfirmPopupController.Open(new(ConfirmType.ReceiveItem, only));
        else RewardPopupController.Open(prizes);
    }

    /// <summary>
    /// While the wheel turns, a second turn would overwrite _prizes before the first was shown. The
    /// odds button is held back as well, so its popup doesn't open over a moving wheel.
    /// </summary>
    void AllowTurns(bool allow)
    {
        foreach (var button in new Selectable[] { _once, _often, _clip, _odds }) button.Interactable = allow;
    }
}
