/*
 * Exchanges a refresh token for new tokens through Sessions, or answers NotLogin if Renew returns
 * none.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

sealed class TokenService(Sessions sessions)
{
    /// <summary>
    /// Mapped without requiring sign-in, so a player whose access token no longer works can still
    /// call it.
    /// </summary>
    public void Map(RpcRoutes routes) =>
        routes.Map<(string? Access, string? Refresh, string Bundle), TokenResponse>("/ITokenService/RefreshToken", r => Refresh(r.Refresh));

    TokenResponse Refresh(string? refreshToken) => sessions.Renew(refreshToken) is { } tokens
        ? new TokenResponse { AccessToken = tokens.Access, RefreshToken = tokens.Refresh, RefreshTokenExpiryTime = tokens.End }
        : ResponseBase.Fail<TokenResponse>(ServiceStatusCode.NotLogin);
}
