using System.Net.Mail;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.LocalServer.Market;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>What players may do with an account as a whole: only with their own. Nobody is served what is for the game's keepers.</summary>
sealed class PlayerService(ServerStore store, AccountService accounts)
{
    public void Map(RpcRoutes routes)
    {
        routes.MapSignedIn<(string BundleId, string VeskoId), ResponseBase>("/IPlayerService/DeleteAsync", (caller, request) =>
            request.VeskoId == caller.VeskoId ? Delete(caller) : ResponseBase.Fail(ServiceStatusCode.NotFound));
        routes.MapSignedIn<(string BundleId, string VeskoId), PlayerDetailDto?>("/IPlayerService/GetAsync", (caller, request) =>
            request.VeskoId == caller.VeskoId ? Describe(caller, request.BundleId) : null);
        routes.MapSignedIn<PlayerDetailDto, ResponseBase>("/IPlayerService/UpdateAsync", (caller, request) =>
            request.VeskoId == caller.VeskoId ? accounts.Update(caller, (request.Nickname ?? "", request.AvatarIndex)) : ResponseBase.Fail(ServiceStatusCode.NotFound));

        // Nobody here writes to the address and waits for a yes: the wish is enough, and the address isn't kept.
        routes.MapSignedIn<string, ResponseBase>("/IAccountService/ReservedDeletionAsync", (caller, address) =>
            MailAddress.TryCreate(address, out _) ? Delete(caller) : ResponseBase.Cancel());
    }

    ResponseBase Delete(Account caller)
    {
        store.Data.Accounts.Remove(caller);
        store.Save();
        store.Save(); // the file before still held it
        return ResponseBase.Ok();
    }

    /// <summary>Everything but tokens, of which the server itself knows only hashes.</summary>
    static PlayerDetailDto Describe(Account account, string bundleId) => new()
    {
        CreatedAt = account.CreatedAt, SocialCredentialType = account.SocialType, SocialUserId = account.SocialUserId,
        Username = account.Username, Nickname = account.Nickname, VeskoId = account.VeskoId, BundleId = bundleId,
        CountryCode = account.CountryCode, AvatarIndex = account.AvatarIndex, State = PlayerState.Normal, Roles = [],
        NumberOfPurchaseSuccessful = account.Orders.Count(order => order.State >= OrderState.Paid),
        NumberOfPurchaseFailures = account.Orders.Count(order => order.State == OrderState.Cancelled),
    };
}
