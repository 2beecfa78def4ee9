/*
 * Lets a simulated player play the first hour and measures how it goes. Every 15 seconds of game
 * time the player looks at the game, and the loop notes growth, the first loss and the arrival at
 * the second map. The seed fixes the course, and the ranges at the end say what an hour has to be
 * like.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Simulation;
using R3;

namespace Quellor.Game.Tests.Fishing;

/// <summary>What the tables promise to somebody new, played for real.</summary>
public sealed class FirstHourTests
{
    const int Look = 15;

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_new_player_grows_every_minute_wins_at_first_and_soon_sails_on(int seed)
    {
        using var game = new SimulatedGame(seed);
        var player = new Simulation.Player(game);
        // An event that never happens keeps int.MaxValue and so fails its range below.
        var (now, firstLoss, secondSea, growths, lastGrowth, longestWait) = (0, int.MaxValue, int.MaxValue, 0, 0, 0);
        // The handler reads the loop's own counter, so a loss is dated to the end of the look in
        // which it falls.
        using var losses = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Where(fish => !fish.IsCatch).Subscribe(_ => firstLoss = Math.Min(firstLoss, now));
        game.StartFishing();
        for (now = Look; now <= 3600; now += Look)
        {
            game.Run(Look);
            player.Look();
            if (game.Get<ProgressViewModel>().HighestMap > 1) secondSea = Math.Min(secondSea, now);
            if (player.Diary.Growths > growths) (growths, lastGrowth) = (player.Diary.Growths, now);
            // Growth at 30 and at 90 gives a longest wait of 45, seen at 75, because at 90 the
            // wait is 0 again. After half an hour waits no longer count.
            if (now <= 1800) longestWait = Math.Max(longestWait, now - lastGrowth);
        }

        Assert.InRange(longestWait, 0, 60);
        Assert.InRange(secondSea, 8 * 60, 15 * 60);
        Assert.InRange(firstLoss, 12 * 60, 3600);
        Assert.True(player.Goal > 30, $"the main quest has only come to goal {player.Goal}");
    }
}
