/*
 * Lets a signed-in account open orders, ask after them and close them, through lambdas that Map
 * registers. NewOrder opens one and returns its payment page; Purchase reports how far the payment
 * is; VerifyReceipt closes the order once it is paid. CheckOrderState lists the paid orders of the
 * account. Lookups go through the calling account, and the state of an order decides each answer.
 */
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Orders as the game sees them. The goods themselves are handed out by the game.</summary>
/// <param name="pageOf">The address of an order's payment page.</param>
/// <param name="isDeveloper">Orders can be had without paying for them.</param>
sealed class OrderService(Orders orders, Func<Order, Uri> pageOf, Journal journal, bool isDeveloper)
{
    /// <summary>Far more than a game leaves open; a stranger who never fetches them could fill the disk.</summary>
    const int MostOfStranger = 300;

    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<OrderDto, NewOrderResponse>("/IOrderService/NewOrder", (account, request) =>
        {
            // Counts the orders in the account's list whatever their state: with 299 one more may
            // be opened, with 300 none.
            if (account is { IsStranger: true, Orders.Count: >= MostOfStranger })
            {
                journal.Warn($"Another program's player has {MostOfStranger} orders: more are refused");
                return new() { StatusCode = ServiceStatusCode.Unknown };
            }
            // Without an order, id and page address both stay null and the status alone carries
            // the reason.
            var (status, order) = orders.Open(account, request.ProductId);
            return new() { StatusCode = status, GameOrderId = order?.Id, XianZaiStr = order is null ? null : pageOf(order).AbsoluteUri };
        });
        // Only looks at the state, so the game can ask again while the answer is WaitPay. An
        // unknown receipt and an order in any other state both end as NoOrder.
        routes.MapSignedIn<OrderDto, OrderResponse>("/IOrderService/Purchase", (account, request) => Orders.Find(account, request.ReceiptData) switch
        {
            { State: OrderState.Paid } paid => new() { TransactionId = paid.Id },
            { State: OrderState.Waiting } => ResponseBase.Fail<OrderResponse>(ServiceStatusCode.WaitPay),
            { State: OrderState.Cancelled } => ResponseBase.Fail<OrderResponse>(ServiceStatusCode.Cancelled),
            _ => ResponseBase.Fail<OrderResponse>(ServiceStatusCode.NoOrder),
        });
        routes.MapSignedIn<OrderDto, ResponseBase>("/IOrderService/VerifyReceipt", (account, request) =>
        {
            // Waiting, cancelled and unknown orders all get NoOrder here; only a paid one may be
            // closed.
            if (Orders.Find(account, request.ReceiptData) is not { State: OrderState.Paid } order) return ResponseBase.Fail(ServiceStatusCode.NoOrder);
            orders.Close(account, order);
            return ResponseBase.Ok();
        });
        routes.MapSignedIn<OrderDto, ResponseBase>("/IOrderService/DuplicatePurchase", (account, request) =>
            ResponseBase.With(orders.Owns(account, request.ProductId) ? ServiceStatusCode.Ok : ServiceStatusCode.NoOrder));
        // The route exists only for developers. It opens an order for the calling account and
        // answers it as paid at once; if none could be opened, the status from Open is returned.
        if (isDeveloper) routes.MapSignedIn<(string VeskoId, string ProductId), ResponseBase>("/IOrderService/FakeOrder", (account, request) =>
        {
            var (status, order) = orders.Open(account, request.ProductId);
            if (order is not null) orders.Answer(account, order, pays: true);
            return ResponseBase.With(status);
        });
        routes.MapSignedIn<string, ResOrderID>("/IAccountService/CheckOrderState", (account, _) =>
        {
            // Taken once as an array, so both lists have the same order and length: OrderId[0]
            // belongs to Product[0].
            var paid = account.Orders.Where(order => order.State == OrderState.Paid).ToArray();
            return new() { OrderId = [.. paid.Select(order => order.Id)], Product = [.. paid.Select(order => order.ProductId)] };
        });
    }
}
