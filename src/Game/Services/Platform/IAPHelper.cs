using Quellor.Engine;

namespace Quellor.Game.Services.Platform;

/// <summary>
/// The device's store. A desktop has none: the shop shows its own prices, and orders go through the game's server.
/// </summary>
public static class IAPHelper
{
    /// <summary>Tells the service what a store would have to offer. Needs the tables.</summary>
    public static void SetupService() => VeskoService.Instance.SetupInAppPurchase(GetInAppProducts());

    /// <summary>The store's price in the player's currency; empty where there is no store.</summary>
    public static string GetProductLocalizedPrice(string id) =>
        VeskoService.Instance.IAP?.Products.FirstOrDefault(product => product.Id == id)?.LocalizedPrice ?? "";

    /// <summary>Told of each product that the store knows as this player's.</summary>
    public static event Action<string>? onRestoreProduct;

    public static Task<BuyProductResult> BuyProductIdAsync(string productId, string payload) =>
        VeskoService.Instance.IAP?.BuyProductId(productId, payload) ?? Task.FromResult(new BuyProductResult(false, "There is no store here"));

    /// <summary>Its goods are handed out: it can be bought again.</summary>
    public static void ConsumeProductId(string productId)
    {
        Log.Info(nameof(IAPHelper), $"IAP Consume : {productId}");
        VeskoService.Instance.IAP?.ConsumeProductId(productId);
    }

    /// <summary>Asks the store for all that was bought for good.</summary>
    public static async Task Restore()
    {
        if (VeskoService.Instance.IAP is not { } store) return;
        foreach (var (productId, _) in await store.RestoreTransactions())
        {
            Log.Info(nameof(IAPHelper), $"IAP Restore : {productId}");
            onRestoreProduct?.Invoke(productId);
        }
    }

    static Dictionary<string, SupportProductType> GetInAppProducts() => MasterData.Shop.Manager
        .Where(row => row.ProductId.Length > 0)
        .ToDictionary(row => row.ProductId, row => (SupportProductType)row.ProductType);
}
