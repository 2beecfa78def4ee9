using Quellor.Engine;

namespace Quellor.Game.App.Texts;

/// <summary>
/// The game's texts: all *.tsv files of a folder, each with the columns "term" and one for every language. "\n" in a text is a line
/// break.
/// </summary>
public sealed class TextBook
{
    readonly Dictionary<string, Dictionary<string, string>> _texts = new(StringComparer.OrdinalIgnoreCase);

    public TextBook(string folder)
    {
        if (!Directory.Exists(folder))
        {
            Log.Error("TextBook", $"No texts: there is no folder {folder}");
            return;
        }
        foreach (var file in Directory.EnumerateFiles(folder, "*.tsv").Order(StringComparer.Ordinal)) Read(file);
    }

    /// <summary>In the order of the files' columns.</summary>
    public List<string> Languages { get; } = [];

    /// <summary>A text that is missing in the language comes in the first one; a missing term shows itself.</summary>
    public string Find(string term, string language) =>
        In(language, term) ?? (Languages is [var first, ..] ? In(first, term) : null) ?? term;

    string? In(string language, string term) => _texts.GetValueOrDefault(language)?.GetValueOrDefault(term);

    void Read(string file)
    {
        var lines = File.ReadAllText(file).ReplaceLineEndings("\n").TrimEnd('\n').Split('\n');
        var head = lines[0].Split('\t');
        foreach (var language in head.Skip(1).Where(language => _texts.TryAdd(language, [])))
            Languages.Add(language);

        for (var line = 1; line < lines.Length; line++)
        {
            var cells = lines[line].Split('\t');
            if (cells.Length != head.Length)
            {
                Log.Warning("TextBook", $"{Path.GetFileName(file)}, line {line + 1}: {cells.Length} cells instead of {head.Length}");
                continue;
            }
            for (var column = 1; column < head.Length; column++)
                if (cells[column].Length > 0) _texts[head[column]][cells[0]] = cells[column].Replace("\\n", "\n");
        }
    }
}
