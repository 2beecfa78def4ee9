/*
 * Picks a fish by type, sea and odds, and rolls a weight for it. GenerateForNormalMode is the path
 * with growing odds, which are kept in GenerateFishRepository; the other generating methods start
 * from a rare type or an index instead. All of them end in the GenerateFishForFighting that takes
 * a FishData, which joins the fish and its weight into an IngameFishData.
 */
using Quellor.Engine;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Catch;

/// <summary>Decides which fish bites next and how heavy it is.</summary>
public sealed class FishGenerator(ICharacterAbilityManager characterAbilityManager, GenerateFishRepository generateFishRepository, FishSetting fishSetting)
{
    readonly FishData[] _fishes = [.. Fish.Manager.Select(row => new FishData(row))];

    /// <summary>Unique fish get likelier with every fish that wasn't one.</summary>
    public IngameFishData GenerateForNormalMode(int mapIndex, bool isBossWave)
    {
        var bossChance = isBossWave ? characterAbilityManager.GetAbilities()[AbilityExtension.ToUniqueBossProbAbilityTypeByMapIndex(mapIndex)] : 0;
        if (isBossWave && Log.Level <= LogLevel.Verbose) Log.Verbose("능력치 검수 - 유니크 보스 확률", $"map {mapIndex}: {bossChance}");
        // A hit here returns early and leaves the growing chance as it was.
        if (ProbabilityHelper.Chance(bossChance)) return GenerateFishForFighting(Choice(FishType.UniqueBoss, mapIndex), mapIndex);

        var step = isBossWave ? fishSetting.UniqueBossFishAppearanceProb : fishSetting.UniqueNormalFishAppearanceProb;
        var stacked = isBossWave ? generateFishRepository.ReadBossWaveProb() : generateFishRepository.ReadNormalWaveProb();
        var isUnique = ProbabilityHelper.Chance(stacked);
        // With a step of 2 and a stacked chance of 6, a miss stores 8 and a hit goes back to 2.
        var next = isUnique ? step : stacked + step;
        if (isBossWave) generateFishRepository.UpdateBossWaveProb(next);
        else generateFishRepository.UpdateNormalWaveProb(next);
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(nameof(GenerateForNormalMode), $"{(isBossWave ? "boss" : "normal")} wave: {stacked}, unique: {isUnique}, next: {next}");

        var fish = isUnique
            ? Choice(isBossWave ? FishType.UniqueBoss : FishType.UniqueNormal, mapIndex)
            : Choice(FishType.Common);
        return GenerateFishForFighting(fish, mapIndex);
    }

    public FishData Choice(FishType fishType, int mapIndex) =>
        Choice(row => row.FishType == fishType && row.AppearanceMap == mapIndex % Map.HardMaps);

    /// <summary>Of any sea.</summary>
    public FishData Choice(FishType fishType) => Choice(row => row.FishType == fishType);

    /// <summary>A rare fish of an event's sea.</summary>
    public IngameFishData Generate(int mapIndex, bool isBossFish) =>
        GenerateFishForFighting(Choice(isBossFish ? FishType.UniqueBoss : FishType.UniqueNormal, mapIndex), 1);

    /// <summary>
    /// Throws when no row has this index. The 1 is the map used for the weight's upper bound.
    /// </summary>
    public IngameFishData GenerateFishForFightingByGlobalIndex(int fishGlobalIndex) =>
        GenerateFishForFighting(_fishes.First(fish => fish.FishTableData.GlobalIndex == fishGlobalIndex), 1);

    public IngameFishData GenerateFishForFighting(int fishIndex) =>
        GenerateFishForFighting(_fishes.First(fish => fish.FishTableData.Index == fishIndex), 1);

    /// <summary>On a hard map fish have their normal twin's weights, so that records can still be broken on calm seas.</summary>
    public IngameFishData GenerateFishForFighting(FishData fishData, int mapIndex)
    {
        var usual = fishData.FishTableData.DefaultWeight;
        // The logarithm of 0 is negative infinity, hence the case for no catches. With a usual
        // weight of 10, 20 catches and both multipliers at 0.1, ln 20 is cut to 2.99 and caught is
        // 2.99; a map remainder of 2 adds 2, so max is 14.99.
        var caught = fishData.Count == 0 ? 0 : Math.Truncate(Math.Log(fishData.Count) * 100) / 100 * usual * fishSetting.MultiplierPerCaughtCount;
        var max = (float)Math.Min(caught + usual + usual * (mapIndex % Map.HardMaps) * fishSetting.MultiplierPerMapIndex, float.MaxValue);
        var weight = Util.RandomRange(usual * fishSetting.MinWeightRatio, max);
        if (Log.Level <= LogLevel.Verbose) Log.Verbose("GenerateFishForFighting", $"{fishData.FishTableData.Index}: {weight} of up to {max}, map {mapIndex}");
        return new IngameFishData(fishData, weight);
    }

    /// <summary>
    /// The fitting row just settles the group; the roll within the group then decides, so the fish
    /// returned may be another row than the one that fitted.
    /// </summary>
    FishData Choice(Predicate<Fish> fits) =>
        ChoiceFishInGroup(Util.Choice(Array.FindAll(_fishes, fish => fits(fish.FishTableData))).FishTableData.GroupIndex);

    /// <summary>By the odds of the group's rows; what they leave to 10000 goes to the last one.</summary>
    FishData ChoiceFishInGroup(int groupIndex)
    {
        var group = Array.FindAll(_fishes, fish => fish.FishTableData.GroupIndex == groupIndex);
        var roll = ProbabilityHelper.RandomRange();
        var sum = 0;
        // The predicate carries the running sum, which works because FindIndex goes in order and
        // stops at the first match. Rates of 5000, 3000 and 1000 give the second fish for a roll
        // of 6000; for 9500 the sum ends at 9000, and the last fish is taken below.
        var place = Array.FindIndex(group, fish => (sum += fish.FishTableData.AppearanceProbRate) >= roll);
        if (place < 0) place = group.Length - 1;
        if (Log.Level <= LogLevel.Verbose) Log.Verbose(nameof(ChoiceFishInGroup), $"{roll}: {place}");
        return group[place];
    }
}
