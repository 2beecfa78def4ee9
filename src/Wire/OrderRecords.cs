namespace Quellor.Wire;

/// <summary>The store or the way of payment that an order goes through.</summary>
public enum ReceiptPlatform
{
    Unknown = -1, Apple, Google, XianZai, ByteDance, WeChat, DouAiWan,
}

public sealed class OrderDto
{
    public string? ProductId { get; set; }
    public string? BundleId { get; set; }
    public ReceiptPlatform Platform { get; set; }
    public bool useOrrin { get; set; }
    public bool useSandbox { get; set; }

    /// <summary>To open an order: how the player wants to pay. Afterwards: the order's id.</summary>
    public string? ReceiptData { get; set; }
}

public sealed class NewOrderResponse : ResponseBase
{
    public string? GameOrderId { get; set; }

    /// <summary>The address of the payment page.</summary>
    public string? XianZaiStr { get; set; }
}

public sealed class ShopProductDto
{
    public ReceiptPlatform StoreType { get; set; }
    public string? ProductId { get; set; }
    public string? NameIndex { get; set; }
    public List<int>? ProductIndexes { get; set; }
    public List<int>? ProductAmounts { get; set; }
}
