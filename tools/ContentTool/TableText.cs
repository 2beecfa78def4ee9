/*
 * Turns rows into tab-separated text, one line per row below a header. The validator uses the same
 * cells to see whether a file is written just as the tool would write it.
 */
using System.Collections;
using System.Globalization;

namespace ContentTool;

/// <summary>How rows are written to a file.</summary>
static class TableText
{
    public static string Write(IMasterDataManager table, IEnumerable<BaseTable> rows) =>
        string.Join('\n', rows.Select(row => string.Join('\t', Cells(table, row))).Prepend(string.Join('\t', table.Columns)));

    /// <summary>
    /// Columns are looked up as properties by name, so each column name must match a public
    /// property of the row.
    /// </summary>
    public static IEnumerable<string> Cells(IMasterDataManager table, BaseTable row) =>
        table.Columns.Select(column => Cell(row.GetType().GetProperty(column)!.GetValue(row)));

    /// <summary>
    /// The order of the arms matters: a string is also IEnumerable and would otherwise come out as
    /// "a|b|c", and a DateTime is also IFormattable. Lists run through Cell again, item by item,
    /// and an empty one gives an empty cell.
    /// </summary>
    static string Cell(object? value) => value switch
    {
        null => "none",
        string text => text,
        bool flag => flag ? "1" : "0",
        DateTime time => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        Quellor.Game.Foundation.Range range => $"{range.min}|{range.max}",
        IEnumerable list => string.Join('|', list.Cast<object>().Select(Cell)),
        Enum member => member.ToString(),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => throw new NotSupportedException($"A cell can't hold {value.GetType()}."),
    };
}
