using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Gifts;

/// <summary>Redeems each code once an account. What it brings comes by mail, so that no lost answer can cost anything.</summary>
sealed class GiftCodes(ServerStore store, Post post, Orders orders, TimeProvider clock)
{
    public void Map(RpcRoutes routes) => routes.MapSignedIn<(string VeskoId, string Code), OrderResponse>("/IAccountService/ReqDuiHuanMa", Redeem);

    OrderResponse Redeem(Account caller, (string VeskoId, string Code) request)
    {
        // Whoever guesses gets no answer to the right one, either.
        if (!caller.Guesses.TryTake(clock.GetUtcNow()) || GiftCode.All.FirstOrDefault(gift => gift.Fits(request.Code)) is not { } gift) return ResponseBase.Fail<OrderResponse>(ServiceStatusCode.MaNot);
        if (caller.UsedCodes.Contains(gift.Code)) return ResponseBase.Fail<OrderResponse>(ServiceStatusCode.MaUsed);
        if (gift.LastDay < DateOnly.FromDateTime(clock.GetUtcNow().UtcDateTime)) return ResponseBase.Fail<OrderResponse>(ServiceStatusCode.MaOutTime);
        caller.UsedCodes.Add(gift.Code);
        // Written together with the order, or not at all.
        if (gift.Product is { } product) return new() { TransactionId = orders.Give(caller, product).Id };
        post.Send(caller, new Letter("NAME_MAIL_GIFT_CODE", "DESC_MAIL_GIFT_CODE") { Items = gift.Items });
        store.Save();
        return new();
    }
}
