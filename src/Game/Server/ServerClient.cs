using System.Net.NetworkInformation;
using Grpc.Core;
using Quellor.Engine;
using Quellor.Game.Server.Clients;
using Quellor.Game.Server.Filters;
using Quellor.Wire;

namespace Quellor.Game.Server;

/// <summary>Owns the way to the game's server, and asks it for the time.</summary>
public sealed class ServerClient(
    IServerHost host,
    IAuthenticationRepository account,
    AuthenticationTokenStorage tokens,
    IServerNotices notices,
    TimeProvider clock) : IDisposable
{
    const string ProductionUrl = "http://127.0.0.1:37863";
    const string DevelopmentUrl = "http://127.0.0.1:37864";
    const string LocalDevelopmentUrl = "http://127.0.0.1:39478";
    const int Attempts = 5;

    static readonly TimeSpan SmallTalk = TimeSpan.FromSeconds(5), Goodbye = TimeSpan.FromSeconds(1);

    readonly LostConnection _lost = new(notices);
    Authenticator? _authenticator;
    string _serverIp = ProductionUrl;
    bool _isForeign;

    public RpcChannel? GameChannel { get; private set; }

    /// <summary>The server's address; final once a call has got through.</summary>
    public string Url => _serverIp;

    /// <summary>Where the server's rooms are. Tokens travel in the clear only inside this machine.</summary>
    public string RoomUrl => new Uri(_serverIp).IsLoopback ? _serverIp : _serverIp.Replace("http://", "https://", StringComparison.OrdinalIgnoreCase);

    /// <summary>False while this machine has no network and the server is on another one.</summary>
    public bool IsReachable => new Uri(_serverIp).IsLoopback || NetworkInterface.GetIsNetworkAvailable();

    public bool IsDev() => _serverIp.Contains(DevelopmentUrl) || _serverIp.Contains(LocalDevelopmentUrl);

    /// <summary>
    /// Starts the server and asks it once. The first call of a process loads much code, so this runs on a worker while the game
    /// starts; nobody needs the answer.
    /// </summary>
    public static Task WarmUpAsync(IServerHost host) => Task.Run(async () =>
    {
        using var channel = new RpcChannel(host.EnsureRunningAsync);
        await new AppServiceClient(new RpcPipe(channel)).GetTimeNowAsync();
    });

    /// <summary>Chooses the server for the next <see cref="InitializeAsync"/>; without an address, the game's own.</summary>
    public void SetServerUrl(string? serverIp)
    {
        _isForeign = !string.IsNullOrEmpty(serverIp);
        _serverIp = _isForeign ? serverIp! : ProductionUrl;
    }

    public Task InitializeAsync()
    {
        Log.Debug("ServerClient", $"GameServer Connect : {_serverIp}");
        GameChannel?.Dispose();
        GameChannel = new RpcChannel(FindServerAsync);
        _authenticator = new Authenticator(account, tokens, new RpcPipe(GameChannel));
        try
        {
            tokens.Load();
        }
        catch (Exception e)
        {
            // The first call that needs a token signs in.
            Log.Error("ServerClient", e.Message);
        }

        Log.Info("ServerClient", "GameServer Initialized");
        return Task.CompletedTask;
    }

    /// <summary>The server's time or, when it can't be asked, this machine's.</summary>
    public async Task<DateTimeOffset> GetServerTimeNowAsync()
    {
        try
        {
            return await new AppServiceClient(new RpcPipe(OpenChannel)) { CallTimeout = SmallTalk }.GetTimeNowAsync();
        }
        catch (Exception e)
        {
            Log.Warning(nameof(ServerClient), e.Message);
            return clock.GetLocalNow();
        }
    }

    /// <summary>What the server's keepers have to say to everybody; null when it can't be asked.</summary>
    public async Task<ResBase?> GetNoticeAsync()
    {
        try
        {
            return await new AccountServiceClient(new RpcPipe(OpenChannel)) { CallTimeout = SmallTalk }.GetNotify();
        }
        catch (Exception e)
        {
            Log.Debug("ServerClient", e.Message);
            return null;
        }
    }

    /// <summary>Tells the server that its player leaves. The game is closing: nobody waits longer than a moment, or hears of a failure.</summary>
    public async Task SayGoodbyeAsync()
    {
        if (GameChannel is null || account.VeskoId.Length == 0) return;
        try
        {
            await new AccountServiceClient(CreateQuietPipe()) { CallTimeout = Goodbye }.ShiMingLogout(account.VeskoId).WaitAsync(Goodbye);
        }
        catch (Exception e)
        {
            Log.Debug("ServerClient", e.Message);
        }
    }

    /// <summary>For connections that stay open.</summary>
    public CallInvoker Streams => OpenChannel.Invoker;

    /// <summary>For calls that anybody may make.</summary>
    public RpcPipe CreatePipe() =>
        new(OpenChannel, new LoggingFilter(), new ReconnectFilter(_lost, clock), new RetryFilter(Attempts, clock));

    /// <summary>For calls in the name of the signed-in player.</summary>
    public RpcPipe CreateSignedInPipe() =>
        new(OpenChannel, new LoggingFilter(), new ReconnectFilter(_lost, clock), new RetryFilter(Attempts, clock),
            new WithAuthenticationFilter(_authenticator!, account));

    /// <summary>
    /// A token that the server takes right now, for connections that carry it themselves. The player isn't asked about a lost server:
    /// rooms try again by themselves.
    /// </summary>
    public async Task<string> GetRoomTokenAsync()
    {
        await new GreeterServiceClient(CreateQuietPipe()).HelloAsync();
        return tokens.Token!;
    }

    public void Dispose() => GameChannel?.Dispose();

    /// <summary>In the player's name, without a question when the server is lost.</summary>
    RpcPipe CreateQuietPipe() => new(OpenChannel, new WithAuthenticationFilter(_authenticator!, account));

    RpcChannel OpenChannel => GameChannel ?? throw new InvalidOperationException("The server client isn't initialized yet");

    async Task<Uri> FindServerAsync(CancellationToken cancellation)
    {
        if (_isForeign) return new Uri(_serverIp);

        var address = await host.EnsureRunningAsync(cancellation);
        _serverIp = address.GetLeftPart(UriPartial.Authority);
        return address;
    }
}
