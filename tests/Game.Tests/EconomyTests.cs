using Quellor.Simulation;

namespace Quellor.Game.Tests;

/// <summary>The first two days of somebody with little time. A table that breaks the economy shows in them.</summary>
public sealed class EconomyTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("economy").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Two_days_bring_what_they_should()
    {
        var report = new StringWriter();
        var month = new Month(Habit.Daily, 1, _folder, report);
        month.Run(2);

        Assert.True(month.Days is [var hour, _, var second]
            && hour is { Map: 3 or 4, Goal: >= 37 and <= 47, Level: >= 32 and <= 44, Coins: > 6000 and < 10500, LongestWait: <= 60, LostShare: < 0.1 }
            && second is { Map: >= 3 and <= 5, Level: >= 42 and <= 68, Coins: > 900 and < 4500, Goals: > 4 },
            report.ToString());
        Assert.Contains("Never spent: none", report.ToString());
    }
}
