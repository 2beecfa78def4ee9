using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Server;
using Quellor.Game.Start;
using Quellor.Game.Storage;
using Quellor.Game.Tests.Server;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Game.Tests.Lobby;

/// <summary>A visit to the game with all its real view models and a save of its own. <see cref="ComeBack"/> closes it and starts the next.</summary>
sealed class Visit : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("visit").FullName;
    GameVisit _visit = null!;

    public Visit()
    {
        // Other tests fill single tables with rows of their own.
        TsvTableData.Load();
        Start();
    }

    public GameLoop Loop { get; } = new();
    public Container Scene => _visit.Scene;
    public AuthenticationTokenStorage Tokens => Get<AuthenticationTokenStorage>();
    public League League { get; } = new();
    public BehaviourTrackingManager Counts => Get<BehaviourTrackingManager>();
    public AchievementViewModel Goals => Get<AchievementViewModel>();
    public ViewContentManager Contents => Get<ViewContentManager>();
    public double Coins => Get<ItemViewModel>().GetCurrencyAmount(CurrencyType.VeskoCoin);

    public T Get<T>() where T : class => Scene.Resolve<T>();

    /// <param name="prepare">Comes between the making of all systems and their start.</param>
    public void ComeBack(Action? prepare = null)
    {
        End();
        Start(prepare);
    }

    /// <summary>The game dies, and what has happened since the last save with it.</summary>
    public void Crash()
    {
        End(saves: false);
        Start();
    }

    public void Dispose()
    {
        End();
        Loop.Dispose();
        Directory.Delete(_folder, true);
    }

    void Start(Action? prepare = null)
    {
        _visit = LoneVisit.In(_folder);
        Scene.BindInstance<IServerNotices>(new TestNotices());
        Scene.BindInstance<ILeagueService>(League);
        prepare?.Invoke();
        _visit.Begin();
    }

    void End(bool saves = true)
    {
        _visit.End();
        Scene.Dispose();
        if (saves) ManagedBundleSystem.Default.Save();
        ManagedBundleSystem.Default.Flush();
    }
}

sealed class League : ILeagueService
{
    public List<(double Score, int Fish, int Board)> Reports { get; } = [];

    public Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType)
    {
        Reports.Add((score, fishIndex, leaderboardType));
        return Task.FromResult(new ResponseBase());
    }

    /// <summary>Answers of boards, to be given when a test wants them.</summary>
    public List<(int Board, TaskCompletionSource<MyLeaderboardResponse> Answer)> Asked { get; } = [];

    public Task<MyLeaderboardResponse> GetMyLeaderboardAsync(MyLeaderboardRequest request)
    {
        Asked.Add((request.LeaderboardType, new()));
        return Asked[^1].Answer.Task;
    }

    public Task<LeaderboardRankResponse> GetRankAsync(string bundleId, string veskoId) => throw new NotSupportedException();

    public Task<LeaderboardResponse> GetLeaderboardAsync(string bundleId, int leaderboardType, PaginationFilter filter) => throw new NotSupportedException();
}
