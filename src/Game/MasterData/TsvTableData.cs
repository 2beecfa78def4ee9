/*
 * Lists the managers of all tables and fills them in two passes. Load has each table read through
 * the loader, which yields an action for each, and runs these actions only when the last table has
 * been read. A TableFormatException in the first pass therefore leaves the old rows in place, and
 * it is logged and thrown on to the caller.
 */
using Quellor.Engine;
using Quellor.Engine.Templates;

namespace Quellor.Game.MasterData;

/// <summary>All tables of the game, and the one moment in which they are read.</summary>
public static class TsvTableData
{
    /// <summary>Every table in load order. A row type names its columns; its comment says what the table is for.</summary>
    public static IReadOnlyList<IMasterDataManager> Tables { get; } =
    [
        Ability.Manager, AccountExpWeight.Manager, Achievement.Manager, Advertisement.Manager, Artifact.Manager,
        AttendanceReward.Manager, CharacterAvatar.Manager, CharacterSkill.Manager,
        CharacterSkillEnhanceWeight.Manager, CoinBuff.Manager, Constellation.Manager, ConstellationSlot.Manager,
        ConstellationJewelry.Manager, ConstellationJewelryEnhance.Manager, ConstellationJewelrySynthetic.Manager,
        Content.Manager, Currency.Manager, Equipment.Manager, Fish.Manager, FishCollection.Manager,
        FishGradeType.Manager, GachaInfo.Manager, GachaItem.Manager, GachaLevel.Manager, ItemGradeColor.Manager,
        KrakenBossInfo.Manager, KrakenReward.Manager, LeagueReward.Manager, LicenceGrade.Manager,
        LicenceAbilityGrade.Manager, LicenceAbility.Manager, LicenceAbilityReset.Manager,
        LicenceAbilityResetCorrect.Manager, Map.Manager, MorayBingo.Manager, NewAquarium.Manager,
        NewAquariumMainObject.Manager, NewAquariumSubObject.Manager, NewAquariumRequireExp.Manager,
        NewAquariumEquipmentProb.Manager, NormalAbilityUpgrade.Manager, NormalAbilityUpgradeWeight.Manager,
        ProSkillUpgrade.Manager, ProSkillUpgradeWeight.Manager, Push.Manager, RouletteReward.Manager,
        SeasonPassInfo.Manager, SeasonPassReward.Manager, GoldenFisheryStage.Manager, GoldenFisheryWave.Manager,
        FishingContestStage.Manager, FishingContestWave.Manager, MonsterDesc.Manager, Shop.Manager, Stage.Manager,
        StageRewardWeight.Manager, SavingPot.Manager, PearConch.Manager, DailyTask.Manager,
        DailyActiveReward.Manager, WeeklyActiveReward.Manager,
    ];

    /// <summary>
    /// Stays true when a later Load fails, since the rows of the earlier one are still in use.
    /// </summary>
    public static bool IsLoaded { get; private set; }

    /// <summary>
    /// Without a path the tables come from the folder "tables" under Resources.Folder; a given path
    /// is used as it is.
    /// </summary>
    public static void Load(string? basePath = null) => Load(new LoadFromResources(basePath ?? Path.Combine(Resources.Folder, "tables")));

    /// <summary>Reads every table. Either all of them are replaced or, when one is broken, none.</summary>
    public static void Load(IDataLoader loader)
    {
        try
        {
            // ToArray keeps the two passes apart. Select alone is lazy and would show each table
            // right after reading it, so a fault in the tenth would leave nine already replaced.
            foreach (var show in Tables.Select(table => table.Read(loader)).ToArray()) show();
        }
        catch (TableFormatException fault)
        {
            // The message already holds file, line and column. Exceptions of other types leave
            // this method without being logged by it.
            Log.Sink(LogLevel.Warning, fault.Message);
            throw;
        }
        IsLoaded = true;
        // Counted after the actions have run, so these are the numbers of the new rows.
        Log.Info("MasterData", string.Join(", ", Tables.Select(table => $"{table.FileName} {table.Rows.Count}")));
    }
}
