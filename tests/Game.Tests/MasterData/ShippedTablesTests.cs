/*
 * Loads the shipped tables and checks that they are filled and agree with the lookups built on
 * them. The constructor listens for log entries from warnings upwards before it loads, since
 * complaints made during the load would otherwise be missed. The tables are static and are read
 * through the Manager of each row type.
 */
using Quellor.Engine;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Simulation;

namespace Quellor.Game.Tests.MasterData;

/// <summary>The files as they are shipped, read the way the game reads them.</summary>
public sealed class ShippedTablesTests : IDisposable
{
    readonly Complaints _hearing;
    readonly List<string> _complaints = [];

    public ShippedTablesTests()
    {
        _hearing = new Complaints(_complaints.Add, LogLevel.Warning);
        TsvTableData.Load();
    }

    [Fact]
    public void All_tables_load_without_a_complaint()
    {
        Assert.Empty(_complaints);
        Assert.True(TsvTableData.IsLoaded);
        // The exact count makes a table that is lost or added show up here, so it changes together
        // with the set of tables.
        Assert.Equal(61, TsvTableData.Tables.Count);
        // Nothing in the game reads the shells.
        Assert.All(TsvTableData.Tables.Where(table => table != PearConch.Manager), table => Assert.True(table.Rows.Count > 0, table.FileName));
    }

    [Fact]
    public void Every_item_is_found_by_its_global_index()
    {
        // Gathers the indexes of six tables, so that a row the common lookup can't find fails the
        // test, whichever table it is in.
        int[] items =
        [
            .. Equipment.Manager.Select(row => row.GlobalIndex), .. Artifact.Manager.Select(row => row.GlobalIndex),
            .. Currency.Manager.Select(row => row.GlobalIndex), .. Fish.Manager.Select(row => row.GlobalIndex),
            .. CharacterSkill.Manager.Select(row => row.GlobalIndex), .. ConstellationJewelry.Manager.Select(row => row.GlobalIndex),
        ];

        Assert.All(items, item => Assert.NotNull(TableExtension.GetBaseTableByGlobalIndex(item)));
        // Finding some row isn't enough: 5001 must come back as a Currency, or the cast throws.
        Assert.Equal(CurrencyType.Gold, ((Currency)TableExtension.GetBaseTableByGlobalIndex(5001)!).CurrencyType);
    }

    [Fact]
    public void Names_have_texts_in_both_languages()
    {
        var fish = Fish.Manager[0].NameIndex;

        Assert.Equal(["en", "zh"], LocalizeHelper.Texts.Languages);
        // A text equal to its own index would be no name, and equal texts below would mean that
        // one language stands in for the other.
        Assert.NotEqual(fish, LocalizeHelper.Texts.Find(fish, "en"));
        Assert.NotEqual(LocalizeHelper.Texts.Find(fish, "en"), LocalizeHelper.Texts.Find(fish, "zh"));
    }

    [Fact]
    public void A_licence_slot_gets_an_ability_with_a_value()
    {
        var (grade, ability, value) = LicenceAbility.Manager.GenerateRandomAbility(isDefaultGrade: true);

        Assert.Equal(LicenceAbilityGradeType.D, grade);
        // The ability and its value are drawn by chance, so the value is held against the range of
        // its own row. Single also fails when an ability has two rows for the same grade.
        var range = LicenceAbility.Manager.Single(row => row.Ability == ability && row.Grade == grade);
        Assert.InRange(value, range.MinValue, range.MaxValue);
    }

    [Fact]
    public void Stages_beyond_the_reward_table_keep_its_last_band()
    {
        var last = StageRewardWeight.Manager[^1];

        // The upper bound belongs to its band, and levels above it, up to the largest int, get the
        // same last row instead of null or an error.
        Assert.Same(last, TableExtension.GetRewardWeight(last.MaxLevel));
        Assert.Same(last, TableExtension.GetRewardWeight(int.MaxValue));
        Assert.Same(StageRewardWeight.Manager[0], TableExtension.GetRewardWeight(1));
    }

    public void Dispose() => _hearing.Dispose();
}
