/*
 * Trades a token pair for another: RefreshToken answers with both tokens and the refresh token's
 * expiry, while the outcome stands in the inherited StatusCode, so a caller looks there before it
 * uses tokens that may be null.
 */
namespace Quellor.Wire;

public interface ITokenService
{
    Task<TokenResponse> RefreshToken(string? accessToken, string? refreshToken, string bundleId);
}

public sealed class TokenResponse : ResponseBase
{
    public string? AccessToken { get; set; }
    public string? RefreshToken { get; set; }
    public DateTimeOffset RefreshTokenExpiryTime { get; set; }
}

public sealed class TokenRequest
{
    public string? Username { get; set; }
    public string? VeskoId { get; set; }
    public string? BundleId { get; set; }
    public Guid? SessionId { get; set; }
}

public sealed class RefreshTokenRequest
{
    public string? AccessToken { get; set; }
    public string? RefreshToken { get; set; }
    public string? BundleId { get; set; }
}
