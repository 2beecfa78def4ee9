/*
 * Turns a tab-separated table into typed rows, held both as a list in file order and as a
 * dictionary by key. Read gets the lines from the loader, lets the row delegate take the cells of
 * each from left to right, and hands back an action that puts the rows in place and then calls
 * CompletedTableLoad. Until the first such action runs, the table is empty. An unreadable cell or
 * a repeated key aborts the read, while a line of the wrong width is only logged and left out.
 */
using System.Collections;
using System.Reflection;
using Quellor.Engine;

namespace Quellor.Game.MasterData;

/// <summary>A table: its rows in the order of the file, found by key.</summary>
public abstract class BaseManager<TRow>(Func<Cells, TRow> read, string? fileName = null) : IMasterDataManager, IReadOnlyList<TRow>
    where TRow : BaseTable
{
    List<TRow> _rows = [];
    Dictionary<int, TRow> _byIndex = [];
    string[]? _columns;

    public string FileName { get; } = fileName ?? typeof(TRow).Name;

    /// <summary>
    /// Reflection promises no order, so sorting by metadata token restores the order of
    /// declaration, which Fault needs to name the right column. The Instance flag keeps the static
    /// Manager out.
    /// </summary>
    public IReadOnlyList<string> Columns => _columns ??=
    [
        .. typeof(TRow).GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .OrderBy(property => property.MetadataToken)
            .Select(property => property.Name),
    ];

    public int Count => _rows.Count;

    IReadOnlyList<BaseTable> IMasterDataManager.Rows => _rows;

    protected virtual string MissingText => "{0}에 {1}가 존재하지 않는다.";
    protected virtual string WrongCountText => "[File: {0}, Row: {1}] 필드 수량 불일치 {2} != {3}";

    /// <summary>The row at a position of the file; see <see cref="GetItemByIndex"/> for the row of a key.</summary>
    public TRow this[int position] => _rows[position];

    public TRow GetItemByIndex(int index) => _byIndex.GetValueOrDefault(index) ?? throw Missing(index);

    public bool TryGetItemByIndex(int index, [System.Diagnostics.CodeAnalysis.MaybeNullWhen(false)] out TRow row) =>
        _byIndex.TryGetValue(index, out row);

    public List<TRow>.Enumerator GetEnumerator() => _rows.GetEnumerator();

    IEnumerator<TRow> IEnumerable<TRow>.GetEnumerator() => _rows.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => _rows.GetEnumerator();

    public Action Read(IDataLoader loader)
    {
        var lines = loader.Load(FileName);
        var blank = Cells.None;
        // A trial row over no cells gets defaults throughout, and Taken then equals the number of
        // columns. This holds only if a row type takes the same number of cells every time.
        read(blank);
        var width = blank.Taken;
        var rows = new List<TRow>(lines.Length);
        var byIndex = new Dictionary<int, TRow>(lines.Length);
        for (var line = 1; line < lines.Length; line++)
        {
            var cells = lines[line].Split('\t');
            if (cells.Length != width)
            {
                Log.Sink(LogLevel.Warning, string.Format(WrongCountText, typeof(TRow).Name, line, cells.Length, width));
                continue;
            }
            var row = Row(cells, line);
            if (!byIndex.TryAdd(row.Index, row)) throw Fault(line, 0, $"the key {row.Index} is there twice");
            rows.Add(row);
        }
        // Both collections change together and only after the whole file has parsed, so a throw
        // above leaves the old rows in use.
        return () =>
        {
            (_rows, _byIndex) = (rows, byIndex);
            CompletedTableLoad();
        };
    }

    BaseTable IMasterDataManager.ReadRow(string[] cells, int line) => Row(cells, line);

    /// <summary>Called whenever new rows are in place.</summary>
    protected virtual void CompletedTableLoad()
    {
    }

    protected KeyNotFoundException Missing(object key) => new(string.Format(MissingText, GetType().Name, key));

    TRow Row(string[] texts, int line)
    {
        var cells = new Cells(texts);
        try
        {
            return read(cells);
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            // Taken has already moved past the failing cell: if the third cell fails, Taken is 3
            // and column 2 names it.
            throw Fault(line, cells.Taken - 1, $"\"{cells.Last}\" can't be read: {error.Message}", error);
        }
    }

    // Lines count from 0 in the file's array and from 1 in an editor.
    TableFormatException Fault(int line, int column, string problem, Exception? cause = null) =>
        new(FileName + ".tsv", line + 1, Columns[column], problem, cause);
}
