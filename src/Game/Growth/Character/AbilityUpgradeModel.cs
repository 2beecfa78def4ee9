using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat that is raised level by level, whatever it is paid with.</summary>
public abstract class AbilityUpgradeModel(AbilityType abilityType, int level)
{
    public Ability AbilityTableData { get; } = TableExtension.GetAbility(abilityType);
    public AbilityType AbilityType => abilityType;
    public int Level { get; set; } = level;

    public abstract int Index { get; }
    public abstract AbilityRefType AbilityRefType { get; }
    public abstract int MaxLevel { get; }
    public abstract string IconIndex { get; }
    public abstract AbilityType AbilityTypeForUnlockUpgrade { get; }
    public abstract int AbilityAmountForUnlockUpgrade { get; }

    public bool IsMaxLevel => Level >= MaxLevel;
    public Icon? GetSprite => Pictures.Find(IconIndex);
    public string GetName => NameOf(AbilityTableData);
    public string GetUnlockedAbilityName => NameOf(TableExtension.GetAbility(AbilityTypeForUnlockUpgrade));

    public abstract BigInteger GetValue(int level);

    static string NameOf(Ability ability) => ability.AbilityType.ToTransCriticalXn() is > 0 and var factor
        ? string.Format(LocalizeHelper.FromName(ability.NameIndex), factor)
        : LocalizeHelper.FromName(ability.NameIndex);
}
