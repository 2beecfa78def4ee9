using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;
using Quellor.Simulation;
using ShopProduct = Quellor.Game.MasterData.Shop;

namespace Quellor.Game.Tests;

/// <summary>The first two days of somebody with little time. A table that breaks the economy shows in them.</summary>
public sealed class EconomyTests : IDisposable
{
    /// <summary>What the two days bring; half or twice as much is too far off.</summary>
    static readonly Dictionary<CurrencyType, double> Income = new()
    {
        [CurrencyType.VeskoCoin] = 10200, [CurrencyType.Gold] = 2e6, [CurrencyType.TranscendenceStone] = 230, [CurrencyType.ArtifactBoxMaterial] = 480, [CurrencyType.FishMedal] = 335,
        [CurrencyType.EnergyOfSea] = 2300, [CurrencyType.EnergyOfLife] = 10300, [CurrencyType.GuideOfNightSky] = 485, [CurrencyType.Mileage] = 90, [CurrencyType.RouletteCoin] = 40,
    };

    readonly string _folder = Directory.CreateTempSubdirectory("economy").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    /// <summary>From the first stage nobody can fall back to weaker fish.</summary>
    [Fact]
    public void A_late_sea_begins_gently()
    {
        TsvTableData.Load();
        var seas = Map.Manager.GetNormalMaps().ToArray();
        for (var sea = 6; sea < seas.Length; sea++)
        {
            var first = seas.Take(sea).Sum(map => map.StageAmount) + 1;
            foreach (var ability in (AbilityType[])[AbilityType.Health, AbilityType.AttackDamage])
                foreach (var fish in (FishType[])[FishType.Common, FishType.CommonBoss, FishType.UniqueNormal, FishType.UniqueBoss])
                    Assert.True(FormulaHelper.GetCurrentStageFishAbilityBound(first, ability, fish) < FormulaHelper.GetCurrentStageFishAbilityBound(first - 1, ability, fish), $"{ability} of {fish} in sea {sea + 1}");
        }
    }

    [Fact]
    public void Free_gifts_are_worth_more_than_clips()
    {
        TsvTableData.Load();
        Assert.True(CoinsOfADay(PurchaseType.Free) > CoinsOfADay(PurchaseType.Ads));

        static double CoinsOfADay(PurchaseType type) => ShopProduct.Manager
            .Where(row => row.PurchaseType == type && row.ProductRefreshDurationType == RefreshDurationType.Daily)
            .Sum(row => row.LimitPurchaseCount * row.ProductIndexes.Zip(row.ProductAmounts).Where(item => item.First == (int)CurrencyType.VeskoCoin).Sum(item => (double)item.Second));
    }

    [Fact]
    public void Two_days_bring_what_they_should()
    {
        var report = new StringWriter();
        var month = new Month(Habit.Daily, 1, _folder, report);
        month.Run(2);

        // A minute without anything to buy is allowed; its frames add up to a hair more.
        Assert.True(month.Days is [var hour, _, var second]
            && hour is { Map: 3 or 4, Goal: >= 37 and <= 47, Level: >= 32 and <= 44, Coins: > 6000 and < 10500, LongestWait: < 61, LostShare: < 0.1 }
            && second is { Map: 3 or 4 or 5, Level: >= 45 and <= 62, Coins: > 1200 and < 4000, Goals: >= 8 },
            report.ToString());
        Assert.All(Income, income => Assert.InRange(month.Diary.Flows[income.Key].In, income.Value / 2, income.Value * 2));
    }
}
