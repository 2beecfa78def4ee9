using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;
using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.Market;

/// <summary>Pays by mail for outfits of a package that its buyer had already: once for each package, whatever the game reports.</summary>
sealed class Tailor(ServerStore store, Orders orders, Post post)
{
    public const int CoinsForOne = 500;

    public void Map(RpcRoutes routes) =>
        routes.MapSignedIn<(string VeskoId, List<int> Owned), ResponseBase>("/IAccountService/ReportRoleNum", (caller, request) => Pay(caller, request.Owned));

    /// <param name="owned">Outfits from before the purchase.</param>
    public ResponseBase Pay(Account buyer, IReadOnlyCollection<int>? owned)
    {
        if (buyer.Orders.Find(order => order is { State: >= OrderState.Paid, IsTailored: false } && OutfitsOf(order).Length > 1) is not { } order) return ResponseBase.Fail(ServiceStatusCode.NoOrder);
        order.IsTailored = true;
        if (OutfitsOf(order).Intersect(owned ?? []).Count() is > 0 and var twice)
            post.Send(buyer, new Letter("NAME_MAIL_OUTFITS_TWICE", $"DESC_MAIL_OUTFITS_TWICE|{twice}") { Group = LetterGroup.Purchase, Sender = MailSender.Shop, Items = [(StarCoins, twice * CoinsForOne)] });
        store.Save();
        return ResponseBase.Ok();
    }

    int[] OutfitsOf(Order order) => orders.ProductOf(order)?.Outfits ?? [];
}
