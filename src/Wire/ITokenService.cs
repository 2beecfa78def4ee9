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
