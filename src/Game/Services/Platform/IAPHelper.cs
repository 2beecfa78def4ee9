
namespace Quellor.Game.Services.Platform;

public enum SupportProductType { Consumable, NonConsumable, Subscription }

/// <summary>
/// The device's store. A desktop has none: the shop shows its own prices, and orders go through the game's server.
/// </summary>
public static class IAPHelper
{
    /// <summary>The products that a store would have to offer.</summary>
    public static IReadOnlyDictionary<string, SupportProductType> Products { get; private set; } = new Dictionary<string, SupportProductType>();

    /// <summary>Needs the tables.</summary>
    public static void SetupService() => Products = GetInAppProducts();

    /// <summary>The store's price in the player's currency; empty where there is no store.</summary>
    public static string GetProductLocalizedPrice(string id) => "";

    static Dictionary<string, SupportProductType> GetInAppProducts() => MasterData.Shop.Manager
        .Where(row => row.ProductId.Length > 0)
        .ToDictionary(row => row.ProductId, row => (SupportProductType)row.ProductType);
}
