/*
 * Gathers the terms of the text files and then looks for terms that lack a text. Read must run
 * first, since the set that it returns is what the other two methods search: one goes through the
 * cells of the tables, the other through string literals in the source code. All three only add to
 * the list of faults.
 */
using System.Text.RegularExpressions;

namespace ContentTool.Checks;

/// <summary>Texts in all languages, and every term that a table or the code names.</summary>
static partial class TextCheck
{
    public static HashSet<string> Read(string folder, List<string> faults)
    {
        var seen = new Dictionary<string, string>();
        // A fixed order keeps the report the same on each machine, and decides which of two equal
        // terms counts as the first.
        foreach (var file in Directory.GetFiles(folder, "*.tsv").Order(StringComparer.Ordinal))
        {
            var name = Path.GetFileName(file);
            var lines = File.ReadAllLines(file);
            if (lines.FirstOrDefault() != TextLine.Header) faults.Add($"{name}, line 1, column term: the header must read term, en, zh");
            for (var i = 1; i < lines.Length; i++)
            {
                var place = $"{name}, line {i + 1}";
                if (lines[i].Split('\t') is not [var term, var english, var chinese])
                {
                    faults.Add($"{place}, column term: must hold a term and its texts in two languages");
                    continue;
                }
                if (english == "") faults.Add($"{place}, column en: {term} has no text");
                if (chinese == "") faults.Add($"{place}, column zh: {term} has no text");
                // Sets are compared, so order and repetition are free: "{0} of {1}" matches a text
                // that uses {1} before {0}, but not one that lacks {1}.
                if (!Holes(english).SetEquals(Holes(chinese))) faults.Add($"{place}, column zh: {term} fills in other places than its English text");
                // The first place of a term is kept, and each later one is reported with a pointer
                // to it.
                if (!seen.TryAdd(term, place)) faults.Add($"{place}, column term: {term} is already in {seen[term]}");
            }
        }
        return [.. seen.Keys];
    }

    public static void EveryTermHasItsText(IEnumerable<Sheet> sheets, HashSet<string> texts, List<string> faults)
    {
        // A cell may hold a list, so it is cut at "|" and each part is judged alone; parts without
        // one of the two prefixes are passed over.
        foreach (var sheet in sheets)
            foreach (var row in sheet.Rows)
                foreach (var (column, cell) in sheet.Table.Columns.Zip(TableText.Cells(sheet.Table, row)))
                    foreach (var term in cell.Split('|').Where(t => t.StartsWith("NAME_") || t.StartsWith("DESC_")))
                        if (!texts.Contains(term)) faults.Add($"{sheet.Place(row, column)}: {term} has no text");
    }

    /// <summary>Only whole terms: what ends in "_" is put together while the game runs.</summary>
    [GeneratedRegex("\"((?:NAME|DESC)_\\w*[A-Za-z0-9])\"")]
    private static partial Regex TermInCode { get; }

    public static void EveryTermInCodeHasItsText(string source, HashSet<string> texts, List<string> faults)
    {
        // Without a source folder there is nothing to search, and that is no fault.
        if (!Directory.Exists(source)) return;
        foreach (var file in Directory.GetFiles(source, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var lines = File.ReadAllLines(file);
            for (var i = 0; i < lines.Length; i++)
                foreach (Match match in TermInCode.Matches(lines[i]))
                    if (!texts.Contains(match.Groups[1].Value)) faults.Add($"{Path.GetRelativePath(source, file)}, line {i + 1}, column {match.Index + 1}: {match.Groups[1].Value} has no text in content/texts");
        }
    }

    /// <summary>
    /// Takes the character after each "{": "{0} of {1}" gives 0 and 1. The range stops one short of
    /// the end, so a closing "{" isn't read past, and Math.Max keeps an empty text from asking for
    /// -1 items, which would throw.
    /// </summary>
    static HashSet<char> Holes(string text) => [.. Enumerable.Range(0, Math.Max(0, text.Length - 1)).Where(i => text[i] == '{').Select(i => text[i + 1])];
}
