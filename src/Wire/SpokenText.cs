using System.Globalization;
using System.Text;

namespace Quellor.Wire;

/// <summary>Words from outside as one harmless line: nothing invisible in them, and no longer than allowed.</summary>
public static class SpokenText
{
    /// <summary>Letters in a line of talk.</summary>
    public const int MostLetters = 120;

    public static string Clean(string? text, int mostLetters = MostLetters)
    {
        if (string.IsNullOrEmpty(text)) return "";
        var clean = new StringBuilder();
        var letters = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            if (letters == mostLetters) break;
            var isBlank = Rune.IsWhiteSpace(letter);
            if (isBlank ? clean.Length == 0 || clean[^1] == ' ' : !IsVisible(letter)) continue;
            if (isBlank) clean.Append(' ');
            else clean.Append(letter.ToString());
            letters++;
        }
        return clean.ToString().TrimEnd();
    }

    /// <summary>Controls, and marks that turn the words around them, are not. Hangul fillers count as letters, but are blanks.</summary>
    public static bool IsVisible(Rune letter) => letter.Value is not (0x115F or 0x1160 or 0x3164 or 0xFFA0 or 0xFFFD)
        && Rune.GetUnicodeCategory(letter) is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.Surrogate
            or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);
}
