/*
 * Feeds tab-separated lines to the master data tables and checks the rows or the errors that come
 * out. Loaded puts the lines behind a header through the in-memory loader Lines, and both calls of
 * the load run inside it, so a failure in either reaches the test. The lines are written out cell
 * by cell, which ties each test to the number and order of columns its table expects. The last two
 * tests need no lines: they ask empty tables for missing rows and map global indexes to tables.
 */
using System.Numerics;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tests.MasterData;

public class TableLoadingTests
{
    /// <summary>
    /// Twelve cells, the exact number a currency row needs. Tests make variants with Replace on
    /// "2\t5001", which occurs only at the start, so no later cell changes by accident.
    /// </summary>
    const string Gold = "2\t5001\tGold\ticon\tNAME_GOLD\tDESC_GOLD\tTIP\tCurrency\t2\tNone\t0\tNone";

    /// <summary>A folder of one file, whatever is asked for.</summary>
    sealed class Lines(params string[] lines) : IDataLoader
    {
        public string[] Load(string fileName) => ["header", .. lines];
    }

    static T Loaded<T>(T table, params string[] lines) where T : IMasterDataManager
    {
        table.Read(new Lines(lines))();
        return table;
    }

    [Fact]
    public void Cells_go_to_the_columns_of_their_place()
    {
        // All 25 cells are given, since a line with fewer would be dropped and Single would throw.
        // The second amount is larger than a 64-bit integer can hold, so it comes through whole
        // only as a BigInteger.
        var shop = Loaded(new ShopManager(), string.Join('\t',
            "7", "Google", "10701", "icon", "NAME_X", "DESC_X", "Currency", "HardChapter", "3", "0", "1", "id_7", "2500", "1", "Weekly",
            "1", "2027-01-31 18:00:00", "Gold", "990", "SeasonPass10", "log", "1.5", "12", "5000|5001", "3|123456789012345678901")).Single();

        Assert.Equal((7, StoreType.Google, 10701), (shop.Index, shop.StoreType, shop.GlobalIndex));
        Assert.Equal((ShopType.HardChapter, RefreshDurationType.Weekly), (shop.ShopType, shop.ProductRefreshDurationType));
        Assert.Equal(new DateTime(2027, 1, 31, 18, 0, 0, DateTimeKind.Utc), shop.LimitPurchaseDate);
        // Equality of DateTime compares ticks and ignores the kind, so the line above would pass
        // for a local time as well.
        Assert.Equal(DateTimeKind.Utc, shop.LimitPurchaseDate!.Value.Kind);
        Assert.Equal((GameSystem.SeasonPass10, 1.5, 12), (shop.UnlockGameSystem, shop.LogPrice, shop.LogProductId));
        Assert.Equal([5000, 5001], shop.ProductIndexes);
        Assert.Equal([3, BigInteger.Parse("123456789012345678901")], shop.ProductAmounts);
    }

    [Fact]
    public void Lines_with_too_few_or_too_many_cells_are_left_out()
    {
        // Besides the good row there is a line of two cells, one of thirteen because of the extra
        // tab, and an empty one. They vanish without an exception.
        var table = Loaded(new CurrencyManager(), Gold, "3\t5002", Gold.Replace("2\t5001", "4\t5003") + "\t", "");

        Assert.Equal([2], table.Select(row => row.Index));
    }

    /// <summary>
    /// The cells fail as no number, as too large for an int, and as empty. The test adds a third
    /// cell to each start, without which the line would be left out for its length and nothing
    /// would throw.
    /// </summary>
    [Theory]
    [InlineData("1\tx", 2, "RewardGlobalIndex")]
    [InlineData("1\t99999999999", 2, "RewardGlobalIndex")]
    [InlineData("\t5", 2, "Index")]
    public void A_broken_cell_is_named_by_file_line_and_column(string start, int line, string column)
    {
        var error = Assert.Throws<TableFormatException>(() => Loaded(new AttendanceRewardManager(), start + "\t1"));

        Assert.Equal(("AttendanceReward.tsv", line, column), (error.File, error.Line, error.Column));
    }

    [Theory]
    [InlineData("gold")]
    [InlineData("")]
    public void Names_of_members_are_exact(string currency)
    {
        var error = Assert.Throws<TableFormatException>(
            () => Loaded(new CurrencyManager(), Gold, Gold.Replace("2\t5001\tGold", $"3\t5002\t{currency}")));

        Assert.Equal((3, "CurrencyType"), (error.Line, error.Column));
    }

