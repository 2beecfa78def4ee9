/*
 * Reads one table file into rows and remembers the line of each, so that later rules can say where
 * a fault lies. Read collects faults and goes on, so one run shows as many as possible; the rows
 * that could be read are kept in file order, which the counting rules rely on.
 */
namespace ContentTool.Checks;

/// <summary>A table as it stands in its file: each row with its line.</summary>
sealed class Sheet
{
    /// <summary>
    /// Keys are compared by reference, so two rows with equal values still keep a line each.
    /// Looking up a row that this sheet didn't read throws.
    /// </summary>
    readonly Dictionary<BaseTable, int> _lines = new(ReferenceEqualityComparer.Instance);

    public required IMasterDataManager Table { get; init; }
    public List<BaseTable> Rows { get; } = [];

    public string Place(BaseTable row, string column) => Place(Table, _lines[row], column);

    public static Sheet Read(string folder, IMasterDataManager table, List<string> faults)
    {
        var sheet = new Sheet { Table = table };
        var file = Path.Combine(folder, "tables", table.FileName + ".tsv");
        if (!File.Exists(file))
        {
            faults.Add($"{table.FileName}.tsv is missing");
            return sheet;
        }

        // Splitting at "\n" alone keeps a "\r" in the last cell and turns a final line break into
        // one more, empty line.
        var lines = File.ReadAllText(file).Split('\n');
        if (lines[0] != string.Join('\t', table.Columns)) faults.Add($"{Place(table, 1, table.Columns[0])}: the header must read {string.Join(", ", table.Columns)}");

        var keys = new HashSet<int>();
        for (var i = 1; i < lines.Length; i++)
        {
            var cells = lines[i].Split('\t');
            if (cells.Length != table.Columns.Count)
            {
                // Names the first column without a cell: with 3 cells for 5 columns that is the
                // fourth. With too many cells it is the last column.
                faults.Add($"{Place(table, i + 1, table.Columns[Math.Min(cells.Length, table.Columns.Count - 1)])}: {cells.Length} cells instead of {table.Columns.Count}");
                continue;
            }
            try
            {
                var row = table.ReadRow(cells, i);
                sheet.Rows.Add(row);
                sheet._lines[row] = i + 1;
                // A row with a repeated key stays in the sheet; the fault alone marks it.
                if (!keys.Add(row.Index)) faults.Add($"{Place(table, i + 1, "Index")}: {row.Index} is there twice");
                // The game forgives "true", "05" or a stray blank, and then often means something else by them.
                foreach (var (column, cell, meant) in table.Columns.Zip(cells, TableText.Cells(table, row)))
                    if (cell != meant) faults.Add($"{Place(table, i + 1, column)}: \"{cell}\" is read as \"{meant}\"");
            }
            catch (TableFormatException fault)
            {
                faults.Add(fault.Message);
            }
        }
        return sheet;
    }

    static string Place(IMasterDataManager table, int line, string column) => $"{table.FileName}.tsv, line {line}, column {column}";
}
