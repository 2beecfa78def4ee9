using Quellor.Engine;
using Quellor.Engine.Templates;

namespace Quellor.Game.App.Texts;

/// <summary>Words that nobody should have to read: not in talk, not in names. Capitals count, as in the list.</summary>
public static class ForbiddenWords
{
    static readonly Lazy<string[]> Words = new(Read);

    public static bool Has(string text) => Array.Exists(Words.Value, word => text.Contains(word, StringComparison.Ordinal));

    static string[] Read()
    {
        try
        {
            return File.ReadAllText(Path.Combine(Resources.Folder, "words", "invalid_chat.txt"))
                .Split(["\r\n", "\n"], StringSplitOptions.RemoveEmptyEntries);
        }
        catch (IOException error)
        {
            Log.Error(nameof(ForbiddenWords), error);
            return [];
        }
    }
}
