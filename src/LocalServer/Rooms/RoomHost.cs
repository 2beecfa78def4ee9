using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.SignalR;
using Microsoft.Extensions.DependencyInjection;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.League;
using Quellor.Wire;

namespace Quellor.LocalServer.Rooms;

/// <summary>Puts the rooms into the web server: talk at /v1/chat, notices at the root.</summary>
sealed class RoomHost(ServerStore store, Sessions sessions, Boards boards, TimeProvider clock)
{
    /// <summary>Bytes of one message; longer ones end the connection.</summary>
    const int LongestMessage = 8 << 10;

    IHubContext<NotificationHub>? _notices;

    public void AddTo(IServiceCollection services)
    {
        services.AddRouting();
        services.AddSingleton(new Callers(store, sessions))
            .AddSingleton(made => new ChatRoom(made.GetRequiredService<IHubContext<ChatHub>>(), store, new BestPlace(boards, clock), clock));
        services.AddSignalR(options => options.MaximumReceiveMessageSize = LongestMessage)
            .AddJsonProtocol(options => options.PayloadSerializerOptions.PropertyNamingPolicy = null);
    }

    public void MapTo(WebApplication app)
    {
        app.MapHub<ChatHub>("/v1/chat");
        app.MapHub<NotificationHub>("");
        _notices = app.Services.GetRequiredService<IHubContext<NotificationHub>>();
    }

    public void Notify(Account player, NotificationType type) =>
        _ = _notices?.Clients.Group(player.PublicId).SendAsync("OnMessageReceived", new NotificationMessageResponse { Type = type, Message = "" });
}
