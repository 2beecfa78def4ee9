using Quellor.Engine.Injection;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.League;
using Quellor.Game.Player.Ads;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Lobby;

/// <summary>What the lobby consists of, beside its view models and use cases.</summary>
public static class LobbyStartup
{
    public static void AddLobby(Container container) => container
        .BindInterfacesAndSelf<BehaviourTrackingManager>()
        .BindInterfacesAndSelf<ViewContentManager>()
        .BindInterfacesAndSelf<LeagueReport>()
        .BindSingle<AdsManager>();
}
