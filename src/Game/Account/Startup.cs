/*
 * Tells the container how to build the account's storage and use cases. AddAccountServerUseCases
 * binds the token storage, the repository over it and the use cases for signing up, signing in,
 * linking and saving; AddAccount adds those that a visit to the game needs. Use cases that work
 * before anyone is signed in are built by hand through the small helpers at the end, since they
 * need a particular client. The others are bound by type alone.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.Account.Deletion;
using Quellor.Game.Account.Linking;
using Quellor.Game.Account.Profile;
using Quellor.Game.Account.SignIn;
using Quellor.Game.App.Settings;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account;

public static class Startup
{
    /// <summary>Binds the account on this device, its tokens, and what asks the server about both.</summary>
    public static void AddAccountServerUseCases(this Container container) => container
        .BindInstance(AuthenticationTokenStorage.Current)
        .BindInstance(new UploadHistory(PrefsFacade.Default))
        .BindInterfacesAndSelf(c => new AuthenticationRepository(PrefsFacade.Default, c.Resolve<AuthenticationTokenStorage>()))
        .BindTransient(c => new SignUpWithGuestUseCase(Open(c), Account(c), Tokens(c), Notices(c)))
        .BindTransient(c => new SignUpWithSocialUseCase(Open(c), Account(c), Tokens(c), Notices(c)))
        .BindTransient(c => new SignInWithGuestUseCase(Open(c), c.Resolve<IAppService>(), Account(c), Tokens(c), Notices(c)))
        .BindTransient(c => new SignInWithSocialUseCase(Open(c), c.Resolve<IAppService>(), Account(c), Tokens(c), Notices(c)))
        .BindTransient(c => new ExistSocialAccountUseCase(Open(c), Account(c), Notices(c)))
        .BindTransient(c => new CertifyUseCase(Open(c), Notices(c)))
        .BindTransient<LinkSocialUseCase>()
        .BindTransient<LinkGuestUseCase>()
        .BindTransient<SaveDataToStorageUseCase>()
        .BindTransient<ChangeAvatarUseCase>()
        .BindTransient<StorageLoadUseCase>()
        .BindTransient<StorageGetLastModifiedDateUseCase>()
        .BindTransient(c => new StorageSaveUseCase(
            c.Resolve<IStorageService>(), ConfigHelper.Preferences, c.Resolve<UploadHistory>(), Notices(c)));

    /// <summary>What a visit to the game adds to the account that the project knows.</summary>
    public static void AddAccount(Container container) => container
        .BindTransient<ToTitleUseCase>()
        .BindTransient<ChangeNicknameUseCase>()
        .BindTransient<RedeemGiftCodeUseCase>()
        .BindTransient<DeleteAccountUseCase>()
        .BindTransient<AccountDeleteUseCase>();

    /// <summary>
    /// Picks the client whose calls carry no token. A use case bound by type alone doesn't pass
    /// through here, so a new one that runs before sign-in needs a factory that calls this.
    /// </summary>
    static IAccountService Open(Container c) => c.Resolve<IAccountService>(ServerClientExtension.NoAuthFilter);

    /// <summary>
    /// Resolves through the interface, which BindInterfacesAndSelf registers along with the class
    /// itself.
    /// </summary>
    static IAuthenticationRepository Account(Container c) => c.Resolve<IAuthenticationRepository>();

    /// <summary>
    /// Gives the bound Current instance, the same one the repository is built with, so tokens
    /// stored by a sign-in are seen there too.
    /// </summary>
    static AuthenticationTokenStorage Tokens(Container c) => c.Resolve<AuthenticationTokenStorage>();

    static IServerNotices Notices(Container c) => c.Resolve<IServerNotices>();
}
