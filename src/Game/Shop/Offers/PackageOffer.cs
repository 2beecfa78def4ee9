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
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Stall;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Shop.Offers;

/// <summary>Tells of a package in the shop: what is in it, and the way there.</summary>
public sealed class PackageOffer : UiObject
{
    public const string StarterPackage = "115_package_starter";

    [Inject(Optional = true)] readonly IContentAccess? _viewContentManager = null;
    [Inject(Optional = true)] readonly MapInfoViewModel? _mapInfoViewModel = null;

    readonly MasterData.Shop _product;
    readonly ConfirmPopupController _popup;

    PackageOffer(ConfirmPopupController popup, MasterData.Shop product)
    {
        (_popup, _product, Anchor) = (popup, product, Anchor.Fill);
        var items = new ItemGrid([.. ItemsIn(product)], named: true) { SizeDelta = new(0, -TextHeight), AnchoredPosition = new(0, -TextHeight / 2) };
        WantedHeight = items.WantedHeight + TextHeight;
        Children =
        [
            new Label(LocalizeHelper.FromDescription(product.DescIndex)) { Anchor = Anchor.TopStrip, SizeDelta = new(0, TextHeight - 12), Size = 28, Align = Alignment.MiddleCenter },
            items,
        ];
    }

    static float TextHeight => 64;

    float WantedHeight { get; }

    /// <summary>The sheet of the confirm popup for it; gets the product's row.</summary>
    public static PopupSheet AsPopup(ConfirmPopupController popup, object? param) => SheetOf(new PackageOffer(popup, (MasterData.Shop)param!));

    /// <summary>The same; when the player turns the offer down, news of the next wild sea follow that had to wait for it.</summary>
    public static PopupSheet AsPopupBeforeHardMap(ConfirmPopupController popup, object? param)
    {
        var offer = new PackageOffer(popup, (MasterData.Shop)param!);
        ConfigHelper.PopupedUnlockHardMap = offer._product.ProductId == StarterPackage;
        offer.FollowWithHardMapAsync().Forget();
        return SheetOf(offer);
    }

    static PopupSheet SheetOf(PackageOffer offer) => new(offer._popup)
    {
        Title = LocalizeHelper.FromName(offer._product.NameIndex), Icon = MenuIcons.Shop, SheetWidth = PopupArt.Medium, ContentHeight = offer.WantedHeight,
        Content = [offer],
        Answers =
        [
            new PaperButton { Text = LocalizeHelper.FromName("NAME_LATER"), Kind = ButtonKind.Quiet, Click = offer._popup.OnClickClose },
            new PaperButton { Text = LocalizeHelper.FromName("NAME_TO_SHOP"), Click = () => offer._popup.Confirm(() => offer.GoToShopAsync().Forget()) },
        ],
    };

    static IEnumerable<ItemBase> ItemsIn(MasterData.Shop product) => product.ProductIndexes.Zip(product.ProductAmounts, (index, amount) => (index, amount))
        .Where(item => item.index > 0).Select(item => new ItemBase(item.index, (double)item.amount));

    async Task GoToShopAsync()
    {
        if (_viewContentManager is not { } contents) return;
        await _popup.WaitForPopAsync();
        if (SingleNavigation.Instance is { } navigation && !navigation.IsInRoot()) await NavigationHelper.GoBackHomeAsync();
        var parameters = NavigationHelper.SpawnParam();
        if (_product.ShopType == ShopType.Chapter) parameters[TabViewController.TabIndexParamKey] = (int)ShopTab.Chapter;
        if (_product.ShopType == ShopType.HardChapter) parameters[TabViewController.TabIndexParamKey] = (int)ShopTab.HardChapter;
        await contents.TryOpenContent(ContentType.Shop, parameters);
    }

    async Task FollowWithHardMapAsync()
    {
        var answer = await _popup.WaitForPopAsync();
        if (answer.Result != DialogResult.Ok) HardMapNews.TryShow(_viewContentManager, _mapInfoViewModel);
    }
}
