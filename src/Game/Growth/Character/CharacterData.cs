/*
 * Gives access by ability type to the same upgrade models the view model holds, so levels read
 * here are current.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>How far an angler has come.</summary>
public sealed class CharacterData(
    IReadOnlyDictionary<AbilityType, NormalAbilityUpgradeModel> normal, IReadOnlyDictionary<AbilityType, ProSkillUpgradeModel> professional)
{
    public IReadOnlyDictionary<AbilityType, NormalAbilityUpgradeModel> NormalAbilityDatas => normal;
    public IReadOnlyDictionary<AbilityType, ProSkillUpgradeModel> ProfessionalAbilityDatas => professional;

    /// <summary>
    /// A type without an upgrade throws here, as it does in the other lookups.
    /// </summary>
    public int GetNormalLevel(AbilityType type) => normal[type].Level;

    public int GetProfessionalSkillLevel(AbilityType type) => professional[type].Level;

    /// <summary>
    /// With a maximum of 10 and level 8, 2 more levels fit and 3 don't.
    /// </summary>
    public bool CanNormalUpgradeLevelUp(AbilityType type, int levels) => normal[type].MaxLevel >= normal[type].Level + levels;

    public bool CanProSkillLevelUp(AbilityType type, int levels) => professional[type].MaxLevel >= professional[type].Level + levels;
}
