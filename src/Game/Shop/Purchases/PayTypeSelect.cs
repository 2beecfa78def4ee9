/*
 * Builds the popup that shows a product, offers two ways to pay and starts the purchase. Ask opens
 * it through the confirm popup, and AsPopup makes the sheet with this view as its content. The
 * choice is kept in the product's own PayType, which the toggles write and CashPurchaseUseCase
 * later puts into the order. Confirming waits until this popup has gone before the purchase
 * begins.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Stall;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Shop.Purchases;

/// <summary>Asks how to pay. Nothing is hidden and nothing hurries; that no money moves stands there too.</summary>
public sealed class PayTypeSelect : UiObject
{
    static readonly SKColor Calm = Tint.Hex("#D6EFE6"), Chosen = Tint.Hex("#FFF3D0");

    const float WindowWidth = 340, WayHeight = 82;

    /// <summary>
    /// May be missing. The popup can still be shown then, but confirming it buys nothing.
    /// </summary>
    [Inject(Optional = true)] readonly ShopViewModel? _shopViewModel = null;

    readonly ShopModel _product;

    PayTypeSelect(ShopModel product)
    {
        (_product, Anchor) = (product, Anchor.Fill);
        // Matches the toggle that starts switched on. That toggle gets its isOn before its
        // handler, so it would not write this itself, and the product may still carry an earlier
        // choice.
        _product.PayType = ShopModel.AliPay;
        // The right column starts at 340 + 32 = 372. Its strips are 372 narrower and moved right
        // by half of that, 186, so they still end at the right edge.
        var left = WindowWidth + 32;
        var ways = Add<KitToggleGroup>();
        Children =
        [
            new Picture(PaintGoods) { Anchor = Anchor.LeftStrip, SizeDelta = new(WindowWidth, 0) },
            new Label(product.GetDesc) { Anchor = Anchor.TopStrip, AnchoredPosition = new(left / 2, 0), SizeDelta = new(-left, 74), Size = 26, Wraps = true },
            new Picture(PaintContents) { Anchor = Anchor.TopStrip, AnchoredPosition = new(left / 2, -80), SizeDelta = new(-left, 50) },
            WayOf(ShopModel.AliPay, "#1677D8", "NAME_PAY_ALIPAY", -142),
            WayOf(ShopModel.WXPay, "#2FAE4F", "NAME_PAY_WECHAT", -236),
            new Picture(PaintTest) { Anchor = Anchor.BottomStrip, AnchoredPosition = new(left / 2, 0), SizeDelta = new(-left, 76) },
        ];

        // Both ways join the same group. The first runs from -142 down to -224 and the second
        // starts at -236, which leaves 12 between them.
        PayWay WayOf(string type, string color, string term, float y) => new(Tint.Hex(color), LocalizeHelper.FromName(term))
        {
            Anchor = Anchor.TopStrip, AnchoredPosition = new(left / 2, y), SizeDelta = new(-left, WayHeight), group = ways, isOn = type == ShopModel.AliPay,
            onValueChanged = isOn =>
            {
                // The way being switched off reports too, and must not write its own type over the
                // new choice.
                if (isOn) _product.PayType = type;
            },
        };
    }

    /// <summary>Asks how to pay, and buys it.</summary>
    public static void Ask(ShopModel product) => ConfirmPopupController.Open(new(ConfirmType.PayTypeSelect, product));

    /// <summary>
    /// The parameter must be the ShopModel that Ask passed; anything else fails at the cast.
    /// </summary>
    public static PopupSheet AsPopup(ConfirmPopupController popup, object? param)
    {
        var product = (ShopModel)param!;
        var select = new PayTypeSelect(product);
        return new PopupSheet(popup)
        {
            Title = product.GetName, Icon = MenuIcons.Shop, SheetWidth = PopupArt.Medium, ContentHeight = 424, Content = [select],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_MARKET_NOT_NOW"), Kind = ButtonKind.Quiet, Click = popup.OnClickClose },
                new PaperButton
                {
                    Text = LocalizeHelper.FromDescription("DESC_PAY", product.GetPriceString),
                    Click = () => popup.Confirm(() => select.OnClickConfirmPayAsync(popup).Forget()),
                },
            ],
        };
    }

    /// <summary>
    /// Started from the confirm button without being awaited. It waits for the pop first, so that
    /// popups of the purchase don't meet this one.
    /// </summary>
    async Task OnClickConfirmPayAsync(ConfirmPopupController popup)
    {
        // The next popup comes once this one has gone.
        await popup.WaitForPopAsync();
        if (_shopViewModel is not null) await _shopViewModel.PurchaseAsync(_product);
    }

    void PaintGoods(SKCanvas canvas, SKRect area) => GoodsWindow.Draw(canvas, area, GoodsPictures.Of(_product.TableData), GoodsPictures.BackOf(_product.TableData));

    void PaintContents(SKCanvas canvas, SKRect area)
    {
        // x walks along the row. An icon 38 wide is centred at x + 18, its amount starts at x +
        // 44, and 28 follows as a gap, so an amount 30 wide moves the next item on by 102. A
        // missing icon leaves its room empty.
        var x = area.Left;
        foreach (var item in _product.Items)
        {
            var amount = item.AmountText;
            ItemHelper.GetItemIconSprite(item.ItemGlobalIndex)?.At(canvas, x + 18, area.MidY, 38);
            Lettering.Draw(canvas, amount, x + 44, area.MidY, 26, Theme.Ink, Weight.Figures);
            x += 44 + Lettering.Measure(amount, 26, Weight.Figures) + 28;
        }
    }

    static void PaintTest(SKCanvas canvas, SKRect area)
    {
        using (var note = Curve.Round(area, 16)) Paper.Fill(canvas, note, Calm);
        var text = LocalizeHelper.FromDescription("DESC_PAY_TEST");
        var room = area.Inset(20, 0);
        var height = Words.BlockHeight(text, 21, room.Width);
        // Centres the text block by its measured height: in a note 76 high, a block of 50 starts
        // 13 below the top.
        Words.Block(canvas, text, room with { Top = room.MidY - height / 2 }, 21, Theme.Teal.Sink(0.2f));
    }

    /// <summary>One way to pay.</summary>
    sealed class PayWay(SKColor color, string name) : KitToggle
    {
        protected override bool HasPicture => true;

        protected override void Paint(SKCanvas canvas, SKRect area)
        {
            // Painted before the card, which covers all but a rim of 4 around it.
            if (isOn)
                using (var ring = Curve.Round(SKRect.Inflate(area, 4, 4), 22)) Paper.Fill(canvas, ring, Theme.Honey);
            Panel.Card(canvas, area, isOn ? Chosen : null);
            // The sign takes a square of 50 in the middle of the first 82, which leaves 16 to its
            // left.
            var ground = new SKRect(area.Left, area.Top, area.Left + 82, area.Bottom).Middle(50, 50);
            using (var sign = Curve.Round(ground, 13)) Paper.Cut(canvas, sign, color.Lift(0.15f), color, rim: 1.5f, shadow: 3);
            Lettering.Draw(canvas, "¥", ground.MidX, ground.MidY, 30, Theme.Cloud, Weight.Heavy, SKTextAlign.Center);
            if (isOn) Marks.Done(canvas, area.Right - 42, area.MidY, 17, Theme.Leaf.Sink(0.06f));
            // The name keeps clear of the sign on the left and of the mark on the right, whose
            // room stays free even when this way is not chosen, so the name doesn't shift.
            Words.Draw(canvas, name, area with { Left = area.Left + 92, Right = area.Right - 76 }, 27, Theme.Ink, Weight.Heavy);
            if (IsFocused) Button.Focus(canvas, area, 18);
        }

        /// <summary>
        /// Paint reads isOn and the focus directly, so a change of look needs only a new picture,
        /// with or without instant.
        /// </summary>
        protected override void PlayLook(bool instant) => Refresh();
    }
}
