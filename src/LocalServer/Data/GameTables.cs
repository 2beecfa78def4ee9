/*
 * Turns three tab-separated tables of the content folder into typed lookups, each read on the
 * first use of its property and then kept, so later changes to the files go unseen. The three
 * loaders share Read, which splits a file into rows whose cells are found by column name; each
 * loader then filters, converts and indexes them. A missing file or column or an unparsable number
 * surfaces as an exception from the property, not from the constructor.
 */
using System.Globalization;
using Quellor.LocalServer.Market;

namespace Quellor.LocalServer.Data;

/// <param name="Kind">0 common, 1 rare, 2 the great ones.</param>
readonly record struct FishRow(int GlobalIndex, int Sea, int Kind, double Weight);

/// <param name="To">0: everybody after.</param>
readonly record struct PrizeRow(int Board, int From, int To, int GlobalIndex, double Amount);

/// <summary>What the server has to know of the game's tables.</summary>
sealed class GameTables(string contentFolder)
{
    /// <summary>
    /// Lazy also keeps a failure: if the first read throws, each later access throws the same
    /// exception without trying the file again.
    /// </summary>
    readonly Lazy<ILookup<int, FishRow>> _fish = new(() => ReadFish(contentFolder));
    readonly Lazy<ILookup<int, PrizeRow>> _prizes = new(() => ReadPrizes(contentFolder));

    readonly Lazy<Dictionary<string, ProductRow>> _products = new(() => ReadProducts(contentFolder));

    const int Seas = 1000; // beyond are the waters of events

    public ILookup<int, FishRow> FishBySea => _fish.Value;

    /// <summary>In the order of the ranks. Every board has prizes.</summary>
    public ILookup<int, PrizeRow> PrizesByBoard => _prizes.Value;

    /// <summary>All that is sold for money.</summary>
    public IReadOnlyDictionary<string, ProductRow> Products => _products.Value;

    /// <summary>
    /// A ProductId that passes the filter twice makes ToDictionary throw, and then no product is
    /// available at all.
    /// </summary>
    static Dictionary<string, ProductRow> ReadProducts(string folder) => Read(folder, "Shop")
        .Where(row => row["PurchaseType"] == "InAppPurchase" && row["StoreType"] != "None" && row["ProductId"].Length > 0)
        .ToDictionary(row => row["ProductId"], row => new ProductRow(
            row["ProductId"], row["NameIndex"], row.Int("Price"), IsForGood: row.Int("ProductType") == 1,
            row.Int("LimitPurchaseCount"), Enum.Parse<LimitPeriod>(row["ProductRefreshDurationType"]),
            [.. row["ProductIndexes"].Split('|').Select(Int).Where(item => item is >= GameItem.FirstOutfit and < GameItem.FirstOutfit + GameItem.Outfits)]));

    /// <summary>
    /// A FishType other than the two named counts as kind 2, so a new or misspelt type lands among
    /// the great ones.
    /// </summary>
    static ILookup<int, FishRow> ReadFish(string folder) => Read(folder, "Fish")
        .Select(row => new FishRow(row.Int("GlobalIndex"), row.Int("AppearanceMap"), row["FishType"] switch { "Common" => 0, "UniqueNormal" => 1, _ => 2 }, row.Number("DefaultWeight")))
        .Where(fish => fish.Sea < Seas).ToLookup(fish => fish.Sea);

    static ILookup<int, PrizeRow> ReadPrizes(string folder) => Read(folder, "LeagueReward").Select(row =>
    {
        // "4|10" gives From 4 and To 10; a lone "1" gives 1 for both, since first and last are
        // then the same cell.
        var ranks = row["Rank"].Split('|');
        return new PrizeRow(row.Int("LeaderboardType"), Int(ranks[0]), Int(ranks[^1]), row.Int("RewardGlobalIndex"), row.Number("RewardAmount"));
    }).ToLookup(prize => prize.Board);

    static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);

    static IEnumerable<Row> Read(string folder, string table)
    {
        var lines = File.ReadAllLines(Path.Combine(folder, "tables", table + ".tsv"));
        var columns = lines[0].Split('\t').Select((name, i) => (name, i)).ToDictionary(column => column.name, column => column.i);
        // Rows are split only while the caller enumerates them, which the loaders do once, in file
        // order.
        return lines.Skip(1).Where(line => line.Length > 0).Select(line => new Row(columns, line.Split('\t')));
    }

    readonly record struct Row(Dictionary<string, int> Columns, string[] Cells)
    {
        public string this[string column] => Cells[Columns[column]];

        public int Int(string column) => GameTables.Int(this[column]);

        public double Number(string column) => double.Parse(this[column], CultureInfo.InvariantCulture);
    }
}
