/*
 * Searches the tables by type, grade, level or global index, scanning the rows of a manager on
 * each call. A missing row shows in the operator used: First throws, FirstOrDefault gives null,
 * and Where gives an empty sequence that is filtered only when enumerated. Only GetRewardWeight
 * works on its argument before it searches.
 */
namespace Quellor.Game.MasterData;

/// <summary>
/// Rows found by something else than their key. The first match in file order counts. Where every player has such a row, its
/// absence is an error; elsewhere the answer is nothing.
/// </summary>
public static partial class TableExtension
{
    public static Ability GetAbility(AbilityType abilityType) => Ability.Manager.GetItemByType(abilityType);

    public static Currency GetCurrencyByCurrencyType(CurrencyType currencyType) =>
        Currency.Manager.First(row => row.CurrencyType == currencyType);

    public static Content? GetItemByContentType(this ContentManager manager, ContentType contentType) =>
        manager.FirstOrDefault(row => row.ContentType == contentType);

    public static CharacterSkill GetItemByType(this CharacterSkillManager manager, SkillType skillType) => manager.First(row => row.SkillType == skillType);

    public static ConstellationJewelry GetItemByGroupAndGrade(this ConstellationJewelryManager manager, int groupIndex, int grade) =>
        manager.First(row => row.GroupIndex == groupIndex && row.Grade == grade);

    public static int GetShopGlobalIndex(this SeasonPassInfo item) => item.ShopGlobalIndex;

    /// <summary>
    /// Needed where several users share a SkillType: GetItemByType would give the first of their
    /// rows, whoever the user is.
    /// </summary>
    public static CharacterSkill GetItemByTypeWithUser(this CharacterSkillManager manager, SkillType skillType, UnitType user) =>
        manager.First(row => row.SkillType == skillType && row.User == user);

    /// <summary>
    /// Null for an unknown index, where GetBaseTableByGlobalIndex would throw.
    /// </summary>
    public static CharacterSkill? GetItemByGlobalIndex(this CharacterSkillManager manager, int globalIndex) =>
        manager.FirstOrDefault(row => row.GlobalIndex == globalIndex);

    /// <summary>
    /// GetBaseTableByGlobalIndex can't answer this, as it gives null even for an avatar that
    /// exists.
    /// </summary>
    public static bool ContainsByGlobalIndex(this CharacterAvatarManager manager, int globalIndex) =>
        manager.Any(row => row.GlobalIndex == globalIndex);

    public static IEnumerable<Map> GetNormalMaps(this MapManager manager) => manager.Where(row => row.GameMode == GameMode.Normal);

    public static IEnumerable<Map> GetHardMaps(this MapManager manager) => manager.Where(row => row.GameMode == GameMode.Hard);

    /// <summary>The band of a stage. Beyond the table its last band goes on.</summary>
    public static StageRewardWeight? GetRewardWeight(int stage)
    {
        // With bands ending at 100, 200 and 300, stage 150 stays 150 and finds the band up to 200,
        // while stage 500 becomes 300 and finds the last. An empty table throws here.
        var known = Math.Min(stage, StageRewardWeight.Manager.Max(row => row.MaxLevel));
        // Takes the first band that reaches the stage, so the rows must stand in rising order of
        // MaxLevel.
        return StageRewardWeight.Manager.FirstOrDefault(row => row.MaxLevel >= known);
    }

    /// <summary>What can be bought here.</summary>
    public static IEnumerable<Shop> GetItems(this ShopManager manager) => manager.Where(row => row.StoreType == StoreType.Google);

    public static IEnumerable<GachaItem> GetGachaRowsByLevelAndGroupId(int level, int groupIndex) =>
        GachaItem.Manager.Where(row => row.Level == level && row.GroupIndex == groupIndex);

    public static ConstellationJewelrySynthetic GetItemByGrade(this ConstellationJewelrySyntheticManager manager, int grade) =>
        manager.First(row => row.Grade == grade);

    /// <summary>
    /// The level must match exactly: one past the end of the table throws instead of using the last
    /// row.
    /// </summary>
    public static ConstellationJewelryEnhance GetItemByLevel(this ConstellationJewelryEnhanceManager manager, int level) =>
        manager.First(row => row.Level == level);
}
