/*
 * Gives the chat room typed calls and events on top of RoomConnection. Outgoing methods go through
 * CallAsync, which throws without a connection; incoming ones reach the listener through Post, on
 * the game's thread.
 */
using Microsoft.AspNetCore.SignalR.Client;
using Quellor.Wire;

namespace Quellor.Game.Social.Rooms;

/// <summary>The way to the room in which anglers talk.</summary>
public sealed class ChatClient(IChatClient client, Func<Task<string>> getToken) : RoomConnection(nameof(ChatClient), client, getToken)
{
    public const string Path = "/v1/chat";

    public Task JoinAsync(string veskoId, string nickname, string groupName) =>
        CallAsync("JoinAsync", new JoinRequest { VeskoId = veskoId, Nickname = nickname, GroupName = groupName });

    public Task LeaveAsync() => CallAsync("LeaveAsync", null);

    public Task SendMessageAsync(MessageRequest message) => CallAsync("SendMessageAsync", message);

    /// <summary>
    /// Called while the connection is being built, before it starts, so the handlers are in place
    /// for the first message. The names must match those the server sends.
    /// </summary>
    protected override void Listen(HubConnection connection)
    {
        connection.On<string>("OnJoin", nickname => Post(() => client.OnJoin(nickname)));
        connection.On<string>("OnLeave", nickname => Post(() => client.OnLeave(nickname)));
        connection.On<MessageResponse>("OnMessageReceived", message => Post(() => client.OnMessageReceived(message)));
    }
}
