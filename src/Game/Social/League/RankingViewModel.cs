using Quellor.Engine.Injection;
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Wire;

namespace Quellor.Game.Social.League;

/// <summary>The boards as the server showed them last.</summary>
public sealed class RankingViewModel : ViewModelBase
{
    public const int OceanRulerLeaderboardTypeIndex = 1000, LevelTypeIndex = 2000;

    // Kinds of boards in the picker. Each has a board for every sea.
    public const int WeeklyTypeIndex = 100, DailyTypeIndex = 10100, MonthlyTypeIndex = 20100;
    public const int HardWeeklyTypeIndex = 2100, HardDailyTypeIndex = 12100, HardMonthlyTypeIndex = 22100;

    [Inject] readonly Container _diContainer = null!;

    readonly Dictionary<int, List<RankingModel>> _rankingDatas = [];

    public Dictionary<int, RankingModel> MyRankingDatas { get; } = [];

    /// <summary>When each board closes, on the player's clock.</summary>
    public Dictionary<int, DateTime> RankingClosingTimeDict { get; } = [];

    public static DateTimeOffset LeagueEndTimeOffset => LeagueCalendar.EndTimeOffset;

    /// <summary>Whether the board counts fish, not damage or levels.</summary>
    public static bool IsOfFish(int leaderboardType) => leaderboardType is not (OceanRulerLeaderboardTypeIndex or LevelTypeIndex);

    public override void Initialize()
    {
        MyRankingDatas.Clear();
        base.Initialize();
    }

    /// <returns>False when the server couldn't be asked: what is known of the board stays.</returns>
    public async Task<bool> RequestRankingData(int leaderboardType)
    {
        if (await _diContainer.Resolve<LeagueGetLeaderboardUseCase>().Execute(leaderboardType) is not { StatusCode: ServiceStatusCode.Ok } answer) return false;
        if (answer.Scores is { } scores)
        {
            _rankingDatas[leaderboardType] = [.. scores.Select(row => ConvertRankingModel(row, leaderboardType))];
            RankingClosingTimeDict[leaderboardType] = answer.ClosingTime.LocalDateTime;
        }
        MyRankingDatas[leaderboardType] = answer.MyScore is { } own ? ConvertRankingModel(own, leaderboardType) : new() { LeagueType = leaderboardType };
        return true;
    }

    public List<RankingModel> GetAllDatas(int leaderboardType) => _rankingDatas.GetValueOrDefault(leaderboardType, []);

    public int GetRankingListCount(int leaderboardType) => GetAllDatas(leaderboardType).Count;

    public static RankingModel ConvertRankingModel(PlayerScoreDto row, int leaderboardType) => new()
    {
        LeagueType = leaderboardType, Rank = (int)row.Rank, ProfileIconGlobalIndex = row.AvatarIndex, CountyCode = row.CountryCode ?? "",
        UserID = row.VeskoId ?? "", Name = row.Nickname ?? "", FishGlobalIndex = row.FishIndex, Value = row.Score, VIP = row.VIP,
    };
}
