using Quellor.Engine;
using Quellor.Game.Account;
using Quellor.Game.Save.Storage;
using Quellor.Game.Server;
using Quellor.Game.Server.Clients;
using Quellor.LocalServer;
using Quellor.Wire;

namespace Quellor.Game.Tests.Server;

/// <summary>A device with its own folder and a real server behind it.</summary>
sealed class TestDevice : IAsyncDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-").FullName;

    public TestDevice(TimeProvider? clock = null)
    {
        var time = clock ?? TimeProvider.System;
        Host = new LocalGameServer(new LocalServerSettings(Path.Combine(_folder, "server.json")) { Port = 0, Clock = time });
        var preferences = new Preferences(Path.Combine(_folder, "preferences.json"));
        Tokens = new AuthenticationTokenStorage(new EncryptedPrefs(preferences), time);
        Account = new AuthenticationRepository(preferences, Tokens);
        Client = new ServerClient(Host, Account, Tokens, Notices, TimeProvider.System);
        Client.InitializeAsync();
    }

    public LocalGameServer Host { get; }
    public AuthenticationTokenStorage Tokens { get; }
    public AuthenticationRepository Account { get; }
    public TestNotices Notices { get; } = new();
    public ServerClient Client { get; }

    public IAccountService Accounts => new AccountServiceClient(Client.CreatePipe());
    public IStorageService Storage => new StorageServiceClient(Client.CreateSignedInPipe());

    public Task<ServiceStatusCode> SignUpAsync(string nickname) =>
        new SignUpWithGuestUseCase(Accounts, Account, Tokens, Notices).Execute(nickname);

    public async ValueTask DisposeAsync()
    {
        Client.Dispose();
        await Host.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }
}

sealed class TestNotices : IServerNotices
{
    public List<string> Told { get; } = [];
    public Queue<bool> ReconnectAnswers { get; } = [];
    public int Overlays { get; private set; }

    public void BeginNetworkProgress(bool isLazy) => Overlays++;

    public void EndNetworkProgress() => Overlays--;

    public Task<bool> AskToReconnectAsync()
    {
        Told.Add("reconnect?");
        return Task.FromResult(ReconnectAnswers.Dequeue());
    }

    public Task TellAsync(string term, params object?[] values)
    {
        Told.Add(term);
        return Task.CompletedTask;
    }

    public Task TellAndQuitAsync(string term) => TellAsync(term);

    public Task GoToRegistrationAsync() => TellAsync("registration");
}
