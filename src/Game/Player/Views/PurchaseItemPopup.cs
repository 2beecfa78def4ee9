/*
 * Puts a price before the player and gives the answer back as a dialog result; nothing is deducted
 * here, so the caller pays after an Ok. Two kinds of parameter arrive under the same key: OnPush
 * hands a ProductParameter to Show, which rearranges the sheet, and reads anything else as a
 * constellation slot, which keeps the layout from Build. Both end in _price, which feeds the
 * confirm button, the held amount and the check on confirming. AskIfDearAsync wraps the popup for
 * products and skips it where no question is needed.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Popups;
using Quellor.Game.Ui.Views;
using SkiaSharp;

namespace Quellor.Game.Player.Views;

/// <summary>Asks whether a price is to be paid, and says what is held. Who asked pays.</summary>
public sealed class PurchaseItemPopup : BrinefoldPopupController
{
    public const string PurchaseItemParamKey = "purchase_item";

    /// <summary>A star of the night sky.</summary>
    public readonly record struct UnlockToConstellationSlotParameter(string Title, CurrencyVo Price);

    [Inject(Optional = true)] readonly ItemViewModel? _itemViewModel = null;

    /// <summary>Something dear from a shelf.</summary>
    /// <param name="Paint">Its picture.</param>
    /// <param name="Explain">What it is good for; words between stars stand out.</param>
    public sealed record ProductParameter(string Title, Action<SKCanvas, SKRect> Paint, string Explain, string Answer, CurrencyVo Price);

    /// <summary>More star coins than this leave nobody's purse unasked.</summary>
    const int DearPrice = 500;

    /// <summary>
    /// Foot is the room below the picture for the row that says what is held: the content is 216 +
    /// 84 = 300 high for a star and 250 + 84 = 334 for a product.
    /// </summary>
    const float PictureHeight = 216, ProductHeight = 250, ProductWidth = 250, Foot = 84;

    PopupSheet _sheet = null!;
    Picture _picture = null!;
    Label _explainText = null!;
    /// <summary>
    /// The picture from Build looks this field up at each paint instead of keeping its value, so
    /// Show can change the painter afterwards. A constellation slot leaves the star in place.
    /// </summary>
    Action<SKCanvas, SKRect> _paint = PaintStar;
    CurrencyButtonModule _confirmButton = null!;
    CurrencyInfoArea _heldInfoArea = null!;
    CurrencyVo _price;

    public PurchaseItemPopup() => OverrideStatusBarOption = false;

    /// <summary>One question before a dear purchase. Nobody is asked whether they want what they can't have.</summary>
    /// <returns>False when the player would rather keep the coins.</returns>
    public static async Task<bool> AskIfDearAsync(ProductParameter product, ICurrencyManageable purse)
    {
        var (type, price) = (product.Price.Type, (double)product.Price.Amount);
        // True without a question covers another currency, a price up to and including 500, and a
        // purse that can't pay. So true doesn't promise that the coins are there: the caller still
        // has to deal with a lack of them.
        if (type != CurrencyType.VeskoCoin || price <= DearPrice || !purse.EnoughCurrency(type, price)) return true;
        // Only Ok counts as a yes; no result, or any other, gives false.
        return await NavigationHelper.WaitForPopPushPopupAsync(Popup.PurchaseItemPopup, NavigationHelper.SpawnParam(PurchaseItemParamKey, product)) is { Result: DialogResult.Ok };
    }

    protected override StatusBarOption StatusBarOption => StatusBarOption.CommonInPage;

    /// <summary>
    /// Creates the controls that OnPush and Show fill, so it has to run before them. The
    /// explanation is 278 narrower than the sheet's content and moved right by 139, half of that,
    /// which keeps it clear of a product's picture, 250 wide.
    /// </summary>
    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            ContentHeight = PictureHeight + Foot, Icon = MenuIcons.Stars,
            Content =
            [
                _picture = new Picture((canvas, area) => _paint(canvas, area)) { Anchor = Anchor.TopStrip, SizeDelta = new(0, PictureHeight) },
                _explainText = new Label
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(ProductWidth / 2 + 14, 0), SizeDelta = new(-ProductWidth - 28, ProductHeight),
                    Size = 26, Wraps = true,
                },
                new Row
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 60), Spacing = 14, ChildAlignment = Alignment.MiddleCenter,
                    Children =
                    [
                        new Label(LocalizeHelper.FromName("NAME_PURCHASE_HELD")) { FitsWidth = true, SizeDelta = new(0, 44), Size = 25, Color = Theme.InkSoft },
                        _heldInfoArea = new CurrencyInfoArea { SizeDelta = new(150, 44) },
                    ],
                },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                _confirmButton = new CurrencyButtonModule
                {
                    Kind = ButtonKind.Main, Text = LocalizeHelper.FromName("NAME_PURCHASE_LIGHT"), Sound = null,
                    Click = OnConfirmButton_Click,
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Asked for as an object first, because the type of the value tells the two kinds apart. A
        // slot's record struct then deconstructs into title and price, in the order of its
        // declaration.
        if (parameters!.GetValue<object>(PurchaseItemParamKey) is ProductParameter product) Show(product);
        else (_sheet.Title, _price) = parameters.GetValue<UnlockToConstellationSlotParameter>(PurchaseItemParamKey);
        // Has to follow both branches, since either one sets _price.
        _confirmButton.SetWholeInfo(_price);
        _heldInfoArea.SetWholeInfo(_price.Type);
    }

    void Show(ProductParameter product)
    {
        (_sheet.Title, _sheet.Icon, _sheet.ContentHeight) = (product.Title, MenuIcons.Shop, ProductHeight + Foot);
        (_price, _paint, _explainText.Text, _confirmButton.Text) = (product.Price, product.Paint, MarkedWords.Highlight(product.Explain), product.Answer);
        (_picture.Anchor, _picture.SizeDelta) = (Anchor.TopLeft, new(ProductWidth, ProductHeight));
        // Changing _paint doesn't touch the picture itself, so it is told to paint again.
        _picture.Refresh();
    }

    void OnConfirmButton_Click()
    {
        // A press that comes while the popup can't close is dropped before it can set a result.
        if (!CanClose) return;
        // Compared with false on purpose: without a view model the left side is null, the test
        // fails and the answer goes through as Ok. A purse that falls short keeps the popup open.
        if (_itemViewModel?.EnoughCurrency(_price.Type, (double)_price.Amount) == false)
        {
            Notice.Refuse(ItemHelper.GetLocalizedLackDescription(_price.Type));
            return;
        }
        // Set before the close, so that the popup already carries its Ok when whoever waits for it
        // goes on.
        SetResult(DialogResult.Ok);
        OnClickClose();
    }

    static void PaintStar(SKCanvas canvas, SKRect area)
    {
        using var frame = Curve.Round(area, 22);
        JewelNight.Draw(canvas, frame);
        var (x, y) = (area.MidX, area.MidY - 14);
        Paper.GlowAt(canvas, x, y, 100, Theme.Honey.Fade(0.8f));
        using (var star = Curve.Star(x, y, 58, 27, 5)) Paper.Cut(canvas, star, Theme.Honey.Lift(0.5f), Theme.Honey, rim: 2, shadow: 8);
    }
}
