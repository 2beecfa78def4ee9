using Grpc.Core;
using Quellor.Engine;
using Quellor.Game.Server.Clients;
using Quellor.Wire;

namespace Quellor.Game.Server;

/// <summary>
/// Keeps the player signed in. Calls that need a token at the same time share one sign-in or renewal:
/// a second one would end the first one's tokens.
/// </summary>
sealed class Authenticator(IAuthenticationRepository account, AuthenticationTokenStorage tokens, RpcPipe pipe)
{
    const string Category = "WithAuthenticationFilter";

    Task? _running;

    public async Task<string> GetTokenAsync()
    {
        if (tokens.IsExpired) await ShareAsync(SignInAsync);
        return tokens.Token!;
    }

    /// <summary>Gives the token that follows the rejected one, which another call may have fetched already.</summary>
    public async Task<string> RenewAsync(string rejected)
    {
        if (tokens.Token == rejected) await ShareAsync(RefreshAsync);
        return await GetTokenAsync();
    }

    Task ShareAsync(Func<Task> renewal)
    {
        if (_running is not { IsCompleted: false }) _running = renewal();
        return _running;
    }

    async Task RefreshAsync()
    {
        Log.Debug(Category, "Refreshing the access token");
        var response = await new TokenServiceClient(pipe).RefreshToken(tokens.Token, tokens.RefreshToken, account.BundleId);
        if (response is { StatusCode: ServiceStatusCode.Ok, AccessToken: { } access, RefreshToken: { } refresh })
        {
            tokens.Update(access, refresh, response.RefreshTokenExpiryTime);
            tokens.Save();
        }
        else
        {
            await SignInAsync();
        }
    }

    async Task SignInAsync()
    {
        Log.Debug(Category, $"Try signing in as '{account.VeskoId}'...");
        var response = await account.SignInAsync(new AccountServiceClient(pipe));
        if (response is not { StatusCode: ServiceStatusCode.Ok, AccessToken: { } access, RefreshToken: { } refresh })
            throw new SignInRefusedException(response);

        Log.Debug(Category, $"User authenticated as {response.Nickname} (VeskoId:{response.VeskoId})");
        tokens.Update(access, refresh, response.RefreshTokenExpiryTime);
        tokens.Save();
    }
}

/// <summary>The server knows the account but doesn't let it in; asking again changes nothing.</summary>
public sealed class SignInRefusedException(SignInResponse answer)
    : RpcException(new Status(Grpc.Core.StatusCode.Unauthenticated, $"Sign-in refused: {answer.StatusCode}"))
{
    public SignInResponse Answer => answer;
}
