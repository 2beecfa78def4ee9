/*
 * Turns anonymous objects into the tab-separated lines that a table reads, and runs the delegate
 * that Read returns to finish the filling.
 */
using System.Globalization;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tests;

/// <summary>Fills a table for a test: only the columns that matter are named, the others are 0.</summary>
static class Rows
{
    public static void Fill(IMasterDataManager table, params object[] rows) => table.Read(new Lines(table, rows))();

    sealed class Lines(IMasterDataManager table, object[] rows) : IDataLoader
    {
        public string[] Load(string fileName) => ["header", .. rows.Select((row, i) => string.Join('\t', table.Columns.Select(column => Cell(row, column, i))))];

        /// <summary>
        /// Index is the exception to the 0: left out, it counts from 1. A true becomes 1, and 1.1
        /// is written with a point whatever the machine's culture.
        /// </summary>
        static string Cell(object row, string column, int position) => row.GetType().GetProperty(column)?.GetValue(row) switch
        {
            null => column == "Index" ? (position + 1).ToString(CultureInfo.InvariantCulture) : "0",
            bool flag => flag ? "1" : "0",
            var value => string.Create(CultureInfo.InvariantCulture, $"{value}"),
        };
    }
}
