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

    static Dictionary<string, SupportProductType> GetInAppProducts() => MasterData.Shop.Manager
        .Where(row => row.ProductId.Length > 0)
        .ToDictionary(row => row.ProductId, row => (SupportProductType)row.ProductType);
}
