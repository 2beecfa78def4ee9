using Quellor.Engine.Injection;
using Quellor.Game.Server.Clients;
using Quellor.Game.Server.Hubs;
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
        .AddServices(c => c.Resolve<ServerClient>().CreatePipe(), c => c.Resolve<ServerClient>().CreateSignedInPipe())
        .BindTransient<INotificationService>(c => new NotificationServiceClient(c.Resolve<ServerClient>().Streams))
        .BindTransient<Func<IChatHubReceiver, ChatHubClient>>(c => receiver => new(c.Resolve<ServerClient>().Streams, receiver))
        .BindTransient<Func<INotificationHubReceiver, NotificationHubClient>>(c => receiver => new(c.Resolve<ServerClient>().Streams, receiver));

    /// <param name="open">The way of calls that anybody may make.</param>
    /// <param name="signedIn">The way of calls in the player's name.</param>
    public static Container AddServices(this Container container, Func<Container, RpcPipe> open, Func<Container, RpcPipe> signedIn) => container
        .BindTransient<IAccountService>(c => new AccountServiceClient(open(c)), NoAuthFilter)
        .BindTransient<IAccountService>(c => new AccountServiceClient(signedIn(c)))
        .BindTransient<IActivitiService>(c => new ActivitiServiceClient(signedIn(c)))
        .BindTransient<ILeagueService>(c => new LeagueServiceClient(signedIn(c)))
        .BindTransient<IMailboxService>(c => new MailboxServiceClient(signedIn(c)))
        .BindTransient<IOrderService>(c => new OrderServiceClient(signedIn(c)))
        .BindTransient<IPlayerService>(c => new PlayerServiceClient(signedIn(c)))
        .BindTransient<IStorageService>(c => new StorageServiceClient(signedIn(c)))
        .BindTransient<ITokenService>(c => new TokenServiceClient(open(c)))
        .BindTransient<IGreeterService>(c => new GreeterServiceClient(signedIn(c)))
        .BindTransient<IAppService>(c => new AppServiceClient(signedIn(c)));
}
