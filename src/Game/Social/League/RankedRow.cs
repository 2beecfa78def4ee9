/*
 * Turns board rows and account data into the Ranked values that the podium and the list draw. Of
 * serves anglers with a row, WithoutPlace the player who has no rank yet. NameOf, IdOf and ColorOf
 * are also used by the chat's SpokenLine, so a change to them shows in both places.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Social.League;

/// <summary>Turns a row of a board into what its painters show.</summary>
static class RankedRow
{
    /// <summary>
    /// "ab12cd" becomes "#AB12xx", and a shorter "ab" becomes "#ABxx".
    /// </summary>
    const int ShownLetters = 4;

    public static Ranked Of(RankingModel row, AccountData player)
    {
        // The length is checked because a row without an id would otherwise count as the player's
        // own when the account has no id either.
        var isOwn = row.UserID.Length > 0 && row.UserID == player.AccountID;
        // Stays null on boards that aren't of fish and for an index that no fish has; the row then
        // gets no picture and an empty fish name.
        var fish = RankingViewModel.IsOfFish(row.LeagueType) ? Fish.Manager.FirstOrDefault(fish => fish.GlobalIndex == row.FishGlobalIndex) : null;
        return new(row.Rank, OutfitPicture.Of(row.ProfileIconGlobalIndex), NameOf(row.Name, row.VIP), IdOf(row.UserID), WorthOf(row),
            fish is null ? null : FishPictures.DesignOf(fish, isBoss: false), fish is null ? "" : LocalizeHelper.FromName(fish.NameIndex), ColorOf(row.VIP))
        { Own = isOwn };
    }

    /// <summary>The player before they have a place.</summary>
    public static Ranked WithoutPlace(int leaderboardType, AccountData player, int avatar) => new(
        0, OutfitPicture.Of(avatar), player.AccountName,
        RankingViewModel.IsOfFish(leaderboardType) ? LocalizeHelper.FromDescription("DESC_RANKING_NO_PLACE")
            : leaderboardType == RankingViewModel.OceanRulerLeaderboardTypeIndex ? LocalizeHelper.FromDescription("DESC_RANKING_NO_FIGHT") : IdOf(player.AccountID), "–")
    { Own = true };

    /// <summary>
    /// Fish boards count in hundredths of what ToWeightString takes: 1250 is passed on as 12.5.
    /// Levels lose any fraction in the cast.
    /// </summary>
    static string WorthOf(RankingModel row) => row.LeagueType switch
    {
        RankingViewModel.OceanRulerLeaderboardTypeIndex => row.Value.ToShortString(),
        RankingViewModel.LevelTypeIndex => StringDefines.ToFullLevelString((int)row.Value),
        _ => WeightUnitHelper.ToWeightString(row.Value / 100),
    };

    public static string NameOf(string name, int vip)
    {
        if (name.Length == 0) name = "?";
        return vip switch
        {
            2 => string.Format(LocalizeHelper.FromName("NAME_RANKING_VIP_LIFE"), name),
            1 => string.Format(LocalizeHelper.FromName("NAME_RANKING_VIP_MONTH"), name),
            _ => name,
        };
    }

    /// <summary>Enough to tell two of the same name apart.</summary>
    public static string IdOf(string id) => id.Length == 0 ? "#?" : $"#{id[..Math.Min(ShownLetters, id.Length)].ToUpperInvariant()}xx";

    /// <summary>
    /// Tells the same VIP values apart as NameOf, so a new one belongs in both.
    /// </summary>
    public static SKColor? ColorOf(int vip) => vip switch { 2 => Theme.Coral.Sink(0.1f), 1 => Theme.Plum, _ => null };
}
