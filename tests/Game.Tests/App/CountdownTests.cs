/*
 * Tests the timed events of TimeHelper, which are registered under a key and report to a tick and
 * an end listener. The game clock is fed from the loop's unscaled time, so running the loop passes
 * the seconds without real waiting. Events and clock are static, so Dispose removes and resets
 * them.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Texts;
using static Quellor.Game.App.Clocks.TimeHelper;

namespace Quellor.Game.Tests.App;

public sealed class CountdownTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly List<string> _heard = [];

    public CountdownTests() => TimeHelper.Clock = new GameClock(new PlayTime(_loop.Clock));

    /// <summary>Dates that pass with the loop.</summary>
    sealed class PlayTime(Clock clock) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddSeconds(clock.UnscaledTime);
    }

    void Register(double seconds, string name = "first", bool autoDispose = true) => RegisterRemainingTimeEvent(new("key", seconds,
        left => _heard.Add($"{name} {Math.Ceiling(left)}"), () => _heard.Add($"{name} over"), 1, autoDispose));

    [Fact]
    public void Counts_down_to_its_end_and_is_forgotten()
    {
        Register(2.5);

        _loop.Run(5);

        // Ticks fall at 0, 1 and 2 seconds with 2.5, 1.5 and 0.5 left, which round up to 3, 2 and
        // 1.
        Assert.Equal(["first 3", "first 2", "first 1", "first over"], _heard);
        Assert.False(HasTimeCheckEvent("key"));
    }

    [Fact]
    public void Counts_up_the_same_way()
    {
        RegisterElapsedTimeEvent(new("key", 2.5, passed => _heard.Add($"{Math.Floor(passed)}"), () => _heard.Add("over"), 1));

        _loop.Run(5);

        Assert.Equal(["0", "1", "2", "over"], _heard);
    }

    [Fact]
    public void Starting_a_key_again_resets_the_time_and_keeps_the_first_listeners()
    {
        Register(2.5);
        _loop.Run(1.9);
        _heard.Clear();

        // The time starts over at 1.5, so the ticks have 1.5 and 0.5 left, written as 2 and 1.
        // They go to the first listeners; the second ones are dropped.
        Register(1.5, "second");
        _loop.Run(5);

        Assert.Equal(["first 2", "first 1", "first over"], _heard);
    }

    [Fact]
    public void Taken_back_it_never_ends()
    {
        Register(1);
        Unregister("key");

        _loop.Run(3);

        Assert.Empty(_heard);
    }

    [Fact]
    public void Time_away_is_taken_off_at_the_first_tick()
    {
        Register(100, autoDispose: false);
        _loop.Run(0.5);

        // Jumps to an hour after the epoch, far past the 100 seconds. The next tick goes straight
        // to the end, and the key stays because autoDispose is off.
        TimeHelper.Clock = new GameClock(new Later());
        _loop.Run(2);

        Assert.Equal(["first 100", "first over"], _heard);
        Assert.True(HasTimeCheckEvent("key"));
    }

    /// <summary>
    /// Fractions are cut, so 59.9 reads 00:59. Hours appear once there are any: 3723 is 3600 + 2 *
    /// 60 + 3.
    /// </summary>
    [Theory]
    [InlineData(59.9, "00:59")]
    [InlineData(3599, "59:59")]
    [InlineData(3723, "1:02:03")]
    public void Time_left_reads_like_a_clock(double seconds, string expected) => Assert.Equal(expected, TimeText.Clock(seconds));

    sealed class Later : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddHours(1);
    }

    public void Dispose()
    {
        RemoveAllTimeCheckEvent();
        TimeHelper.Clock = new GameClock(TimeProvider.System);
        _loop.Dispose();
    }
}
