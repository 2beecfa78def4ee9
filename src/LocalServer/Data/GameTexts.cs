namespace Quellor.LocalServer.Data;

/// <summary>The game's words, for what players read outside of it.</summary>
sealed class GameTexts(string contentFolder)
{
    static readonly string[] Files = ["market", "tables-shop"];

    readonly Lazy<Dictionary<string, string[]>> _lines = new(() => Files
        .SelectMany(file => File.ReadLines(Path.Combine(contentFolder, "texts", file + ".tsv")).Skip(1))
        .Select(line => line.Split('\t')).Where(cells => cells.Length > 2).ToDictionary(cells => cells[0]));

    /// <summary>The term itself where there are no words for it.</summary>
    public string Find(string term, bool isChinese) => _lines.Value.TryGetValue(term, out var cells) ? cells[isChinese ? 2 : 1] : term;
}
