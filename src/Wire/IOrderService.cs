namespace Quellor.Wire;

/// <summary>Purchases with money, and what the account owns because of them.</summary>
public interface IOrderService
{
    /// <summary>Ok once the order is paid, as often as it is asked until the order is closed; WaitPay before that.</summary>
    Task<OrderResponse> Purchase(OrderDto order);

    /// <summary>Closes an order whose goods are safe in the save: it isn't handed out again.</summary>
    Task<ResponseBase> VerifyReceipt(OrderDto order);

    /// <summary>Ok when the account has bought a product that one has for good.</summary>
    Task<ResponseBase> DuplicatePurchase(OrderDto order);
    Task<ResponseBase> CreateShopProduct(ShopProductDto shopProduct);

    /// <summary>Opens an order and gives its payment page.</summary>
    Task<NewOrderResponse> NewOrder(OrderDto order);
    Task<ResVIPInfo> CheckVIPCanBuy(string veskoId, string type);
    Task<ResVIPInfo> GetVIPInfo(string veskoId);

    /// <summary>A developer's short cut.</summary>
    Task<ResponseBase> FakeOrder(string veskoId, string productId);
}
