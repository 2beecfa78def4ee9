using Quellor.Game.App.Texts;

namespace Quellor.Game.Account.Title;

public static class NicknameRule
{
    public const int Shortest = 2, Longest = 12;

    /// <summary>What is wrong with a name; null when nothing is.</summary>
    public static string? Complaint(string name)
    {
        var letters = name.Trim().EnumerateRunes().Count();
        if (letters is < Shortest or > Longest) return LocalizeHelper.FromDescription("DESC_NICKNAME_RULE", Shortest, Longest);
        // Angle brackets would colour the name, or worse, wherever it is shown among other words.
        return name.Any(letter => char.IsControl(letter) || letter is '<' or '>') ? LocalizeHelper.FromDescription("DESC_NICKNAME_NOTICE_0005") : null;
    }
}
