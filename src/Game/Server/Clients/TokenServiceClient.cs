/*
 * Client of the token service, used by Authenticator to renew a pair; the stored tokens may be
 * null, hence the nullable parameters.
 */
using Quellor.Wire;

namespace Quellor.Game.Server.Clients;

public sealed class TokenServiceClient(RpcPipe pipe) : ServiceClient(pipe, nameof(ITokenService)), ITokenService
{
    public Task<TokenResponse> RefreshToken(string? accessToken, string? refreshToken, string bundleId) =>
        CallAsync<(string?, string?, string), TokenResponse>((accessToken, refreshToken, bundleId));
}
