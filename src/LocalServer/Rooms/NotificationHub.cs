using Microsoft.AspNetCore.SignalR;
using Quellor.Wire;

namespace Quellor.LocalServer.Rooms;

/// <summary>Where the server reaches a single player. Games only listen here.</summary>
sealed class NotificationHub(Callers callers) : Hub
{
    public Task JoinAsync(NotificationJoinRequest request) => Groups.AddToGroupAsync(Context.ConnectionId, callers.Find(Context).PublicId);

    public Task LeaveAsync() => Groups.RemoveFromGroupAsync(Context.ConnectionId, callers.Find(Context).PublicId);

    public void SendMessageAsync(string message)
    {
    }
}
