/*
 * Client of the order service. Purchase, receipt checks and VIP lookups use CallAsync; the calls
 * that create a product or an order use CallOnceAsync.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class OrderServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(IOrderService)), IOrderService
{
    /// <summary>
    /// Purchase, VerifyReceipt, DuplicatePurchase and NewOrder all send a bare OrderDto, so only
    /// the method's name tells the server which step is meant.
    /// </summary>
    public Task<OrderResponse> Purchase(OrderDto order) => CallAsync<OrderDto, OrderResponse>(order);

    public Task<ResponseBase> VerifyReceipt(OrderDto order) => CallAsync<OrderDto, ResponseBase>(order);

    public Task<ResponseBase> DuplicatePurchase(OrderDto order) => CallAsync<OrderDto, ResponseBase>(order);

    public Task<ResponseBase> CreateShopProduct(ShopProductDto shopProduct) => CallOnceAsync<ShopProductDto, ResponseBase>(shopProduct);

    public Task<NewOrderResponse> NewOrder(OrderDto order) => CallOnceAsync<OrderDto, NewOrderResponse>(order);

    public Task<ResVIPInfo> CheckVIPCanBuy(string veskoId, string type) => CallAsync<(string, string), ResVIPInfo>((veskoId, type));

    /// <summary>
    /// Takes only the player, whereas CheckVIPCanBuy adds a type; both answer with ResVIPInfo.
    /// </summary>
    public Task<ResVIPInfo> GetVIPInfo(string veskoId) => CallAsync<string, ResVIPInfo>(veskoId);

    public Task<ResponseBase> FakeOrder(string veskoId, string productId) => CallOnceAsync<(string, string), ResponseBase>((veskoId, productId));
}
