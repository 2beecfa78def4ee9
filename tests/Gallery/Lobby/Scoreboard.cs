/*
 * Answers leaderboard requests from rows worked out in memory, so the ranking popup can be filled
 * without a network. Scenes set the properties first; each request reads them anew and builds its
 * rows through Row, whose values depend only on place, board and OwnPlace.
 */
using Quellor.Wire;

namespace Quellor.Gallery.Lobby;

/// <summary>Boards without a server.</summary>
public sealed class Scoreboard : ILeagueService
{
    static readonly string[] Names = ["Old Barnacle", "Nixie", "不是鲨鱼", "Tuuli", "Soup Of The Day", "Momo", "Deep Thought", "一竿风月", "Kestrel"];

    public bool IsLost { get; set; }
    public int OwnPlace { get; set; } = 214;
    public int Rows { get; set; } = 100;

    public Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType) => Task.FromResult(ResponseBase.Ok());

    /// <summary>
    /// A lost board gives a failed task, not a throw at the call. Rows of 0 gives an empty list,
    /// and OwnPlace of 0 or less a null MyScore. The closing time moves with the clock, 2.6 days
    /// ahead of each request.
    /// </summary>
    public Task<MyLeaderboardResponse> GetMyLeaderboardAsync(MyLeaderboardRequest request) => IsLost
        ? Task.FromException<MyLeaderboardResponse>(new Grpc.Core.RpcException(new(Grpc.Core.StatusCode.DeadlineExceeded, "")))
        : Task.FromResult(new MyLeaderboardResponse
        {
            Scores = [.. Enumerable.Range(1, Rows).Select(place => Row(place, request.LeaderboardType))],
            MyScore = OwnPlace > 0 ? Row(OwnPlace, request.LeaderboardType) : null,
            ClosingTime = TimeProvider.System.GetUtcNow().AddDays(2.6),
        });

    public Task<LeaderboardRankResponse> GetRankAsync(string bundleId, string veskoId) => throw new NotSupportedException();

    public Task<LeaderboardResponse> GetLeaderboardAsync(string bundleId, int leaderboardType, PaginationFilter filter) => throw new NotSupportedException();

    /// <summary>
    /// Places count from 1; on board 1000 the score divides by the square of the place. On the
    /// default board place 6 scores 41260 - 1140 + 120 = 40240 and place 7 scores 39930, so scores
    /// still fall where the remainder wraps. Names repeat after nine places, so place 10 has the
    /// first name again.
    /// </summary>
    PlayerScoreDto Row(int place, int board) => new()
    {
        Rank = place, Nickname = place == OwnPlace ? "Marlow" : Names[(place - 1) % Names.Length], VeskoId = place == OwnPlace ? "5d1f0c8ab26e4d7f9a305d1f0c8ab26e" : $"{place * 7919:x4}c0ffee",
        AvatarIndex = 9000 + place * 5 % 12, VIP = place % 9 == 4 ? 1 : place % 23 == 5 ? 2 : 0,
        Score = board switch { 1000 => 4e12 / (place * place), 2000 => 640 - place, _ => 41260 - place * 190 + place % 7 * 20 },
        FishIndex = board switch { 1000 => -1, 2000 => -2, _ => 6061 + place * 11 % 60 },
    };
}
