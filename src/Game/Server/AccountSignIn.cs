/*
 * Builds sign-in requests from the account kept on this device and sends them through the given
 * service. SignInAsync picks one of the two ways by the social credential type; Authenticator uses
 * it when it holds no valid token and when a renewal is refused.
 */
using Quellor.Wire;

namespace Quellor.Game.Server;

static class AccountSignIn
{
    /// <summary>Signs in the way that the account on this device was made.</summary>
    public static Task<SignInResponse> SignInAsync(this IAuthenticationRepository account, IAccountService service) =>
        account.SocialCredentialType == SocialCredentialType.None
            ? account.SignInAsGuestAsync(service)
            : account.SignInSociallyAsync(service);

    /// <summary>
    /// Identifies the player by VeskoId; no social field is sent.
    /// </summary>
    public static Task<SignInResponse> SignInAsGuestAsync(this IAuthenticationRepository account, IAccountService service) =>
        service.SignInWithGuestAsync(new SignInWithGuestRequest
        {
            VeskoId = account.VeskoId,
            BundleId = account.BundleId,
            Device = account.Device,
            Version = account.Version,
        });

    /// <summary>
    /// Identifies the player by credential type and social user id together; VeskoId isn't sent.
    /// </summary>
    public static Task<SignInResponse> SignInSociallyAsync(this IAuthenticationRepository account, IAccountService service) =>
        service.SignInWithSocialAsync(new SignInWithSocialRequest
        {
            SocialCredentialType = account.SocialCredentialType,
            SocialUserId = account.SocialUserId,
            BundleId = account.BundleId,
            Device = account.Device,
            Version = account.Version,
        });
}
