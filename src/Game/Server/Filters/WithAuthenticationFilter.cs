/*
 * Puts the bearer token and the app version on each call, after waiting for Authenticator to
 * supply a token. If the server answers Unauthenticated, the token is renewed and the call goes
 * out once more; a second refusal reaches the caller.
 */
using Grpc.Core;
using Quellor.Engine;

namespace Quellor.Game.Server.Filters;

/// <summary>Sends calls as the signed-in player: signs in or renews the token where that is needed.</summary>
sealed class WithAuthenticationFilter(Authenticator authenticator, IAuthenticationRepository account) : IClientFilter
{
    public const string AuthorizationKey = "authorization";
    public const string AppVersionKey = "app_version";

    public async Task<byte[]> SendAsync(RpcCall call, Func<RpcCall, Task<byte[]>> next)
    {
        var token = await authenticator.GetTokenAsync();
        try
        {
            return await next(WithToken(call, token));
        }
        catch (RpcException e) when (e.StatusCode == StatusCode.Unauthenticated)
        {
            Log.Debug("WithAuthenticationFilter", $"AccessToken Expired : RpcException {e.StatusCode}");
            // Passing the rejected token lets Authenticator skip the renewal if another call has
            // already replaced it. Exceptions thrown here bypass the catch blocks of this try.
            return await next(WithToken(call, await authenticator.RenewAsync(token)));
        }
        catch (RpcException e) when (e.StatusCode == StatusCode.Unimplemented)
        {
            Log.Warning("WithAuthenticationFilter", $"Unimplemented {call.Path}");
            throw;
        }
    }

    RpcCall WithToken(RpcCall call, string token)
    {
        // The same call object is used for the second sending, so the old headers must go before
        // the new token is added.
        call.Headers.Clear();
        call.Headers.Add(AuthorizationKey, $"Bearer {token}");
        call.Headers.Add(AppVersionKey, account.Version);
        return call;
    }
}
