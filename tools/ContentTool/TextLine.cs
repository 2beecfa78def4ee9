/*
 * Joins rows into tab-separated text under a header line, with no newline after the last row.
 */
namespace ContentTool;

readonly record struct TextLine(string Term, string English, string Chinese)
{
    public const string Header = "term\ten\tzh";

    public static string Write(IEnumerable<TextLine> lines) =>
        string.Join('\n', lines.Select(l => $"{l.Term}\t{l.English}\t{l.Chinese}").Prepend(Header));
}
