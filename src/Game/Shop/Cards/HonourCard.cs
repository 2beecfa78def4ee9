/*
 * Draws a card of honour and runs its one button, which buys the card while it isn't held and
 * fetches today's present once it is. The state isn't kept here: IsHeld and IsTaken read it from
 * SavingPotAndVIPController, choosing the month's or the lifetime card by _isMonthCard. Update
 * brings the button and the painting into line with that state. The card doesn't subscribe to
 * changes, so its owner has to call Update when the controller's state changes by other ways than
 * this button.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Shop.Cards;

/// <summary>One of the cards of honour: what it brings, and either its price or today's present.</summary>
sealed class HonourCard : UiObject
{
    const float Edge = 24, ButtonHigh = 80, PictureWide = 236, LineHigh = 58;

    readonly SavingPotAndVIPController _savings;
    readonly ShopModel _product;
    readonly bool _isMonthCard;
    readonly Picture _card;
    readonly PaperButton _button;

    /// <summary>
    /// The three values are set before the children are made, because Paint, Press and the closing
    /// Update all read them.
    /// </summary>
    public HonourCard(SavingPotAndVIPController savings, ShopModel product, bool isMonthCard)
    {
        (_savings, _product, _isMonthCard) = (savings, product, isMonthCard);
        Children =
        [
            _card = new Picture(Paint) { Anchor = Anchor.Fill },
            _button = new PaperButton { Anchor = Anchor.BottomStrip, FontSize = 27, Click = Press },
        ];
        Update();
    }

    bool IsHeld => _isMonthCard ? _savings.IsActivatedMonthCard : _savings.IsActivatedAllLifeCard;
    bool IsTaken => _isMonthCard ? _savings.MonthCardTodayReceived : _savings.AllLifeCardTodayReceived;

    /// <summary>
    /// A held card gives up 190 on the left of the button for the remaining time. On a card 700
    /// wide the button is then 700 - 48 - 190 = 462 wide and moved right by 95, so it runs from 214
    /// to 676 and keeps its right edge of 24.
    /// </summary>
    public void Update()
    {
        // Beside it stands how long the card still holds.
        var left = IsHeld ? 190 : 0;
        (_button.SizeDelta, _button.AnchoredPosition) = (new(-Edge * 2 - left, ButtonHigh), new(left / 2, Edge));
        // Always open for buying; a held card can be pressed until today's present is taken.
        _button.Interactable = !IsHeld || !IsTaken;
        _button.Kind = IsHeld ? ButtonKind.Main : ButtonKind.Buy;
        _button.Text = !IsHeld ? _product.GetPriceString : LocalizeHelper.FromName(IsTaken ? "NAME_CLIP_TOMORROW" : "NAME_CARD_TAKE");
        _card.Refresh();
    }

    void Press()
    {
        if (IsHeld) TakeAsync().Forget();
        else PayTypeSelect.Ask(_product);
    }

    async Task TakeAsync()
    {
        // Locked while the server is asked, so that a second press can't ask for the same present
        // again.
        _button.Interactable = false;
        // On success the controller has already taken over the new state when this returns, so
        // Update shows the button for tomorrow. On failure the state is unchanged, and Update
        // unlocks the button for another try.
        var isSent = await _savings.TakePresentAsync(_isMonthCard);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(isSent ? "DESC_CARD_TAKEN" : "DESC_PAY_OFFLINE"));
        // The card may have been destroyed during the wait; the toast is shown all the same.
        if (IsAlive) Update();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Card(canvas, area, radius: 24);
        var room = area.Inset(Edge, 22);
        // The foot has the height of the button, which is a control of its own lying over the
        // painting. Cutting it off first keeps the texts above it.
        var foot = room.TakeBottom(ButtonHigh, 18);
        var picture = room.TakeLeft(PictureWide, 24);
        Brush.Glow(canvas, picture.MidX, picture.MidY, 190, (IsHeld ? Theme.Aqua : Theme.Honey).Fade(0.5f));
        (_isMonthCard ? Goods.CaptainsCard : Goods.AdmiralsCard).At(canvas, picture.MidX, picture.MidY, 268);
        Words.Draw(canvas, _product.GetName, room.TakeTop(44, 2), 32, Theme.Ink, Weight.Heavy);
        Words.Block(canvas, _product.GetDesc, room.TakeTop(66, 10), 23, Theme.InkSoft);
        // The first item of the product is taken as what is paid at once, so a product without
        // items would throw here.
        Line(canvas, room.TakeTop(LineHigh), CurrencyIcons.StarCoin, LocalizeHelper.FromDescription("DESC_CARD_AT_ONCE", _product.Items.First().ItemAmount));
        Line(canvas, room.TakeTop(LineHigh), MenuIcons.Mail, LocalizeHelper.FromDescription("DESC_CARD_DAILY"));
        Line(canvas, room.TakeTop(LineHigh), SystemIcons.Hourglass, LocalizeHelper.FromDescription("DESC_CARD_SPEED"));
        if (!_isMonthCard) Line(canvas, room.TakeTop(LineHigh), SystemIcons.Chest, LocalizeHelper.FromDescription("DESC_CARD_AWAY"));
        if (!IsHeld) return;
        var left = _isMonthCard ? LocalizeHelper.FromDescription("DESC_CARD_DAYS_LEFT", _savings.DaysLeft) : LocalizeHelper.FromName("NAME_CARD_FOR_LIFE");
        Words.Draw(canvas, left, foot.TakeLeft(180), 23, Theme.Teal);
    }

    static void Line(SKCanvas canvas, SKRect area, Icon icon, string text)
    {
        icon.At(canvas, area.Left + 22, area.MidY, 42);
        // Centres the text by its wrapped height: a block 46 high in a line of 58 begins 6 below
        // the line's top.
        var room = area with { Left = area.Left + 56 };
        Words.Block(canvas, text, room with { Top = room.MidY - Words.BlockHeight(text, 23, room.Width) / 2 }, 23, Theme.Ink);
    }
}
