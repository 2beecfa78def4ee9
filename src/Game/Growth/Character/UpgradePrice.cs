using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>What an upgrade's next level costs: each band of levels makes every level of it dearer by one factor.</summary>
static class UpgradePrice
{
    /// <param name="bands">Of all upgrades that are paid with the same.</param>
    public static double Of(AbilityUpgradeModel model, IEnumerable<UpgradeWeightRow> bands) =>
        Of(model.Model.BasePrice, model.Level, bands.Where(band => band.GroupIndex == model.Index));

    /// <summary>Above the last band its factor goes on.</summary>
    public static double Of(int basePrice, int level, IEnumerable<UpgradeWeightRow> bands)
    {
        var price = (double)basePrice;
        UpgradeWeightRow? last = null;
        foreach (var band in bands)
        {
            if (last is not null) price *= Math.Pow(last.Weight, last.MaxLevel - last.MinLevel + 1);
            last = band;
            if (band.MaxLevel >= level) break;
        }
        return last is null ? price : price * Math.Pow(last.Weight, Math.Max(level - last.MinLevel + 1, 0));
    }
}
