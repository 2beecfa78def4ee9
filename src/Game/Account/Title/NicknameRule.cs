using System.Globalization;
using System.Text;
using Quellor.Art.Core;
using Quellor.Game.App.Texts;

namespace Quellor.Game.Account.Title;

public static class NicknameRule
{
    public const int Shortest = 2, Longest = 12;

    /// <summary>What is wrong with a name; null when nothing is.</summary>
    public static string? Complaint(string name)
    {
        var letters = name.Trim().EnumerateRunes().ToArray();
        if (letters.Length is < Shortest or > Longest) return LocalizeHelper.FromDescription("DESC_NICKNAME_RULE", Shortest, Longest);
        return letters.All(IsAllowed) && letters.Any(Rune.IsLetterOrDigit) && Lettering.CanDraw(name.Trim())
            ? null : LocalizeHelper.FromDescription("DESC_NICKNAME_NOTICE_0005");
    }

    // Angle brackets would colour the name, or worse, wherever it is shown among other words; the rest is invisible or turns the
    // words around it. Hangul fillers count as letters, but are blanks.
    static bool IsAllowed(Rune letter) => letter.Value is not ('<' or '>' or 0x115F or 0x1160 or 0x3164 or 0xFFA0)
        && Rune.GetUnicodeCategory(letter) is not (UnicodeCategory.Control or UnicodeCategory.Format
            or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);
}
