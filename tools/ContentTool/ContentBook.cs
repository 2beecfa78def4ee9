using ContentTool.Tables;

namespace ContentTool;

/// <summary>Everything that the definitions say: the rows of each table, and the texts of each topic.</summary>
sealed class ContentBook
{
    readonly ILookup<Type, IMasterDataManager> _tables = TsvTableData.Tables.ToLookup(RowType);
    readonly Dictionary<Type, List<BaseTable>> _rows = TsvTableData.Tables.ToDictionary(RowType, _ => new List<BaseTable>());
    readonly SortedDictionary<string, List<TextLine>> _texts = new(StringComparer.Ordinal);
    string _topic = "";

    public static ContentBook Write()
    {
        var book = new ContentBook();
        foreach (var (topic, write) in Contents.All)
        {
            book._topic = topic;
            write(book);
        }
        return book;
    }

    public void Add<T>(params IEnumerable<T> rows) where T : BaseTable => _rows[typeof(T)].AddRange(rows);

    public IEnumerable<T> Rows<T>() where T : BaseTable => _rows[typeof(T)].Cast<T>();

    /// <summary>The key for the next row of a table whose keys simply count.</summary>
    public int Next<T>() where T : BaseTable => _rows[typeof(T)].Count + 1;

    /// <summary>Keeps the text in both languages and hands back its term, so that a row can name it in place.</summary>
    public string Text(string term, string english, string chinese)
    {
        if (!_texts.TryGetValue(_topic, out var lines)) _texts[_topic] = lines = [];
        lines.Add(new TextLine(term, english, chinese));
        return term;
    }

    /// <summary>Path below the content folder and text of each file.</summary>
    public IEnumerable<(string Path, string Text)> Files()
    {
        foreach (var (row, rows) in _rows)
        {
            var table = _tables[row].Single();
            yield return ($"tables/{table.FileName}.tsv", TableText.Write(table, rows));
        }
        foreach (var (topic, lines) in _texts) yield return ($"texts/tables-{topic}.tsv", TextLine.Write(lines));
    }

    static Type RowType(IMasterDataManager table) => table.GetType().BaseType!.GetGenericArguments()[0];
}
