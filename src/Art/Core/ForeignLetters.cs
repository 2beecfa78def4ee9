using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using SkiaSharp.HarfBuzz;

namespace Quellor.Art.Core;

/// <summary>
/// Letters that none of the game's fonts has, as players may use them in names and talk. A font of the computer sets them, joined and
/// turned as their script wants it.
/// </summary>
static class ForeignLetters
{
    static readonly ConcurrentDictionary<int, SKTypeface?> Faces = [];

    /// <summary>Plain letters first. Not every system says itself which font has a letter.</summary>
    static readonly Lazy<SKFont[]> Installed = new(() =>
    [
        .. SKFontManager.Default.FontFamilies.OrderBy(name => name.Contains("Sans", StringComparison.Ordinal) ? name.Contains("Mono", StringComparison.Ordinal) ? 1 : 0 : 2)
            .Select(name => SKFontManager.Default.MatchFamily(name, SKFontStyle.Bold)).Where(face => face is not null).Select(face => new SKFont(face)),
    ]);

    [ThreadStatic] static Dictionary<SKTypeface, SKShaper>? _shapers;

    /// <summary>Quick, and true rather too often: most texts have no such letter.</summary>
    public static bool MayBeIn(string text)
    {
        foreach (var letter in text)
            if (letter is >= '\u02B0' and < '\u1100' or >= '\u1200' and < '\u1E00' or >= '\u1F00' and < '\u2000' or >= '\u2600' and < '\u2E80' or >= '\uA4D0' and < '\uAC00' or >= '\uD7A4' and < '\uE000' or >= '\uFB00' and < '\uFE30' or >= '\uFE70' and < '\uFF00') return true;
        return false;
    }

    /// <summary>The font for a letter that ours lack; none where the computer has none, either.</summary>
    public static SKTypeface? FaceOf(Rune letter) => Faces.GetOrAdd(letter.Value, value =>
        SKFontManager.Default.MatchCharacter(value) ?? Installed.Value.FirstOrDefault(font => font.ContainsGlyph(value))?.Typeface);

    /// <summary>Cuts a text where the font changes. The runs come in the order in which they stand, from left to right.</summary>
    /// <param name="isOwn">Whether one of the game's fonts has a letter.</param>
    public static List<(string Text, SKTypeface? Foreign)> Cut(string text, Func<Rune, bool> isOwn)
    {
        var runs = new List<(string Text, SKTypeface? Foreign)>();
        var blanks = "";
        foreach (var letter in text.EnumerateRunes())
        {
            var isMark = Rune.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format;
            // What stands between two words of a script is set with them, or they would change places.
            if (runs.Count > 0 && runs[^1].Foreign is not null && !Rune.IsLetterOrDigit(letter) && !isMark && isOwn(letter))
            {
                blanks += letter;
                continue;
            }
            var face = isMark && runs.Count > 0 ? runs[^1].Foreign : isOwn(letter) ? null : FaceOf(letter);
            if (runs.Count > 0 && Equals(runs[^1].Foreign, face)) runs[^1] = (runs[^1].Text + blanks + letter, face);
            else
            {
                if (face is null) runs.Add((blanks + letter, null));
                else
                {
                    if (blanks.Length > 0) runs.Add((blanks, null));
                    runs.Add(($"{letter}", face));
                }
            }
            blanks = "";
        }
        if (blanks.Length > 0) runs.Add((blanks, null));
        if (text.EnumerateRunes().FirstOrDefault(Rune.IsLetter) is var first && IsFromRight(first))
        {
            runs.Reverse();
            for (var i = 0; i < runs.Count; i++)
                if (runs[i].Foreign is null) runs[i] = (SwapBlanks(runs[i].Text), null);
        }
        return runs;
    }

    public static SKShaper.Result Shape(string text, SKFont font, SKTypeface face)
    {
        var shapers = _shapers ??= [];
        if (!shapers.TryGetValue(face, out var shaper)) shapers[face] = shaper = new SKShaper(face);
        return shaper.Shape(text, font);
    }

    /// <summary>A blank before a word is one after it where the words change sides.</summary>
    static string SwapBlanks(string text)
    {
        var (start, end) = (text.Length - text.TrimStart().Length, text.TrimEnd().Length);
        return start > end ? text : text[end..] + text[start..end] + text[..start];
    }

    static bool IsFromRight(Rune letter) => letter.Value is >= 0x590 and < 0x900 or >= 0xFB1D and < 0xFE00 or >= 0xFE70 and < 0xFF00 or >= 0x10800 and < 0x11000 or >= 0x1E800 and < 0x1F000;
}
