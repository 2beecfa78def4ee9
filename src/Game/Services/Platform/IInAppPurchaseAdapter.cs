namespace Quellor.Game.Services.Platform;

public enum SupportProductType { Consumable, NonConsumable, Subscription }

/// <summary>A product as its store describes it.</summary>
/// <param name="IsoCurrencyCode">Of the price: "CNY".</param>
public sealed record ProductDesc(string Id, string LocalizedTitle, string LocalizedPrice, string IsoCurrencyCode);

/// <param name="Message">The receipt, or what went wrong.</param>
public sealed record BuyProductResult(bool IsSuccess, string Message);

/// <summary>A store that comes with the device.</summary>
public interface IInAppPurchaseAdapter
{
    /// <summary>Empty until the store has answered.</summary>
    IReadOnlyList<ProductDesc> Products { get; }

    bool Initialized { get; }

    Task ConnectBillingAsync(IReadOnlyDictionary<string, SupportProductType> products);

    /// <summary>Whether it was paid, with the receipt or the reason.</summary>
    Task<BuyProductResult> BuyProductId(string productId, string payload);

    /// <summary>What was bought has been handed out, and can be bought again.</summary>
    void ConsumeProductId(string productId);

    /// <summary>What this player has bought for good: ids and receipts.</summary>
    Task<IReadOnlyList<(string ProductId, string Receipt)>> RestoreTransactions();
}
