using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Social.League;
using Quellor.Wire;

namespace Quellor.Game.Social.Chat;

/// <summary>Turns a line of talk into what its painter shows.</summary>
static class SpokenLine
{
    const int Daily = 10000, Monthly = 20000, Wild = 2, MostShown = 99999;

    public static Said Of(ChatModel line, string ownId)
    {
        if (line.IsFolk) return new(
            HarbourIcons.PawStamp, LocalizeHelper.FromName("NAME_CHAT_FOLK_1"), LocalizeHelper.FromName("NAME_CHAT_FOLK_2"), NameOf(line),
            WordsOf(line), NameColor: Theme.Wood);
        var (icon, board) = BoardOf(line.LeaderboardType);
        var place = line is { LeaderboardType: not -1, Rank: > 0 }
            ? LocalizeHelper.FromDescription("DESC_CHAT_PLACE", line.Rank > MostShown ? $"{MostShown}+" : $"{line.Rank}")
            : "–";
        var (name, isOwn) = (RankedRow.NameOf(line.Nickname, line.VIPType), line.VeskoId == ownId);
        // Players know themselves, and their id isn't the public one.
        return new(icon, board, place, isOwn ? name : $"{name} {RankedRow.IdOf(line.VeskoId)}", WordsOf(line), isOwn, RankedRow.ColorOf(line.VIPType));
    }

    public static string NameOf(ChatModel line) => NameOf(line.Nickname, line.VeskoId);

    /// <summary>Harbour folk have a name in each language.</summary>
    public static string NameOf(string nickname, string id) =>
        IsFolk(id) ? LocalizeHelper.FromName(nickname) : nickname;

    public static bool IsFolk(string id) => id.StartsWith(MessageResponse.FolkPrefix, StringComparison.Ordinal);

    /// <summary>The painter marks words between stars; nobody else's stars may do that.</summary>
    public static string WordsOf(ChatModel line) => (line.IsFolk ? LocalizeHelper.FromDescription(line.Message) : line.Message).Replace('*', '＊');

    static (Icon Icon, string Name) BoardOf(int board) => board switch
    {
        -1 => (HarbourIcons.Scales, ""),
        RankingViewModel.OceanRulerLeaderboardTypeIndex => (HarbourIcons.Crowned, ""),
        RankingViewModel.LevelTypeIndex => (RewardIcons.Experience, LocalizeHelper.FromName("NAME_CHAT_BOARD_LEVEL")),
        // Days, weeks and months count by ten thousands; within them the wild seas begin at two thousand.
        _ => (board / 1000 % 10 == Wild ? HarbourIcons.WildScales : HarbourIcons.Scales, string.Format(LocalizeHelper.FromName(
            board >= Monthly ? "NAME_CHAT_BOARD_MONTH" : board >= Daily ? "NAME_CHAT_BOARD_DAY" : "NAME_CHAT_BOARD_WEEK"), board % 100)),
    };
}
