using Quellor.LocalServer.Data;
using Quellor.Wire;

namespace Quellor.LocalServer.Market;

/// <summary>
/// The book of orders. A paid order stays in it until the game says that its goods are saved; till then they are handed out as often
/// as the game asks, and the game knows which it has had. Limits count here, whatever a save says.
/// </summary>
sealed class Orders(ServerStore store, GameTables tables, TimeProvider clock)
{
    const int MostWaiting = 20;

    /// <summary>Told of each payment, once, before it is written: what else it brings is written with it.</summary>
    public event Action<Account, ProductRow>? Paid;

    public ProductRow? ProductOf(Order order) => tables.Products.GetValueOrDefault(order.ProductId);

    public (ServiceStatusCode Status, Order? Order) Open(Account account, string? productId)
    {
        if (productId is null || tables.Products.GetValueOrDefault(productId) is not { } product) return (ServiceStatusCode.NoProduct, null);
        if (Refusal(account, product) is { } refusal) return (refusal, null);

        // Payment pages that nobody has come back to.
        if (account.Orders.Count(order => order.State == OrderState.Waiting) >= MostWaiting)
            account.Orders.Remove(account.Orders.Find(order => order.State == OrderState.Waiting)!);
        var order = new Order { Id = Guid.NewGuid().ToString("N"), ProductId = product.Id, Time = clock.GetUtcNow() };
        account.Orders.Add(order);
        store.Save();
        return (ServiceStatusCode.Ok, order);
    }

    public (Account Account, Order Order)? Find(string id)
    {
        foreach (var account in store.Data.Accounts)
            if (Find(account, id) is { } order) return (account, order);
        return null;
    }

    public static Order? Find(Account account, string? id) => account.Orders.Find(order => order.Id == id);

    /// <summary>The answer of the payment page. Only the first one counts.</summary>
    public void Answer(Account account, Order order, bool pays)
    {
        if (order.State != OrderState.Waiting) return;
        // Another page for the same thing may have been paid meanwhile.
        if (!pays || ProductOf(order) is not { } product || Refusal(account, product) is not null) order.State = OrderState.Cancelled;
        else
        {
            (order.State, order.Time) = (OrderState.Paid, clock.GetUtcNow());
            Paid?.Invoke(account, product);
        }
        store.Save();
    }

    /// <summary>A present: an order that nobody has to pay.</summary>
    public Order Give(Account account, string productId)
    {
        var order = new Order { Id = Guid.NewGuid().ToString("N"), ProductId = productId, Time = clock.GetUtcNow(), State = OrderState.Paid };
        account.Orders.Add(order);
        if (ProductOf(order) is { } product) Paid?.Invoke(account, product);
        store.Save();
        return order;
    }

    /// <summary>Its goods are in the save. What no limit counts is forgotten.</summary>
    public void Close(Account account, Order order)
    {
        if (order.State != OrderState.Paid) return;
        order.State = OrderState.Delivered;
        if (ProductOf(order) is not ({ IsForGood: true } or { Limit: > 0 })) account.Orders.Remove(order);
        store.Save();
    }

    public bool Owns(Account account, string? productId) =>
        tables.Products.GetValueOrDefault(productId ?? "") is { IsForGood: true } product && CountPaid(account, product) > 0;

    ServiceStatusCode? Refusal(Account account, ProductRow product)
    {
        var bought = CountPaid(account, product);
        if (product.IsForGood && bought > 0) return ServiceStatusCode.ReceiptDuplicatePurchase;
        return product.Limit > 0 && bought >= product.Limit ? ServiceStatusCode.AlreadyReceivedReward : null;
    }

    int CountPaid(Account account, ProductRow product)
    {
        var since = StartOf(product.Period);
        return account.Orders.Count(order => order.ProductId == product.Id && order.State >= OrderState.Paid && order.Time >= since);
    }

    /// <summary>All days begin at midnight UTC, all weeks on Monday.</summary>
    DateTimeOffset StartOf(LimitPeriod period)
    {
        var today = new DateTimeOffset(clock.GetUtcNow().UtcDateTime.Date, TimeSpan.Zero);
        return period switch
        {
            LimitPeriod.Daily => today,
            LimitPeriod.Weekly => today.AddDays(-((int)today.DayOfWeek + 6) % 7),
            LimitPeriod.Monthly => today.AddDays(1 - today.Day),
            _ => DateTimeOffset.MinValue,
        };
    }
}
