/*
 * Finds the rows of the event modes by stage, cycle, wave or fish, and turns a GameMode into the
 * counter of its visits and the ability that raises its reward. Both switches over GameMode throw
 * ArgumentOutOfRangeException for a mode they don't list, so a new mode needs a decision in each.
 * StringToCustomIdType compares names exactly, case included, and falls back to the enum's zero
 * value, so None has to stay at zero.
 */
namespace Quellor.Game.MasterData;

/// <summary>Stages, waves and bosses of the event modes.</summary>
public static partial class TableExtension
{
    /// <summary>
    /// A stage beyond the table gives null; it is not brought back to the last known one as in
    /// GetRewardWeight.
    /// </summary>
    public static GoldenFisheryStage? GetItemByStage(this GoldenFisheryStageManager manager, int stage) =>
        manager.FirstOrDefault(row => row.Stage == stage);

    public static GoldenFisheryWave? GetItemByStageWithCycle(this GoldenFisheryWaveManager manager, int stage, int cycle) =>
        manager.FirstOrDefault(row => row.Stage == stage && row.Cycle == cycle);

    public static FishingContestStage? GetItemByStage(this FishingContestStageManager manager, int stage) =>
        manager.FirstOrDefault(row => row.Stage == stage);

    /// <summary>
    /// One row serves all the waves that its WaveRange contains. Should two rows of a stage contain
    /// the same wave, the earlier one wins.
    /// </summary>
    public static FishingContestWave? GetItemByStageWithWave(this FishingContestWaveManager manager, int stage, int wave) =>
        manager.FirstOrDefault(row => row.Stage == stage && row.WaveRange.Contains(wave));

    /// <summary>
    /// Searches by the fish's index and not by the row's own key; null means that no row names this
    /// fish.
    /// </summary>
    public static MonsterDesc? GetItemByFishGlobalIndex(this MonsterDescManager manager, int fishGlobalIndex) =>
        manager.FirstOrDefault(row => row.FishGlobalIndex == fishGlobalIndex);

    /// <summary>
    /// Throws when the group has no row for the stage, unlike the stage and wave lookups above, so
    /// the caller must pass a pair that exists.
    /// </summary>
    public static KrakenBossInfo GetItemByStageWithGroup(this KrakenBossInfoManager manager, int stage, ContentType group) =>
        manager.First(row => row.Group == group && row.Stage == stage);

    /// <summary>
    /// The filter runs anew at each enumeration; a mode without maps gives an empty sequence.
    /// </summary>
    public static IEnumerable<Map> GetItemsByGameMode(this MapManager manager, GameMode mode) => manager.Where(row => row.GameMode == mode);

    /// <summary>Under what name the visits to a mode are counted. The modes of the great monsters have none.</summary>
    public static CustomIdentifierType GetCustomIdTypeFromGameMode(this GameMode gameMode) => gameMode switch
    {
        GameMode.GoldenFishery => CustomIdentifierType.GoldenSeaArea,
        GameMode.ShipwreckSeaArea => CustomIdentifierType.ShipwreckSeaArea,
        GameMode.FishingContest => CustomIdentifierType.WorldFishingContest,
        GameMode.ConquerorOfSea => CustomIdentifierType.ConquerorOfSea,
        GameMode.Normal or GameMode.MonsterOfSea => CustomIdentifierType.None,
        _ => throw new ArgumentOutOfRangeException(nameof(gameMode), gameMode, null),
    };

    /// <summary>None for names that nobody has.</summary>
    public static CustomIdentifierType StringToCustomIdType(string value) =>
        Array.Find(Enum.GetValues<CustomIdentifierType>(), type => type.ToString() == value);

    /// <summary>The ability that raises what a mode pays.</summary>
    public static AbilityType GetIncreaseRewardAbilityTypeFromGameMode(this GameMode gameMode) => gameMode switch
    {
        GameMode.GoldenFishery => AbilityType.GoldenFisheryRewardPercent,
        GameMode.FishingContest => AbilityType.WorldFishingContestRewardPercent,
        GameMode.ConquerorOfSea => AbilityType.ConquerorOfSeaRewardPercent,
        GameMode.Normal or GameMode.ShipwreckSeaArea or GameMode.SaveUsKraken or GameMode.MonsterOfSea
            or GameMode.SaveUsLeviathan => AbilityType.None,
        _ => throw new ArgumentOutOfRangeException(nameof(gameMode), gameMode, null),
    };
}
