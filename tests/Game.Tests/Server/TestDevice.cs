/*
 * Builds the client side of the game as one device, with a temporary folder for its files and a
 * LocalGameServer to talk to. The constructor wires preferences, tokens, account and client
 * together around one clock, and the use cases for signing up and in share these same objects, so
 * what one of them stores the next one finds. A test normally signs up, signs in and then uses
 * Storage.
 */
using Quellor.Engine;
using Quellor.Game.Account;
using Quellor.Game.Account.SignIn;
using Quellor.Game.Server;
using Quellor.Game.Server.Clients;
using Quellor.Game.Storage;
using Quellor.LocalServer;
using Quellor.Wire;

namespace Quellor.Game.Tests.Server;

/// <summary>A device with its own folder and a real server behind it.</summary>
sealed class TestDevice : IAsyncDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-").FullName;

    /// <param name="harbour">Another device's server; else one of its own.</param>
    public TestDevice(TimeProvider? clock = null, LocalGameServer? harbour = null, int port = 0)
    {
        var time = clock ?? TimeProvider.System;
        // A clock given along with a harbour reaches only the tokens and the client, since the
        // other device's server already has its own.
        Host = harbour ?? new LocalGameServer(new LocalServerSettings(ServerFile) { Port = port, Clock = time });
        Preferences = new PrefsFacade(Path.Combine(_folder, "preferences.json"));
        Tokens = new AuthenticationTokenStorage(new EncryptedPrefs(Preferences), time);
        Account = new AuthenticationRepository(Preferences, Tokens);
        Client = new ServerClient(Host, Account, Tokens, Notices, time);
        Client.InitializeAsync();
    }

    public string ServerFile => Path.Combine(_folder, "server.json");
    public LocalGameServer Host { get; }
    public PrefsFacade Preferences { get; }
    public AuthenticationTokenStorage Tokens { get; }
    public AuthenticationRepository Account { get; }
    public TestNotices Notices { get; } = new();
    public ServerClient Client { get; }

    /// <summary>
    /// Each access makes a new client on a new pipe, so nothing is held between two calls but what
    /// Client, Account and Tokens keep.
    /// </summary>
    public IAccountService Accounts => new AccountServiceClient(Client.CreatePipe());
    public IStorageService Storage => new StorageServiceClient(Client.CreateSignedInPipe());

    public Task<ServiceStatusCode> SignUpAsync(string nickname) =>
        new SignUpWithGuestUseCase(Accounts, Account, Tokens, Notices).Execute(nickname);

    public Task<ServiceStatusCode> SignInAsync() =>
        new SignInWithGuestUseCase(Accounts, new AppServiceClient(Client.CreateSignedInPipe()), Account, Tokens, Notices).Execute();

    /// <summary>As a new player, signed in.</summary>
    public async Task EnterAsync(string nickname)
    {
        await SignUpAsync(nickname);
        await SignInAsync();
    }

    public async ValueTask DisposeAsync()
    {
        // The folder goes last because the server's file and the preferences lie in it, and both
        // sides have to be finished with them first.
        Client.Dispose();
        await Host.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }
}
