using Quellor.Game.MasterData;
using Quellor.Simulation;

namespace Quellor.Game.Tests.EventSeas;

public sealed class TripMarathonTests
{
    /// <summary>Weak and strong anglers, cut short at any moment. The simulation does the same a thousand times.</summary>
    [Theory]
    [InlineData(GameMode.GoldenFishery)]
    [InlineData(GameMode.FishingContest)]
    [InlineData(GameMode.ConquerorOfSea)]
    [InlineData(GameMode.MonsterOfSea)]
    public void Trip_after_trip_ends_is_settled_and_leads_home(GameMode mode)
    {
        using var game = new SimulatedGame(seed: 7);
        var report = new StringWriter();
        Assert.True(new TripMarathon(game, report).Run(mode, 12), report.ToString());
    }
}
