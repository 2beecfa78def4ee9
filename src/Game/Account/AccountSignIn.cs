/*
 * The stored credential type decides the call: None signs in as a guest, named by VeskoId, and any
 * other type signs in with the social login, named by SocialUserId. The service's task is returned
 * without being awaited here, so a failed call surfaces where the caller awaits it.
 */
using Quellor.Wire;

namespace Quellor.Game.Account;

static class AccountSignIn
{
    /// <summary>Signs in the way that the account on this device was made.</summary>
    public static Task<SignInResponse> SignInAsync(this IAuthenticationRepository account, IAccountService service) =>
        account.SocialCredentialType == SocialCredentialType.None
            ? service.SignInWithGuestAsync(new SignInWithGuestRequest
            {
                VeskoId = account.VeskoId,
                BundleId = account.BundleId,
                Device = account.Device,
                Version = account.Version,
            })
            : service.SignInWithSocialAsync(new SignInWithSocialRequest
            {
                SocialCredentialType = account.SocialCredentialType,
                SocialUserId = account.SocialUserId,
                BundleId = account.BundleId,
                Device = account.Device,
                Version = account.Version,
            });
}
