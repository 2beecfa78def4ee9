using System.Globalization;

namespace Quellor.Art.Core;

/// <summary>Where lines may break and how far letters shrink, for all who set text.</summary>
public static class LineRules
{
    const string NeverFirst = "，。、！？：；）》」』】”’—…·×／,.!?:;)%", NeverLast = "（《「『【“‘·／(";

    /// <summary>Between words, and beside each Chinese letter, but for marks that belong to their neighbour.</summary>
    public static bool CanBreakBetween(char before, char after)
    {
        // A number stays with what it counts: 2秒.
        if (char.IsAsciiDigit(before) && IsWide(after)) return false;
        if (after == ' ' || NeverFirst.Contains(after) || NeverLast.Contains(before) || char.IsLowSurrogate(after)) return false;
        return before == ' ' || IsWide(before) || IsWide(after);
    }

    /// <summary>The size at which letters that are too wide fit, if it can be read.</summary>
    /// <param name="wide">The text's width at its present size.</param>
    public static float Shrink(float size, float wide, float room) =>
        wide <= room ? size : MathF.Max(MathF.Min(size, Words.Smallest), MathF.Floor(size * room / wide * 2) / 2);

    /// <summary>The last place up to a limit at which a text can be cut: an emoji or an accented letter may be several signs long.</summary>
    public static int CutAt(ReadOnlySpan<char> text, int limit)
    {
        var at = 0;
        while (at < text.Length)
        {
            var next = at + StringInfo.GetNextTextElementLength(text[at..]);
            if (next > limit) break;
            at = next;
        }
        return at;
    }

    // Neither halves of a letter nor the mark that stands for a picture among them.
    public static bool IsWide(char letter) => letter is >= '\u2E80' and < '\uD800' or >= '\uF900' and < '\uFFF0';
}
