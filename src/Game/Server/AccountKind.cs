/*
 * Tells guest accounts from linked ones by whether a social credential type is set, and picks the
 * localised name to match.
 */
using Quellor.Game.App.Texts;
using Quellor.Wire;

namespace Quellor.Game.Server;

public static class AccountKind
{
    public static bool IsGuest(this IAuthenticationRepository account) => account.SocialCredentialType == SocialCredentialType.None;

    public static string NameOf(IAuthenticationRepository account) =>
        LocalizeHelper.FromName(account.IsGuest() ? "NAME_ACCOUNT_GUEST" : "NAME_ACCOUNT_LINKED");
}
