using System.Text;
using Quellor.Art.Core;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Wire;

namespace Quellor.Game.Account.Title;

public static class NicknameRule
{
    public const int Shortest = Constants.MIN_NICKNAME_LENGTH, Longest = Constants.MAX_NICKNAME_LENGTH;

    /// <summary>What is wrong with a name; null when nothing is.</summary>
    public static string? Complaint(string name)
    {
        var letters = name.Trim().EnumerateRunes().ToArray();
        if (letters.Length is < Shortest or > Longest) return LocalizeHelper.FromDescription("DESC_NICKNAME_RULE", Shortest, Longest);
        if (!letters.All(IsAllowed) || ForbiddenWords.Has(name) || !letters.Any(Rune.IsLetterOrDigit)) return LocalizeHelper.FromDescription("DESC_NICKNAME_NOTICE_0005");
        return Lettering.CanDraw(name.Trim()) ? null : LocalizeHelper.FromDescription("DESC_NICKNAME_LETTERS");
    }

    /// <summary>Angle brackets would colour the name, or worse, wherever it is shown among other words.</summary>
    static bool IsAllowed(Rune letter) => letter.Value is not ('<' or '>') && SpokenText.IsVisible(letter);
}
