using System.Globalization;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;

namespace Quellor.Game.Social.League;

/// <summary>The prize for some places of a board.</summary>
public sealed class RankRewardModel(LeagueReward row)
{
    public int LeaderboardType => row.LeaderboardType;
    public Foundation.Range Range => row.Rank;
    public int RewardIndex => row.RewardGlobalIndex;
    public int RewardAmount => row.RewardAmount;

    public bool Includes(int rank) => rank >= Range.min && (Range.max == 0 || rank <= Range.max);

    /// <summary>"4~10"; whoever comes last has no end: "101~".</summary>
    public string ToRangeString() => Range.max == 0
        ? string.Create(CultureInfo.InvariantCulture, $"{Range.min}~")
        : LocalizeHelper.FromDescription("DESC_RANK_REWARD", Range.min == Range.max ? $"{Range.min}" : $"{Range.min}~{Range.max}");
}
