/*
 * Picks rows from the fish table at random and wraps them as fish data, either a whole background
 * shoal or a single newcomer. Both ways choose by the map's game mode, and modes other than
 * normal, hard and golden fishery yield nothing.
 */
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Draws the fish that swim in the background of a map.</summary>
public static class EnvironmentFishesLoader
{
    public static List<FishData> Load(int mapIndex, int uniqueBossAmount, int uniqueNormalAmount, int commonAmount)
    {
        switch (Map.Manager.GetItemByIndex(mapIndex)?.GameMode)
        {
            case GameMode.Normal or GameMode.Hard:
                // A hard map draws from the fish of its normal twin: index HardMaps + 1 becomes 1.
                var map = mapIndex % Map.HardMaps;
                return
                [
                    .. Draw(Of(FishType.UniqueBoss, map), uniqueBossAmount),
                    .. Draw(Of(FishType.UniqueNormal, map), uniqueNormalAmount),
                    .. Draw(Of(FishType.Common, null), commonAmount),
                ];
            case GameMode.GoldenFishery:
                var uniques = Of(FishType.UniqueNormal, mapIndex);
                // Whole rounds only: 10 places and 4 uniques give 2 rounds, so 8 fish. With more
                // uniques than places this is 0 and none appear.
                var times = uniques.Count == 0 ? 0 : (uniqueNormalAmount + commonAmount) / uniques.Count;
                return
                [
                    .. Draw(Of(FishType.UniqueBoss, mapIndex), uniqueBossAmount),
                    .. Draw([.. Enumerable.Repeat(uniques, times).SelectMany(fish => fish)], int.MaxValue),
                ];
            default: return [];
        }
    }

    /// <returns>None in seas without fish in the background.</returns>
    public static FishData? LoadOne(int mapIndex)
    {
        var isGolden = false;
        switch (Map.Manager.GetItemByIndex(mapIndex)?.GameMode)
        {
            case GameMode.Normal or GameMode.Hard: break;
            case GameMode.GoldenFishery: isGolden = true; break;
            default: return null;
        }
        var map = isGolden ? mapIndex : mapIndex % Map.HardMaps;
        // Rolls 0 to 2 take bosses and 3 to 5 uniques; higher ones take common fish, or uniques
        // again in golden waters.
        var rows = Util.RandomRange(0, 10) switch
        {
            < 3 => Of(FishType.UniqueBoss, map),
            < 6 => Of(FishType.UniqueNormal, map),
            _ => isGolden ? Of(FishType.UniqueNormal, map) : Of(FishType.Common, null),
        };
        // A map may have no row of the rolled type, which ends in null rather than another roll.
        return rows.Count == 0 ? null : new FishData(Util.Choice(rows));
    }

    static List<Fish> Of(FishType type, int? map) => [.. Fish.Manager.Where(row => row.FishType == type && (map is null || row.AppearanceMap == map))];

    static IEnumerable<FishData> Draw(List<Fish> rows, int amount) => rows.RandomSources(amount).Select(row => new FishData(row));
}
