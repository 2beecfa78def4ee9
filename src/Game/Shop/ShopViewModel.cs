using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Shop.Purchases;
using R3;

namespace Quellor.Game.Shop;

/// <summary>
/// All that is on sale. Whatever a player pays for goes through <see cref="PurchaseAsync"/>; what it brings beyond goods follows
/// <see cref="Purchased"/>.
/// </summary>
public sealed class ShopViewModel : ViewModelBase, IRefreshable
{
    [Inject] readonly Container _container = null!;
    [Inject(Optional = true)] readonly IContentAccess? _contents = null;
    [Inject(Optional = true)] readonly AvatarViewModel? _avatars = null;

    /// <summary>Before the number of a row, in a gift that names it.</summary>
    const string NamesRow = "payshop";

    static readonly HashSet<string> RestoreProducts = [];

    readonly Subject<ShopModel> _purchased = new();
    List<ShopModel> _products = [];
    bool _isPurchasing;

    public IReadOnlyList<ShopModel> Products => _products;

    /// <summary>Tells each product whose goods were handed over, also when it was paid in an earlier visit.</summary>
    public Observable<ShopModel> Purchased => _purchased;

    /// <summary>What was bought for the whole game lives only as long as the run, so that each visit opens it anew.</summary>
    public override void Initialize()
    {
        _products = _container.Resolve<PurchaseHistoryListUseCase>().Execute();
        foreach (var product in _products.Where(product => product is { PurchaseCount: > 0, Unlocks: not null })) ConfigHelper.SetUnlockStateGameSystem(product.Unlocks!.Value, true);
    }

    public override void InitializeFinally()
    {
        CheckOutfits();
        CheckNoticeState();
    }

    public override void Dispose() => _purchased.Dispose();

    public ShopModel? GetShopDataByGlobalIndex(int globalIndex) => _products.Find(product => product.TableData.GlobalIndex == globalIndex);

    public ShopModel? GetShopDataByProductId(string productId) => _products.Find(product => product.TableData.ProductId == productId);

    /// <summary>The package of a wild sea; none when there is none.</summary>
    public string? GetMapPackageProductId(int mapIndex) =>
        _products.Find(product => product.TableData.ShopType == ShopType.HardChapter && product.TableData.SortingOrder == mapIndex - Map.HardMaps)?.TableData.ProductId;

    /// <summary>
    /// Buys a product, however it is paid. One purchase runs at a time. True once the goods are in the save.
    /// </summary>
    public async Task<bool> PurchaseAsync(ShopModel product)
    {
        if (_isPurchasing)
        {
            _container.Resolve<IShopScreens>().Tell(LocalizeHelper.FromDescription("DESC_PAY_BUSY"));
            return false;
        }
        _isPurchasing = true;
        TrackOrder(product);
        try
        {
            return await _container.Resolve<PurchaseUseCase>().Execute(product);
        }
        finally
        {
            _isPurchasing = false;
        }
    }

    /// <summary>Hands over what was paid for but never arrived.</summary>
    public async Task CheckOrdersAsync()
    {
        await TryPurchaseRestore();
        await DeliverAsync();
    }

    /// <summary>A store tells at the start what its player owns: it waits here for the next visit.</summary>
    public static void AddRestoreProduct(string productId) => RestoreProducts.Add(productId);

    /// <summary>Hands over what the device's store restores, once the server agrees.</summary>
    async Task TryPurchaseRestore()
    {
        if (RestoreProducts.Count == 0) return;
        ShopModel[] products = [.. RestoreProducts.Select(GetShopDataByProductId).OfType<ShopModel>().Where(product => !product.IsOwned)];
        RestoreProducts.Clear();
        await _container.Resolve<RestorePurchaseUseCase>().Execute(products);
    }

    /// <summary>Hands over what a gift code brings: an order or, from a server that keeps none for it, the product that it names itself.</summary>
    /// <param name="transaction">An order, or "payshop12" for the twelfth row of the shop.</param>
    public Task ReceiveGiftAsync(string transaction, string code)
    {
        if (transaction.StartsWith(NamesRow, StringComparison.Ordinal)) _container.Resolve<ShopRepository>().WaitingGifts.Add($"{transaction} {code}");
        return DeliverAsync();
    }

    /// <summary>Open orders, then the gifts that no order stands for. While the server can't be asked, both wait.</summary>
    async Task DeliverAsync()
    {
        var delivery = _container.Resolve<OrderDelivery>();
        var waiting = _container.Resolve<ShopRepository>().WaitingGifts;
        string[] gifts = [.. waiting]; // one that comes while the server is asked isn't in its answer
        if (await delivery.DeliverAllAsync(GetShopDataByProductId) is not { } arrived) return;
        foreach (var gift in gifts.Where(waiting.Remove))
        {
            var row = gift.AsSpan(NamesRow.Length, gift.IndexOf(' ') - NamesRow.Length);
            if (!int.TryParse(row, NumberStyles.None, CultureInfo.InvariantCulture, out var index) || _products.Find(product => product.TableData.Index == index) is not { } product)
                Log.Error(nameof(ShopViewModel), $"The gift {gift} isn't on the shelf.");
            else if (!arrived.Contains(product)) await delivery.DeliverAsync(product, gift);
        }
    }

    /// <summary>Something can be had for nothing.</summary>
    public bool HasGifts => _products.Exists(product => product.TableData.PurchaseType is PurchaseType.Free or PurchaseType.Ads && product.CanPurchase);

    public void CheckNoticeState() => _contents?.SetNotificationState(ContentType.Shop, HasGifts);

    public void Refresh(RefreshDurationType durationType)
    {
        var useCase = _container.Resolve<RefreshPurchaseUseCase>();
        foreach (var product in _products.Where(product => product.TableData.ProductRefreshDurationType == durationType)) useCase.Execute(product);
        CheckNoticeState();
        StateHasChanged(true);
    }

    void TrackOrder(ShopModel product)
    {
        if (_container.TryResolve<AccountViewModel>() is { AccountData: var account })
            TapDBHelper.TrackEvent(TapDBHelper.CreateOrderInitGameEvent(account.AccountID, product.GetName, product.TableData.ProductId, account.Level));
    }

    /// <summary>A package may bring what is also sold alone.</summary>
    void CheckOutfits()
    {
        if (_avatars is null) return;
        HashSet<int> owned = [.. _avatars.OwnedAvatars];
        foreach (var product in _products.Where(product => product.TableData.ShopType == ShopType.Avatar)) product.IsInWardrobe = product.Items.All(item => owned.Contains(item.ItemGlobalIndex));
    }

    internal void TellPurchased(ShopModel product)
    {
        _purchased.OnNext(product);
        if (product.IsWardrobe) CheckOutfits();
        CheckNoticeState();
        StateHasChanged(true);
    }
}
