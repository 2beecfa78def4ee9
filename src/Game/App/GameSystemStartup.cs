using Quellor.Engine.Injection;
using Quellor.Game.Fishing;
using Quellor.Game.Lobby;

namespace Quellor.Game.App;

/// <summary>What runs through the whole visit to the game, beside its view models.</summary>
public static class GameSystemStartup
{
    public static void AddGameSystems(Container container)
    {
        container
            .BindSingle<TimeManager>()
            .BindSingle<AsyncMessageBroker>();
        LobbyStartup.AddLobby(container);
        FishingStartup.AddFishing(container);
    }
}