    [Fact]
    public void A_key_can_be_there_only_once()
    {
        // The error points at the second of the two lines with key 1, not at the first.
        var error = Assert.Throws<TableFormatException>(() => Loaded(new AttendanceRewardManager(), "1\t5000\t1", "1\t5001\t1"));

        Assert.Equal((3, "Index"), (error.Line, error.Column));
    }

    [Fact]
    public void Lists_and_ranges()
    {
        // The tab at the end makes an empty sixth cell, which reads as an empty list. Without it
        // the line would be one cell short and left out.
        var levels = Loaded(new GachaLevelManager(), "1\t1\tRod\t10\t-1\t", "2\t2\tRod\t10\t-1\t0|1|2");
        Assert.Equal([[], [0, 1, 2]], levels.Select(row => row.AdditionalGachaCount));
        // An empty cell is an empty list, but an empty element after a separator is an error.
        Assert.Throws<TableFormatException>(() => Loaded(new GachaLevelManager(), "1\t1\tRod\t10\t-1\t3|"));

        // Both ends belong to a range: wave 5 still finds row 1, wave 6 finds row 2, and wave 10
        // lies past 6|9 and gives null. A range of one number is refused.
        var waves = Loaded(new FishingContestWaveManager(), "1\t1\t1|5\t1\t1\t1", "2\t1\t6|9\t2\t2\t1");
        Assert.Equal([1, 1, 2], new[] { 1, 5, 6 }.Select(wave => waves.GetItemByStageWithWave(1, wave)!.Index));
        Assert.Null(waves.GetItemByStageWithWave(1, 10));
        Assert.Throws<TableFormatException>(() => Loaded(new FishingContestWaveManager(), "1\t1\t5\t1\t1\t1"));
    }

    [Fact]
    public void A_failed_load_changes_nothing_and_can_be_tried_again()
    {
        var table = Loaded(new AttendanceRewardManager(), "1\t5000\t1");

        // The first line is valid and would set the amount to 2. It must not show, because the
        // second line fails.
        Assert.Throws<TableFormatException>(() => Loaded(table, "1\t5000\t2", "x\t5000\t2"));
        Assert.Equal(1, table.GetItemByIndex(1).RewardAmount);

        // Key 1 is in the table already, yet it is no duplicate: keys are compared within one
        // load, and a successful load replaces the old rows.
        Loaded(table, "1\t5000\t2", "2\t5000\t2");
        Assert.Equal([2, 2], table.Select(row => row.RewardAmount));
    }

    [Fact]
    public void A_missing_row_is_named_by_table_and_key()
    {
        Assert.Equal("CoinBuffManager中不存在 99", Missing(() => new CoinBuffManager().GetItemByIndex(99)));
        Assert.Equal("AchievementManager에 99가 존재하지 않는다.", Missing(() => new AchievementManager().GetItemByIndex(99)));
        Assert.Equal("ShopManager中不存在索引为a的内容", Missing(() => new ShopManager().GetItemByProductId("a")));

        static string Missing(Func<object> ask) => Assert.Throws<KeyNotFoundException>(ask).Message;
    }

    /// <summary>
    /// The cases sit on the edges of the thousands: 3999 is still Equipment, 4000 is Artifact.
    /// Numbers that match no table, negative ones among them, give Content instead of an exception.
    /// </summary>
    [Theory]
    [InlineData(999, TableName.Content)]
    [InlineData(1000, TableName.Equipment)]
    [InlineData(3999, TableName.Equipment)]
    [InlineData(4000, TableName.Artifact)]
    [InlineData(5001, TableName.Currency)]
    [InlineData(9999, TableName.CharacterAvatar)]
    [InlineData(10000, TableName.Content)]
    [InlineData(20999, TableName.Content)]
    [InlineData(21999, TableName.ConstellationJewelry)]
    [InlineData(22000, TableName.Content)]
    [InlineData(-1500, TableName.Content)]
    public void The_thousands_of_a_global_index_tell_the_table(int globalIndex, TableName table) =>
        Assert.Equal(table, TableExtension.GetTableNameByGlobalIndex(globalIndex));
}
