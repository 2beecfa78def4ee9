using Quellor.Game.MasterData;
using Quellor.Simulation;

namespace Quellor.Game.Tests;

/// <summary>The first two days of somebody with little time. A table that breaks the economy shows in them.</summary>
public sealed class EconomyTests : IDisposable
{
    /// <summary>What the two days bring; half or twice as much is too far off.</summary>
    static readonly Dictionary<CurrencyType, double> Income = new()
    {
        [CurrencyType.VeskoCoin] = 9500, [CurrencyType.Gold] = 1.3e6, [CurrencyType.TranscendenceStone] = 205, [CurrencyType.ArtifactBoxMaterial] = 480, [CurrencyType.FishMedal] = 300,
        [CurrencyType.EnergyOfSea] = 1650, [CurrencyType.EnergyOfLife] = 10300, [CurrencyType.GuideOfNightSky] = 485, [CurrencyType.Mileage] = 90, [CurrencyType.RouletteCoin] = 40,
    };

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
            && second is { Map: 3 or 4 or 5, Level: >= 45 and <= 62, Coins: > 1200 and < 4000, Goals: >= 8 },
            report.ToString());
        Assert.All(Income, income => Assert.InRange(month.Diary.Flows[income.Key].In, income.Value / 2, income.Value * 2));
    }
}
