using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Purchases;

namespace Quellor.Game.Shop.Offers;

/// <summary>
/// The only one who tells of something unasked, and a shy one: never in the first half hour of a game, never over a fight or another popup.
/// Feasts greet the player once a day; packages are offered once, and far apart. What isn't offered stands in the shop all the same.
/// </summary>
public sealed class OfferDesk : SceneObject
{
    /// <summary>Seconds for which nothing but the sea was to be seen, before a greeting and before an offer.</summary>
    const double Breath = 2, Calm = 20;

    [Inject] readonly ShopViewModel _shopViewModel = null!;
    [Inject] readonly MapInfoViewModel _mapInfoViewModel = null!;
    [Inject] readonly ProgressViewModel _progressViewModel = null!;
    [Inject] readonly RefreshPurchaseUseCase _refreshPurchaseUseCase = null!;
    [Inject] readonly ActivityNoticeController _notices = null!;
    [Inject] readonly Interruptions _interruptions = null!;
    [Inject] readonly IContentAccess _contents = null!;
    [Inject(Optional = true)] readonly FishingShareData? _shareData = null;

    double _calmSince, _nextLook;

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    /// <summary>The package that fits best to where the player stands; none when all have been offered or bought.</summary>
    public ShopModel? FindOffer()
    {
        var progress = _progressViewModel.CurrentProgressData;
        var isNearEndOfWildSea = _progressViewModel.CurGameMode == GameMode.Hard && progress.Stage >= _progressViewModel.CurrentMap.StageAmount - 1;
        return Fresh(isNearEndOfWildSea ? _shopViewModel.GetMapPackageProductId(progress.Map) : null)
            ?? Fresh(_shopViewModel.Products.FirstOrDefault(IsOfLastSea)?.TableData.ProductId)
            ?? Fresh(PackageOffer.StarterPackage);
    }

    protected override void OnUpdate()
    {
        if (!NavigationHelper.IsTopMostView(Page.LobbyPage) || SingleNavigation.Instance is { Toast.Showing: true }) _calmSince = Now;
        if (Now < _nextLook) return;
        _nextLook = Now + 1;
        var calm = Now - _calmSince;
        if (calm < Breath || IsBusy || _interruptions.IsNewcomer || !_contents.AccessibleContentsPage(ContentType.Shop)) return;
        if (_notices.TakeUnseen() is { } notice) Tell(notice);
        else if (calm < Calm || !_interruptions.MayOffer) return;
        else if (!HardMapNews.TryShow(_contents, _mapInfoViewModel))
        {
            if (FindOffer() is not { } product) return;
            Offer(product);
        }
        _interruptions.NoteOffer();
    }

    /// <summary>A fish that is being fought, or a trip against the clock, wants the player's whole attention. Nobody is woken for an offer.</summary>
    bool IsBusy => ConfigHelper.OnSavePower || _shareData is { IsAtEvent: true } or { TargetFishController: not null };

    internal static void Tell(ActivityNotice notice) =>
        NavigationHelper.PushPopup(Popup.ActivityNoticePopup, NavigationHelper.SpawnParam(ActivityNoticePopupController.NoticeKey, notice));

    void Offer(ShopModel product)
    {
        _refreshPurchaseUseCase.SetPackageIsPopupded(product);
        ConfirmPopupController.Open(new(ConfirmType.NoticeInAppHotPackage, product.TableData));
    }

    bool IsOfLastSea(ShopModel product) => product.TableData.ShopType == ShopType.Chapter && product.TableData.SortingOrder == _mapInfoViewModel.GetHightestPassedMapIndex();

    ShopModel? Fresh(string? productId) =>
        productId is not null && _shopViewModel.GetShopDataByProductId(productId) is { IsPackagePopuped: false, CanPurchase: true } product ? product : null;
}
