using SkiaSharp;

namespace Quellor.Game.Services.Platform;

/// <summary>A platform that knows its players from other games too. Not each has all of this.</summary>
public interface IGameAdapter
{
    string PlayerId { get; }
    string PlayerName { get; }
    SKImage? PlayerImage { get; }
    string PlayerImageUrl { get; }
    bool IsAuthenticated { get; }
    bool IsLoggedIn { get; }
    bool IsPlatformAuth { get; }
    /// <summary>One letter that tells its players from those of other platforms.</summary>
    string PlatformTag { get; }
    bool IsGuestUser { get; }

    void Initialize();

    Task<bool> LoginGuest(string id);

    Task<bool> Login(string id);

    void Logout();

    void ShowAchievementsUi() { }

    Task<bool> UnlockAchievement(string achievementId) => Task.FromResult(false);

    void SetDefaultLeaderBoard(string leaderBoardId) { }

    /// <summary>To the default board when none is named.</summary>
    Task<bool> PostScore(long score, string? leaderBoardId = null) => Task.FromResult(false);

    void ShowLeaderBoardUi(string? leaderBoardId = null) { }

    Task<IReadOnlyList<string>> LoadFriends() => Task.FromResult<IReadOnlyList<string>>([]);
}
