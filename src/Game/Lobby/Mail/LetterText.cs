using System.Globalization;
using Quellor.Game.App.Texts;

namespace Quellor.Game.Lobby.Mail;

/// <summary>
/// What a letter says. The server sends terms, since it doesn't know the player's language: "NAME_MAIL_RANK_PRIZE|NAME_MAP_0003|12" is the
/// text of the first one with its places filled. Several terms for one place are joined by "+".
/// </summary>
static class LetterText
{
    public static string Of(string? written)
    {
        if (written?.Contains('|') != true) return LocalizeHelper.FromNameOrDesc(written);
        var parts = written.Split('|');
        try
        {
            return string.Format(CultureInfo.InvariantCulture, LocalizeHelper.FromNameOrDesc(parts[0]), [.. parts[1..].Select(Fill)]);
        }
        catch (FormatException)
        {
            return LocalizeHelper.FromNameOrDesc(parts[0]); // an older text with more places than the letter fills
        }
    }

    static object Fill(string value) => string.Join(" · ", value.Split('+').Select(static part => part.StartsWith("NAME_", StringComparison.Ordinal) ? LocalizeHelper.FromName(part) : part));
}
