using Quellor.Engine.Injection;
using Quellor.Game.Social.League;

namespace Quellor.Game.Social;

/// <summary>What one has to do with other anglers.</summary>
public static class SocialStartup
{
    public static void AddSocial(Container container) => container
        .BindInterfacesAndSelf<LeagueReport>()
        .BindTransient<LeagueReportScoreUseCase>()
        .BindTransient<LeagueGetLeaderboardUseCase>();
}
