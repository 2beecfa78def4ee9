/*
 * Tests GameClock against a Computer whose date and timer can be moved apart, and the helpers that
 * find the next daily, weekly and monthly refresh. Server time corrects the clock when it is
 * clearly off; between answers the clock follows the timer and not the date.
 */
using Quellor.Game.App.Clocks;

namespace Quellor.Game.Tests.App;

public class GameClockTests
{
    readonly Computer _device = new();

    /// <summary>
    /// A difference of exactly 5 seconds either way is ignored, while a larger one is taken over in
    /// full, not just the excess.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(-5, 0)]
    [InlineData(5.1, 5.1)]
    [InlineData(-3600, -3600)]
    public void Only_a_server_that_is_clearly_off_moves_the_clock(double ahead, double expected)
    {
        var clock = new GameClock(_device);

        clock.SetServerTime(_device.GetUtcNow().AddSeconds(ahead));

        Assert.Equal(_device.GetUtcNow().UtcDateTime.AddSeconds(expected), clock.UtcNow);
    }

    [Fact]
    public void Setting_the_computers_clock_changes_nothing_until_the_next_answer()
    {
        var clock = new GameClock(_device);
        var start = _device.GetUtcNow().UtcDateTime;
        clock.SetServerTime(_device.GetUtcNow());

        _device.Run(30);
        Assert.False(clock.HasDrifted);
        _device.Run(30);
        // Moves the date without the timer. The clock still shows the 30 + 30 seconds that the
        // timer has counted, and reports the drift.
        _device.ChangeDate(TimeSpan.FromDays(400));

        Assert.Equal((start.AddMinutes(1), true), (clock.UtcNow, clock.HasDrifted));
    }

    [Theory]
    [InlineData(400)]
    [InlineData(-400)]
    public void What_lasts_a_while_is_neither_ended_nor_prolonged_by_another_date(int days)
    {
        var clock = new GameClock(_device);
        clock.SetServerTime(_device.GetUtcNow());
        var start = clock.Steady;

        _device.Run(30);
        _device.ChangeDate(TimeSpan.FromDays(days));
        // The server's answer carries the new date as well, yet Steady advances by the timer's two
        // half minutes alone.
        clock.SetServerTime(_device.GetUtcNow());
        _device.Run(30);

        Assert.Equal(start.AddMinutes(1), clock.Steady);
    }

    [Fact]
    public void Refresh_dates()
    {
        var sunday = new DateTime(2024, 3, 10, 23, 59, 59);
        Assert.Equal(new DateTime(2024, 3, 11), sunday.Tomorrow(0, 0, 0));
        // Tomorrow means the next time that hour comes: at 4:59, five o'clock is still the same
        // day.
        Assert.Equal(new DateTime(2024, 3, 11, 5, 0, 0), new DateTime(2024, 3, 11, 4, 59, 0).Tomorrow(5, 0, 0));

        var monday = new DateTime(2024, 3, 11);
        // Asked at the very moment of a refresh, it gives the one a week later. From Sunday
        // 23:59:59 it is one second away.
        Assert.Equal(monday.AddDays(7), monday.NextWeek(DayOfWeek.Monday, 0, 0, 0));
        Assert.Equal(monday, sunday.NextWeek(DayOfWeek.Monday, 0, 0, 0));

        Assert.Equal(new DateTime(2024, 2, 1), new DateTime(2024, 1, 31).NextMonthly(1, 0, 0, 0));
    }
}
