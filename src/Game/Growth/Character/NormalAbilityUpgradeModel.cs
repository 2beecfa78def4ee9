using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Character;

/// <summary>Raised with gold. Level 1 is where everybody starts and gives nothing yet.</summary>
public sealed class NormalAbilityUpgradeModel(NormalAbilityUpgrade row, int level) : AbilityUpgradeModel(row.AbilityType, level)
{
    public NormalAbilityUpgrade Model => row;

    public override int Index => row.Index;
    public override AbilityRefType AbilityRefType => row.AbilityRefType;
    public override int MaxLevel => row.MaxLevel;
    public override string IconIndex => row.IconIndex;
    public override AbilityType AbilityTypeForUnlockUpgrade => row.AbilityTypeForUnlockUpgrade;
    public override int AbilityAmountForUnlockUpgrade => row.AbilityAmountForUnlockUpgrade;

    public override BigInteger GetValue(int level) => (BigInteger)row.AmountPerLevel * Math.Max(level - 1, 0);
}
