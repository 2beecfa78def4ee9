/*
 * Asks the server for the link and writes the account it returns over the stored one, but only
 * after an Ok that names a VeskoId. Until then nothing on this device changes. The account is
 * saved first, then the old token is cleared and that saved as well.
 */
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account.Linking;

/// <summary>Links a social login. With <see cref="AccountLinkType.UseDest"/> this device changes to the login's own account.</summary>
public sealed class LinkSocialUseCase(
    IAccountService service, IAuthenticationRepository account, AuthenticationTokenStorage tokens, IServerNotices notices)
    : ServerServiceUseCaseBase(notices)
{
    public async Task<ServiceStatusCode> Execute(SocialCredentialType type, string userId, string name, AccountLinkType linkType)
    {
        var response = await AskAsync(() => service.LinkSocialAsync(type, userId, linkType));
        if (response is null) return ServiceStatusCode.Unknown;
        if (response.StatusCode != ServiceStatusCode.Ok || string.IsNullOrEmpty(response.VeskoId))
        {
            await ExplainRefusalAsync(response.StatusCode, response.Nickname, response.VeskoId);
            // An Ok without an id becomes Unknown, so that a caller testing for Ok does not take
            // it for a finished link.
            return response.StatusCode == ServiceStatusCode.Ok ? ServiceStatusCode.Unknown : response.StatusCode;
        }

        account.Username = response.Username ?? "";
        account.Nickname = response.Nickname ?? "";
        account.VeskoId = response.VeskoId;
        account.SocialCredentialType = type;
        account.SocialUserId = userId;
        account.SocialName = name;
        account.Save();
        tokens.Clear();
        tokens.Save();
        return ServiceStatusCode.Ok;
    }
}
