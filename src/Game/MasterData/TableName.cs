/*
 * Gives the tables names that code can switch on: GetTableNameByGlobalIndex turns an item's number
 * into one of them, and the other global index lookups choose the manager by it. The order repeats
 * that of TsvTableData.Tables and has to be kept in step by hand.
 */
namespace Quellor.Game.MasterData;

/// <summary>The tables in load order; the reward tables loaded after them need no name here.</summary>
public enum TableName
{
    /// <summary>
    /// Values follow from position, Ability being 0, so a name put in the middle shifts the number
    /// of each one after it.
    /// </summary>
    Ability, AccountExpWeight, Achievement, Advertisement, Artifact, AttendanceReward, CharacterAvatar,
    CharacterSkill, CharacterSkillEnhanceWeight, CoinBuff, Constellation, ConstellationSlot,
    ConstellationJewelry, ConstellationJewelryEnhance, ConstellationJewelrySynthetic, Content, Currency,
    Equipment, Fish, FishCollection, FishGradeType, GachaInfo, GachaItem, GachaLevel, ItemGradeColor,
    KrakenBossInfo, KrakenReward, LeagueReward, LicenceGrade, LicenceAbilityGrade, LicenceAbility,
    LicenceAbilityReset, LicenceAbilityResetCorrect, Map, MorayBingo, NewAquarium, NewAquariumMainObject,
    NewAquariumSubObject, NewAquariumRequireExp, NewAquariumEquipmentProb, NormalAbilityUpgrade,
    NormalAbilityUpgradeWeight, ProSkillUpgrade, ProSkillUpgradeWeight, Push, RouletteReward, SeasonPassInfo,
    SeasonPassReward, GoldenFisheryStage, GoldenFisheryWave, FishingContestStage, FishingContestWave,
    MonsterDesc, Shop, Stage, StageRewardWeight,
}
