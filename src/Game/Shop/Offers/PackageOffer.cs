/*
 * Fills a confirm popup with one shop product: its picture, description, contents and a note. Both
 * AsPopup methods build the offer and let SheetOf put it into a sheet with two answers, later or
 * to the shop. The second answer closes the popup, returns home and opens the shop, on the right
 * tab for chapter packages. AsPopupBeforeHardMap also waits for the answer and lets HardMapNews
 * follow when it isn't Ok.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Purchases;
using Quellor.Game.Shop.Stall;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Shop.Offers;

/// <summary>Tells of a package in the shop: what is in it, and the way there.</summary>
public sealed class PackageOffer : UiObject
{
    /// <summary>
    /// Has to match the product's id in the table: OfferDesk looks it up as its last choice, and
    /// below it marks the one package after which no news of a wild sea follows.
    /// </summary>
    public const string StarterPackage = "115_package_starter";

    /// <summary>
    /// Both may be missing. Then the way to the shop does nothing further, and HardMapNews tells
    /// nothing.
    /// </summary>
    [Inject(Optional = true)] readonly IContentAccess? _viewContentManager = null;
    [Inject(Optional = true)] readonly MapInfoViewModel? _mapInfoViewModel = null;

    const float WindowWidth = 410;

    readonly MasterData.Shop _product;
    readonly ConfirmPopupController _popup;

    PackageOffer(ConfirmPopupController popup, MasterData.Shop product)
    {
        (_popup, _product, Anchor) = (popup, product, Anchor.Fill);
        // Room for the window and a gap of 30, so 440. The strips are narrowed by that and moved
        // right by half of it: one 1000 wide becomes 560 and runs from 440 to 1000.
        const float Left = WindowWidth + 30;
        Children =
        [
            new Picture((canvas, area) => GoodsWindow.Draw(canvas, area, GoodsPictures.Of(product), GoodsPictures.BackOf(product)))
            {
                Anchor = Anchor.LeftStrip, SizeDelta = new(WindowWidth, 0),
            },
            new Label(LocalizeHelper.FromDescription(product.DescIndex))
            {
                Anchor = Anchor.TopStrip, AnchoredPosition = new(Left / 2, 0), SizeDelta = new(-Left, 92),
                Size = 27, Wraps = true,
            },
            new Picture(PaintContents) { Anchor = Anchor.TopStrip, AnchoredPosition = new(Left / 2, -102), SizeDelta = new(-Left, 196) },
            new Label(LocalizeHelper.FromDescription("DESC_OFFER_STAYS"))
            {
                Anchor = Anchor.BottomStrip, AnchoredPosition = new(Left / 2, 0), SizeDelta = new(-Left, 90),
                Size = 23, Weight = Weight.Semi, Color = Theme.InkSoft, Align = Alignment.MiddleCenter,
            },
        ];
    }

    /// <summary>The sheet of the confirm popup for it; gets the product's row.</summary>
    public static PopupSheet AsPopup(ConfirmPopupController popup, object? param) => SheetOf(new PackageOffer(popup, (MasterData.Shop)param!));

    /// <summary>The same; when the player turns the offer down, news of the next wild sea follow that had to wait for it.</summary>
    public static PopupSheet AsPopupBeforeHardMap(ConfirmPopupController popup, object? param)
    {
        var offer = new PackageOffer(popup, (MasterData.Shop)param!);
        if (offer._product.ProductId != StarterPackage)
        {
            // HardMapNews stays silent while this is set, so it is cleared before the news is due.
            ConfigHelper.PopupedUnlockHardMap = false;
            // Not awaited: it waits for the popup to close, and the popup can't appear before this
            // method has returned its sheet.
            offer.FollowWithHardMapAsync().Forget();
        }
        return SheetOf(offer);
    }

    static PopupSheet SheetOf(PackageOffer offer) => new(offer._popup)
    {
        Title = LocalizeHelper.FromName(offer._product.NameIndex), Icon = MenuIcons.Shop, SheetWidth = 1080, ContentHeight = 402,
        Content = [offer],
        Answers =
        [
            new PaperButton { Text = LocalizeHelper.FromName("NAME_OFFER_LATER"), Kind = ButtonKind.Quiet, Click = offer._popup.OnClickClose },
            new PaperButton { Text = LocalizeHelper.FromName("NAME_TO_SHOP"), Click = () => offer._popup.Confirm(() => offer.GoToShopAsync().Forget()) },
        ],
    };

    void PaintContents(SKCanvas canvas, SKRect area) => RewardTray.Draw(canvas, area, [.. new ShopModel(_product, 0, false).Items.Select(Parcels.RewardOf)], 3);

    async Task GoToShopAsync()
    {
        // Looked at first, so that without content access the player isn't sent home for nothing.
        if (_viewContentManager is not { } contents) return;
        // The order matters: the popup has to be gone before the return home, and the shop opens
        // from there.
        await _popup.WaitForPopAsync();
        await NavigationHelper.ReturnHomeAsync();
        var parameters = NavigationHelper.SpawnParam();
        // Only the two chapter types name a tab; for other packages the parameters stay empty.
        if (_product.ShopType == ShopType.Chapter) parameters[TabViewController.TabIndexParamKey] = (int)ShopTab.Chapter;
        if (_product.ShopType == ShopType.HardChapter) parameters[TabViewController.TabIndexParamKey] = (int)ShopTab.HardChapter;
        await contents.TryOpenContent(ContentType.Shop, parameters);
    }

    async Task FollowWithHardMapAsync()
    {
        var answer = await _popup.WaitForPopAsync();
        // With Ok the player is on the way to the shop, where the news would get in between.
        if (answer.Result != DialogResult.Ok) HardMapNews.TryShow(_viewContentManager, _mapInfoViewModel);
    }
}
