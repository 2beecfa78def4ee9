using Quellor.Art.Icons;

namespace ContentTool.Tables;

/// <summary>Abilities raised level by level, with gold and with sea energy.</summary>
static class Upgrades
{
    public static void Write(ContentBook book)
    {
        for (var i = 0; i < Balance.GoldUpgrades.Length; i++)
        {
            var upgrade = Balance.GoldUpgrades[i];
            book.Add(new NormalAbilityUpgrade(Cells.None)
            {
                Index = i + 1, AbilityType = upgrade.Type, AbilityRefType = KindOf(book, upgrade.Type), BasePrice = upgrade.BasePrice, AmountPerLevel = upgrade.PerLevel, MaxLevel = upgrade.MaxLevel,
                NameIndex = NameOf(upgrade.Type), IconIndex = IconOf(upgrade.Type), AbilityTypeForUnlockUpgrade = upgrade.After.Type, AbilityAmountForUnlockUpgrade = upgrade.After.Amount,
            });
            foreach (var (from, to, growth) in Bands(upgrade, first: 1))
                book.Add(new NormalAbilityUpgradeWeight(Cells.None) { Index = book.Next<NormalAbilityUpgradeWeight>(), GroupIndex = i + 1, MinLevel = from, MaxLevel = to, Weight = growth });
        }
        for (var i = 0; i < Balance.SeaUpgrades.Length; i++)
        {
            var upgrade = Balance.SeaUpgrades[i];
            book.Add(new ProSkillUpgrade(Cells.None)
            {
                Index = i + 1, AbilityType = upgrade.Type, AbilityRefType = KindOf(book, upgrade.Type), BasePrice = upgrade.BasePrice, AmountPerLevel = upgrade.PerLevel, MaxLevel = upgrade.MaxLevel,
                NameIndex = NameOf(upgrade.Type), IconIndex = IconOf(upgrade.Type), AbilityTypeForUnlockUpgrade = upgrade.After.Type, AbilityAmountForUnlockUpgrade = upgrade.After.Amount,
            });
            foreach (var (from, to, growth) in Bands(upgrade, first: 0))
                book.Add(new ProSkillUpgradeWeight(Cells.None) { Index = book.Next<ProSkillUpgradeWeight>(), GroupIndex = i + 1, MinLevel = from, MaxLevel = to, Weight = growth });
        }
    }

    /// <summary>Gold upgrades start at level 1, those for sea energy at 0.</summary>
    static IEnumerable<(int From, int To, double Growth)> Bands(Balance.Upgrade upgrade, int first)
    {
        foreach (var band in upgrade.Prices)
        {
            yield return (first, band.To, band.Growth);
            first = band.To + 1;
        }
    }

    static AbilityRefType KindOf(ContentBook book, AbilityType type) => book.Rows<Ability>().Single(a => a.AbilityType == type).AbilityRefTypeForPlayer;
    static string NameOf(AbilityType type) => $"NAME_ABILITY_{(int)type:0000}";
    static string IconOf(AbilityType type) => AbilityIcons.All[(int)type - 1].Name;
}
