/*
 * Creates accounts, signs players in and ties social logins to accounts, working on the account
 * list in the store. Map binds the handlers to their routes. Signing up only answers with the
 * account's ids; tokens come from a separate sign-in, where SignIn opens the session. Both kinds
 * of sign-up end in Create, which checks the texts, makes room if a stranger asks, and saves. A
 * social login is looked up through BySocial and is meant to belong to one account at a time,
 * which LinkSocial keeps true when it moves one.
 */
using Quellor.LocalServer.Data;
using Quellor.LocalServer.Hosting;
using Quellor.Wire;

namespace Quellor.LocalServer.Services;

/// <summary>Accounts of guests and of social logins.</summary>
sealed class AccountService(ServerStore store, Sessions sessions, Post post, Journal journal, TimeProvider clock)
{
    const string ChatGroup = "local";
    const int AdultAge = 30; // no playing limits for minors on the player's own machine

    // Any program on this machine may sign up, so what that can fill has an end. The game itself is never refused.
    const int MostStrangers = 30, LongestText = 64;

    /// <summary>
    /// Handlers under MapSignedIn are given the calling account; those under Map have only what the
    /// request says. The sign-up handlers also get isStranger from the route, beside the request.
    /// </summary>
    public void Map(RpcRoutes routes)
    {
        routes.Map<SignUpWithGuestRequest, SignUpResponse>("/IAccountService/SignUpWithGuestAsync", SignUpGuest);
        routes.Map<SignUpWithSocialRequest, SignUpResponse>("/IAccountService/SignUpWithSocialAsync", SignUpSocial);
        routes.Map<SignInWithGuestRequest, SignInResponse>("/IAccountService/SignInWithGuestAsync", r => SignIn(ById(r.VeskoId)));
        routes.Map<SignInWithSocialRequest, SignInResponse>("/IAccountService/SignInWithSocialAsync", SignInSocial);
        routes.Map<(string, SocialCredentialType, string), AccountResponse>("/IAccountService/GetSocialAccountAsync", GetSocial);
        routes.MapSignedIn<(SocialCredentialType, string, AccountLinkType), SignUpResponse>("/IAccountService/LinkSocialAsync", LinkSocial);

        // Nickname and avatar of the account come back with the next sign-in.
        routes.MapSignedIn<(string?, int), ResponseBase>("/IAccountService/UpdateAccountAsync", Update);

        routes.Map<ReqShiMing, ResponseBase>("/IAccountService/ShiMingAsync", _ => ResponseBase.Ok()); // nobody is asked here, and nothing kept
        routes.Map<string, ResAge>("/IAccountService/GetAge", _ => new ResAge { age = AdultAge });
        routes.Map<string, ResponseBase>("/IAccountService/CheckCanGame", _ => ResponseBase.Ok());
        routes.Map<(string, string, string), ResponseBase>("/IAccountService/BindTapUser", _ => ResponseBase.Ok());
        routes.MapSignedIn<string, ResponseBase>("/IAccountService/ShiMingLogout", (_, _) => ResponseBase.Ok());
    }

    /// <summary>Always a new account: the request names nobody, so a match by nickname would hand over somebody else's.</summary>
    SignUpResponse SignUpGuest(SignUpWithGuestRequest request, bool isStranger) =>
        Create(request.Nickname, request.CountryCode, request.AvatarIndex ?? 0, SocialCredentialType.None, "", isStranger);

    SignUpResponse SignUpSocial(SignUpWithSocialRequest request, bool isStranger)
    {
        // An empty login is refused here, since Create would otherwise make an account that this
        // login could not find again.
        if (request.SocialCredentialType == SocialCredentialType.None || string.IsNullOrEmpty(request.SocialUserId))
            return ResponseBase.Fail<SignUpResponse>(ServiceStatusCode.Unknown);

        // A login that is already known gets its existing account back with AlreadyRegistered. The
        // nickname, country and avatar of the request are then ignored.
        return BySocial(request.SocialCredentialType, request.SocialUserId) is { } known
            ? Answer(known, ServiceStatusCode.AlreadyRegistered)
            : Create(request.Nickname, request.CountryCode, request.AvatarIndex, request.SocialCredentialType, request.SocialUserId, isStranger);
    }

    SignInResponse SignInSocial(SignInWithSocialRequest request) =>
        SignIn(BySocial(request.SocialCredentialType, request.SocialUserId));

    SignInResponse SignIn(Account? account)
    {
        // An unknown account ends the call with an RPC failure, not with a status inside the
        // answer as in the sign-ups.
        if (account is null) throw new RpcFailure(RpcStatus.NotFound, "no such account");

        var tokens = sessions.Open(account);
        // Comes before HasMail is worked out below, so that whatever it adds to the mailbox counts
        // in this answer. The save then covers the session and the mail together.
        post.Welcome(account);
        store.Save();
        return new SignInResponse
        {
            VeskoId = account.VeskoId,
            Nickname = account.Nickname,
            AvatarIndex = account.AvatarIndex,
            AccessToken = tokens.Access,
            RefreshToken = tokens.Refresh,
            RefreshTokenExpiryTime = tokens.End,
            ServerName = ChatGroup,
            HasMail = MailboxService.HasMail(account, clock.GetUtcNow()),
            CreatedAt = account.CreatedAt,
            State = PlayerState.Normal,
            ShowDuihuan = true,
        };
    }

