/*
 * Lets Soak play a simulated game and passes if it reports success, with its log as the failure
 * message.
 */
using Quellor.Simulation;

namespace Quellor.Game.Tests.Fishing;

public sealed class SoakTests
{
    [Fact]
    public void Two_hours_of_play_and_travel_pass_without_a_stall_or_an_error()
    {
        using var game = new SimulatedGame(5);
        var log = new StringWriter();
        Assert.True(new Soak(game, log).Run(2), log.ToString());
    }
}
