namespace Quellor.Game.Growth.Character;

/// <summary>What an upgrade's next level costs: each band of levels makes every level of it dearer by one factor.</summary>
static class UpgradePrice
{
    public readonly record struct Band(int MinLevel, int MaxLevel, double Weight);

    /// <summary>Above the last band its factor goes on.</summary>
    public static double Of(int basePrice, int level, IEnumerable<Band> bands)
    {
        var price = (double)basePrice;
        Band? last = null;
        foreach (var band in bands)
        {
            if (last is { } passed) price *= Math.Pow(passed.Weight, passed.MaxLevel - passed.MinLevel + 1);
            last = band;
            if (band.MaxLevel >= level) break;
        }
        return last is { } current ? price * Math.Pow(current.Weight, Math.Max(level - current.MinLevel + 1, 0)) : price;
    }
}
