/*
 * Signs in as a guest: it supplies only the call, and SignInAsync does the storing and reporting.
 */
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.SignIn;

/// <param name="service">A client whose calls carry no token.</param>
public sealed class SignInWithGuestUseCase(
    IAccountService service, IAppService app, IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : SignInUseCaseBase(service, app, account, tokens, notices)
{
    /// <summary>
    /// The lambda's account is the one that SignInAsync passes in.
    /// </summary>
    public Task<ServiceStatusCode> Execute() => SignInAsync(account => account.SignInAsGuestAsync(Service));
}
