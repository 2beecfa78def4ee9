using Quellor.Engine.Injection;
using Quellor.Game.Server.Clients;
using Quellor.Wire;

namespace Quellor.Game.Server;

public static class ServerClientExtension
{
    /// <summary>Id of the account service whose calls carry no token and never sign in.</summary>
    public const string NoAuthFilter = "NoAuthFilter";

    /// <summary>Binds the server client and the services. Clients are made when asked for, which <see cref="ServerClient.InitializeAsync"/> must precede.</summary>
    public static void AddServerServices(this Container container) => container
        .BindSingle(c => new ServerClient(
            c.Resolve<IServerHost>(), c.Resolve<IAuthenticationRepository>(), c.Resolve<AuthenticationTokenStorage>(),
            c.Resolve<IServerNotices>(), TimeProvider.System))
        .BindTransient<IAccountService>(c => new AccountServiceClient(Open(c)), NoAuthFilter)
        .BindTransient<IAccountService>(c => new AccountServiceClient(SignedIn(c)))
        .BindTransient<ILeagueService>(c => new LeagueServiceClient(SignedIn(c)))
        .BindTransient<IMailboxService>(c => new MailboxServiceClient(SignedIn(c)))
        .BindTransient<IStorageService>(c => new StorageServiceClient(SignedIn(c)))
        .BindTransient<ITokenService>(c => new TokenServiceClient(Open(c)))
        .BindTransient<IGreeterService>(c => new GreeterServiceClient(SignedIn(c)))
        .BindTransient<IAppService>(c => new AppServiceClient(SignedIn(c)));

    static RpcPipe Open(Container container) => container.Resolve<ServerClient>().CreatePipe();

    static RpcPipe SignedIn(Container container) => container.Resolve<ServerClient>().CreateSignedInPipe();
}
