using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Things in a tank grow on life energy: a point for each.</summary>
public static class ObjectGrowth
{
    public static int TopLevel(int curve) => NewAquariumRequireExp.Manager.Where(row => row.GroupIndex == curve).Max(row => (int?)row.Level) ?? 1;

    /// <summary>For the whole level; 0 at the top.</summary>
    public static int Need(int curve, int level) => level >= TopLevel(curve) ? 0
        : NewAquariumRequireExp.Manager.FirstOrDefault(row => row.GroupIndex == curve && row.Level == level)?.RequireExp ?? 0;

    public static double Missing(int curve, LevelInfo level) => Math.Max(0, Need(curve, level.Level) - level.Exp);

    /// <summary>Takes as much as it lacks and the player has.</summary>
    /// <returns>Its new level; none when nothing could be fed.</returns>
    public static LevelInfo? Feed(ICurrencyManageable purse, int curve, LevelInfo level)
    {
        var missing = Missing(curve, level);
        var meal = Math.Min(missing, Math.Floor(purse.GetCurrencyAmount(CurrencyType.EnergyOfLife)));
        if (meal < 1) return null;
        purse.VariateCurrency(CurrencyType.EnergyOfLife, -meal);
        return meal < missing ? level with { Exp = level.Exp + meal } : new LevelInfo(level.Level + 1, 0);
    }
}
