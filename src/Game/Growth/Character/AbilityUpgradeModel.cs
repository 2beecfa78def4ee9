/*
 * Joins an upgrade's table row with the level reached, and works out its value, limit and names
 * from them. Level is the one part that changes; the rest is read from the row, so a new level
 * shows in IsMaxLevel at once, while GetValue takes whatever level it is asked about.
 */
using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Growth.Character;

/// <summary>A stat that is raised level by level, whatever it is paid with.</summary>
/// <param name="firstLevel">Where everybody starts; it gives nothing yet.</param>
public abstract class AbilityUpgradeModel(UpgradeRow row, int level, int firstLevel) : IGetSprite, IGetName
{
    public UpgradeRow Model => row;
    public Ability AbilityTableData { get; } = TableExtension.GetAbility(row.AbilityType);
    public int Level { get; set; } = level;

    public int Index => row.Index;
    public AbilityType AbilityType => row.AbilityType;
    public AbilityRefType AbilityRefType => row.AbilityRefType;
    public int MaxLevel => row.MaxLevel;
    public AbilityType AbilityTypeForUnlockUpgrade => row.AbilityTypeForUnlockUpgrade;
    public int AbilityAmountForUnlockUpgrade => row.AbilityAmountForUnlockUpgrade;

    /// <summary>
    /// A level above the maximum counts as full too.
    /// </summary>
    public bool IsMaxLevel => Level >= MaxLevel;
    public Icon? GetSprite => Pictures.Find(row.IconIndex);
    public string GetName => NameOf(AbilityTableData);
    public string GetUnlockedAbilityName => NameOf(TableExtension.GetAbility(AbilityTypeForUnlockUpgrade));

    /// <summary>
    /// With firstLevel 1 and 5 per level, level 4 gives 5 * 3 = 15, and level 1 or below gives 0.
    /// The cast comes first so that the product is computed as a BigInteger.
    /// </summary>
    public BigInteger GetValue(int level) => (BigInteger)row.AmountPerLevel * Math.Max(level - firstLevel, 0);

    /// <summary>
    /// A factor above 0 is put into the name's format string; other abilities use their name as it
    /// is.
    /// </summary>
    static string NameOf(Ability ability) => ability.AbilityType.ToTransCriticalXn() is > 0 and var factor
        ? string.Format(LocalizeHelper.FromName(ability.NameIndex), factor)
        : LocalizeHelper.FromName(ability.NameIndex);
}
