using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>Raised with the energy of the sea.</summary>
public sealed class ProSkillUpgradeModel(ProSkillUpgrade row, int level) : AbilityUpgradeModel(row, level, firstLevel: 0);
