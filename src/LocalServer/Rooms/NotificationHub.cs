using Microsoft.AspNetCore.SignalR;
using Quellor.Wire;

namespace Quellor.LocalServer.Rooms;

/// <summary>Where the server reaches a single player. Games only listen here; a developer's may ask to be sent home.</summary>
sealed class NotificationHub(Callers callers, LocalServerSettings settings) : Hub
{
    const string Offline = "Offline";

    public void JoinAsync(NotificationJoinRequest request) => callers.Find(Context);

    public void LeaveAsync()
    {
    }

    public Task SendMessageAsync(string message) => settings.IsDeveloper && message == Offline
        ? Clients.Caller.SendAsync("OnMessageReceived", new NotificationMessageResponse { Type = NotificationType.ForceOffline, Message = "" })
        : Task.CompletedTask;
}
