using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>Raised with gold.</summary>
public sealed class NormalAbilityUpgradeModel(NormalAbilityUpgrade row, int level) : AbilityUpgradeModel(row, level, firstLevel: 1);
