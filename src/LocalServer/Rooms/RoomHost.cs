/*
 * Registers the chat and notification hubs with SignalR and gives them their addresses. AddTo has
 * to run on the services before the application is built, MapTo on the finished application.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.SignalR;
using Microsoft.Extensions.DependencyInjection;
using Quellor.LocalServer.Data;
using Quellor.LocalServer.League;
using Quellor.LocalServer.Market;

namespace Quellor.LocalServer.Rooms;

/// <summary>Puts the rooms into the web server: talk at /v1/chat, notices at the root.</summary>
sealed class RoomHost(ServerStore store, Sessions sessions, Boards boards, Cards cards, LocalServerSettings settings)
{
    /// <summary>Bytes of one message; longer ones end the connection.</summary>
    const int LongestMessage = 8 << 10;

    public void AddTo(IServiceCollection services)
    {
        // SignalR makes a new hub object for each call, so the listeners are kept in one shared
        // ChatRoom that outlasts them.
        services.AddRouting()
            .AddSingleton(settings)
            .AddSingleton(new Callers(store, sessions))
            .AddSingleton(made => new ChatRoom(made.GetRequiredService<IHubContext<ChatHub>>(), store, new BestPlace(boards, settings.Clock), cards, settings.Clock));
        // With no naming policy the JSON keeps the properties' C# spelling, such as Nickname;
        // SignalR's default would write nickname.
        services.AddSignalR(options => options.MaximumReceiveMessageSize = LongestMessage)
            .AddJsonProtocol(options => options.PayloadSerializerOptions.PropertyNamingPolicy = null);
    }

    public static void MapTo(WebApplication app)
    {
        app.MapHub<ChatHub>("/v1/chat");
        app.MapHub<NotificationHub>("");
    }
}
