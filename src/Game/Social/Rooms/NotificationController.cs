/*
 * Keeps the player joined to the notification room and sends them to the title when the server
 * forces them offline. OnStart makes a client and a RoomKeeper, which connects, joins and retries.
 * Connection events come back here and decide between joining again and entering anew. Without a
 * ServerClient neither is made, and the object stays idle.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.Account;
using Quellor.Game.App.Texts;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Social.Rooms;

/// <summary>Listens to what the server has to tell this one player, for as long as the visit lasts.</summary>
public sealed class NotificationController : SceneObject, INotificationClient
{
    [Inject] readonly IAuthenticationRepository _authenticationRepository = null!;
    [Inject] readonly Container _container = null!;
    [Inject(Optional = true)] readonly ServerClient? _serverClient = null;

    readonly CancellationTokenSource _shutdown = new();
    NotificationClient? _client;
    RoomKeeper? _keeper;

    public void OnMessageReceived(NotificationMessageResponse response)
    {
        if (response.Type == NotificationType.ForceOffline) ForceOffline().Forget();
    }

    /// <summary>
    /// Nothing to do: RoomKeeper joins by itself once ConnectAsync has returned.
    /// </summary>
    public void OnConnected() { }

    public void OnReconnecting() { }

    public void OnReconnected() => _keeper!.TryRejoinAsync(_shutdown.Token).Forget();

    public void OnClosed()
    {
        if (!_shutdown.IsCancellationRequested) _keeper!.EnterAsync(_shutdown.Token).Forget();
    }

    /// <summary>
    /// Does nothing when there is no server; with a client that isn't connected, the call throws.
    /// </summary>
    public Task SendMessageAsync(string message) => _client?.SendMessageAsync(message) ?? Task.CompletedTask;

    protected override void OnStart()
    {
        if (_serverClient is null) return;
        _client = new NotificationClient(this, _serverClient.GetRoomTokenAsync);
        _keeper = new RoomKeeper(_serverClient, _client, "", JoinAsync, nameof(NotificationController));
        _keeper.EnterAsync(_shutdown.Token).Forget();
    }

    protected override void OnDestroyed()
    {
        // Cancelling first stops the keeper's retries, so that it doesn't open a new connection
        // after this one is closed.
        _shutdown.Cancel();
        _client?.DisconnectAsync().Forget();
        base.OnDestroyed();
    }

    Task ForceOffline() => _container.Resolve<ToTitleUseCase>().Execute(LocalizeHelper.FromDescription("DESC_ANTIADDICTION_TIME_LIMIT"));

    Task JoinAsync() => _client!.JoinAsync(_authenticationRepository.VeskoId);
}