    /// <summary>Only whether there is one: anybody may ask, and with an account's id one can sign in.</summary>
    AccountResponse GetSocial((string BundleId, SocialCredentialType Type, string UserId) request) =>
        new() { StatusCode = BySocial(request.Type, request.UserId) is null ? ServiceStatusCode.NotFound : ServiceStatusCode.Ok };

    /// <summary>Either the calling account takes over the login, or the login's own account answers. Neither is deleted.</summary>
    SignUpResponse LinkSocial(Account caller, (SocialCredentialType Type, string UserId, AccountLinkType Link) request)
    {
        if (request.Type == SocialCredentialType.None || string.IsNullOrEmpty(request.UserId) || IsTooLong(request.UserId))
            return ResponseBase.Fail<SignUpResponse>(ServiceStatusCode.Unknown);

        var owner = BySocial(request.Type, request.UserId);
        // Nothing is changed here: the answer carries the VeskoId of the login's owner, with which
        // the game can sign in as that account.
        if (request.Link == AccountLinkType.UseDest)
            return owner is null ? ResponseBase.Fail<SignUpResponse>(ServiceStatusCode.NotFound) : Answer(owner);
        if (request.Link != AccountLinkType.UseSource) return ResponseBase.Fail<SignUpResponse>(ServiceStatusCode.Unknown);

        // The owner lets go before the caller takes over, so two accounts never hold the login
        // after this. If the caller is the owner, it is cleared and set again, and ends as it
        // began.
        if (owner is not null) (owner.SocialType, owner.SocialUserId) = (SocialCredentialType.None, "");
        (caller.SocialType, caller.SocialUserId) = (request.Type, request.UserId);
        store.Save();
        return Answer(caller);
    }

    public ResponseBase Update(Account caller, (string? Nickname, int AvatarIndex) request)
    {
        // A refused name leaves the avatar unchanged too. A null name passes and is stored as an
        // empty one.
        if (!IsName(request.Nickname)) return ResponseBase.Fail(ServiceStatusCode.Cancelled);
        (caller.Nickname, caller.AvatarIndex) = (request.Nickname ?? "", request.AvatarIndex);
        store.Save();
        return ResponseBase.Ok();
    }

    SignUpResponse Create(string? nickname, string? country, int avatar, SocialCredentialType socialType, string socialUserId, bool isStranger)
    {
        // Checked before MakeRoom, so that a refused request doesn't cost an idle account its
        // place.
        if (!IsName(nickname) || IsTooLong(country) || IsTooLong(socialUserId)) return ResponseBase.Fail<SignUpResponse>(ServiceStatusCode.Cancelled);
        // Also comes before the new account is added: the removal changes the count used for
        // Username, and the one save below writes both changes.
        if (isStranger) MakeRoom();

        var account = new Account
        {
            VeskoId = Guid.NewGuid().ToString("N"),
            Username = $"angler{store.Data.Accounts.Count + 1}",
            Nickname = nickname ?? "",
            CountryCode = country ?? "",
            AvatarIndex = avatar,
            CreatedAt = clock.GetUtcNow().UtcDateTime,
            SocialType = socialType,
            SocialUserId = socialUserId,
            IsStranger = isStranger,
        };
        store.Data.Accounts.Add(account);
        store.Save();
        return Answer(account);
    }

    /// <summary>Whoever has signed up and never played leaves first.</summary>
    void MakeRoom()
    {
        var accounts = store.Data.Accounts;
        // With 29 strangers the next one simply fits in as the 30th. With 30, one has to go first,
        // so the number stays at 30.
        if (accounts.Count(account => account.IsStranger) < MostStrangers) return;
        journal.Warn($"Other programs have signed up {MostStrangers} players: new ones only get the places of those who never played");
        // Accounts are added at the end of the list, so Find gives the idle stranger who has been
        // there longest. If all of them have played, the call fails before anything is changed.
        if (accounts.Find(account => account is { IsStranger: true, HasPlayed: false }) is not { } idle) throw new RpcFailure(RpcStatus.ResourceExhausted, "no room for another account");
        accounts.Remove(idle);
    }

    /// <summary>Other players get to see it, so it must not hide anything, whoever sent it.</summary>
    static bool IsName(string? name) => !IsTooLong(name) && (name is null || name == SpokenText.Clean(name) && name.AsSpan().IndexOfAny('<', '>') < 0);

    /// <summary>
    /// Null counts as short, because comparing a missing length gives false. 64 characters still
    /// pass, 65 don't.
    /// </summary>
    static bool IsTooLong(string? text) => text?.Length > LongestText;

    Account? ById(string? id) => store.Data.Accounts.Find(a => a.VeskoId == id);

    /// <summary>
    /// Guests all carry None and an empty user id, so without the check for None a lookup with
    /// those values would return some guest's account.
    /// </summary>
    Account? BySocial(SocialCredentialType type, string? userId) =>
        type == SocialCredentialType.None ? null : store.Data.Accounts.Find(a => a.SocialType == type && a.SocialUserId == userId);

    /// <summary>
    /// Holds no tokens: after signing up or linking, the game still has to sign in with the VeskoId
    /// or the login.
    /// </summary>
    static SignUpResponse Answer(Account account, ServiceStatusCode code = ServiceStatusCode.Ok) => new()
    {
        Username = account.Username,
        Nickname = account.Nickname,
        VeskoId = account.VeskoId,
        StatusCode = code,
    };
}
