/*
 * Shows one product of the market as a card with a strip for payment at its foot. The scroller
 * hands over a ShopCellModel, which carries the product, its place and the callback for buying;
 * SetCellData then leads to RefreshCellData, which chooses the control in the strip and has the
 * card repainted. Tip, painting and purchase read the model when they run, so the cell keeps no
 * copy of the product that could grow stale.
 */
using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Save;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using SkiaSharp;

namespace Quellor.Game.Shop.Stall;

/// <summary>A product on its shelf, what is in it, and how it is paid.</summary>
public sealed class ShopCellView : BrinefoldCellView
{
    const float Edge = 10, PriceHeight = 68;

    [Inject(Optional = true)] readonly TimeManager? _time = null;

    readonly Picture _card, _yours;
    readonly PaperButton _button;
    readonly CurrencyButtonModule _priceButton;

    public ShopCellView() => Children =
    [
        _card = new Picture(PaintCard)
        {
            Anchor = Anchor.Fill,
            TakesTouches = true,
            Components = [new HasTip(() => Product is { } product ? OutfitTalk.Explain(product) : null)],
        },
        _yours = new Picture(PaintYours) { Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, Edge), SizeDelta = new(-Edge * 2, PriceHeight) },
        _button = new PaperButton
        {
            Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, Edge), SizeDelta = new(-Edge * 2, PriceHeight),
            FontSize = 28,
            Click = Buy,
        },
        _priceButton = new CurrencyButtonModule
        {
            Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, Edge), SizeDelta = new(-Edge * 2, PriceHeight),
            Sound = null,
            Click = Buy,
        },
    ];

    /// <summary>
    /// Null as long as the cell has no ShopCellModel; the tip and the refresh then do nothing.
    /// </summary>
    public ShopModel? Product => GetConvertedModel<ShopCellModel>()?.Model;

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        RefreshCellData();
    }

    /// <summary>
    /// Runs for a new model and also when the purse or the shop changes under the same one. In the
    /// switch the order counts: sold out wins over the kind of payment, and an ad product with no
    /// clips at hand falls through to the plain take button.
    /// </summary>
    public override void RefreshCellData()
    {
        if (Product is not { } product) return;
        var row = product.TableData;
        // The three controls lie on the same strip, and exactly one is active: _yours for what is
        // owned, the price button for what can be bought with currency, and the plain button for
        // the rest, sold-out currency goods included.
        _yours.Active = product.IsOwned;
        _priceButton.Active = !product.IsOwned && product.CanPurchase && row.PurchaseType == PurchaseType.Currency;
        _button.Active = !product.IsOwned && !_priceButton.Active;
        _button.Interactable = product.CanPurchase;
        if (_priceButton.Active) _priceButton.SetWholeInfo(row.CurrencyTypeForPurchase, row.Price);
        (_button.Kind, _button.Icon, _button.Text) = (product.CanPurchase, row.PurchaseType) switch
        {
            (false, _) => (ButtonKind.Quiet, null, LocalizeHelper.FromName("NAME_MARKET_SOLD_OUT")),
            (_, PurchaseType.InAppPurchase) => (ButtonKind.Buy, null, product.GetPriceString),
            (_, PurchaseType.Ads) when MediationHelper.HasClips => (ButtonKind.Calm, MarketIcons.Projector, product.Items.Count() == 1 ? LocalizeHelper.FromDescription("DESC_WHEEL_CLIP", product.Items.First().ItemAmount) : LocalizeHelper.FromName("NAME_CLIP")),
            _ => (ButtonKind.Main, null, LocalizeHelper.FromName("NAME_TAKE")),
        };
        // PaintCard looks up the product only while it paints, so a changed state shows only after
        // this.
        _card.Refresh();
    }

    void Buy()
    {
        // The price button has no sound of its own because the right one depends on whether the
        // player can afford the price.
        if (_priceButton is { Active: true, Affordable: true }) AudioHelper.Play(Fx.EFFECT_BUTTON_CLICK);
        else if (_priceButton.Active) AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
        // Reached after the error sound too, so the callback also receives products that the
        // player can't afford.
        GetConvertedModel<ShopCellModel>()?.Buy(Product!);
    }

    void PaintCard(SKCanvas canvas, SKRect area)
    {
        if (GetConvertedModel<ShopCellModel>() is not { Model: var product, Place: var place }) return;
        var row = product.TableData;
        // An outfit lists its worn and owned effects here instead of its items.
        Reward[] contents = row.ShopType == ShopType.Avatar ? OutfitTalk.EffectsOf(product)
            : [.. product.Items.Select(item => new Reward(ItemHelper.GetItemIconSprite(item.ItemGlobalIndex)!, item.AmountText))];
        // The table holds a hundred times the percentage: 2000 becomes "+20%". Zero or less leaves
        // the bonus empty.
        var bonus = row.AdditionalPercent > 0 ? $"+{row.AdditionalPercent / 100}%" : "";
        GoodsCard.Draw(
            canvas, area,
            new Ware(GoodsPictures.Of(row), product.GetName, product.GetDesc, contents, bonus, NoteOn(product), GoodsPictures.BackOf(row)), place,
            soldOut: !product.CanPurchase);
    }

    /// <summary>
    /// The checks go from general to special. Unlimited or owned goods and outfits get no note, a
    /// limit that never renews says "once", and a used-up one counts down to its renewal if there
    /// is a clock. What remains tells how many are left.
    /// </summary>
    string NoteOn(ShopModel product)
    {
        var renews = product.TableData.ProductRefreshDurationType;
        if (!product.IsLimited || product.IsOwned || product.TableData.ShopType == ShopType.Avatar) return "";
        if (renews == RefreshDurationType.None) return LocalizeHelper.FromName("NAME_MARKET_ONCE");
        if (product.Left == 0) return _time is null ? "" : LocalizeHelper.FromDescription("DESC_MARKET_BACK_IN", TimeText.RoundedUp(_time.GetRemainDateTime(renews)));
        // The name of the renewal becomes part of the text key, Daily giving
        // DESC_MARKET_LEFT_DAILY, so a new kind of renewal needs a text of its own. One purchase a
        // day goes without a note.
        return product.TableData.LimitPurchaseCount == 1 && renews == RefreshDurationType.Daily ? "" : LocalizeHelper.FromDescription($"DESC_MARKET_LEFT_{renews}".ToUpperInvariant(), product.Left);
    }

    static void PaintYours(SKCanvas canvas, SKRect area)
    {
        var text = LocalizeHelper.FromName("NAME_MARKET_YOURS");
        Words.Draw(canvas, text, area with { Left = area.Left + 40 }, 27, Theme.Leaf.Sink(0.2f), Weight.Heavy, SKTextAlign.Center);
        // The text's area begins 40 further right, which moves its centre by 20; the mark's centre
        // thus lies 28 left of the first letter. Size and weight must match those of the drawn
        // text, or the measured width is wrong.
        Marks.Done(canvas, area.MidX - 8 - Lettering.Measure(text, 27, Weight.Heavy) / 2, area.MidY, 16, Theme.Leaf.Sink(0.06f));
    }
}

/// <param name="place">On the shelf: neighbours stand before different papers.</param>
public sealed class ShopCellModel(ShopModel product, int place, Action<ShopModel> buy) : CellModelBase<ShopModel>(product)
{
    public int Place => place;
    public Action<ShopModel> Buy => buy;
}
