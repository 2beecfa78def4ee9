using Microsoft.AspNetCore.SignalR;
using Quellor.Wire;

namespace Quellor.LocalServer.Rooms;

/// <summary>The ship's radio, as games reach it. Whoever speaks is known by the token of the connection.</summary>
sealed class ChatHub(ChatRoom room, Callers callers) : Hub
{
    public void JoinAsync(JoinRequest request) => room.Join(Context.ConnectionId, callers.Find(Context));

    public void LeaveAsync() => room.Leave(Context.ConnectionId);

    public void SendMessageAsync(MessageRequest request) => room.Say(Context.ConnectionId, request);

    public override Task OnDisconnectedAsync(Exception? exception)
    {
        room.Leave(Context.ConnectionId);
        return base.OnDisconnectedAsync(exception);
    }
}
