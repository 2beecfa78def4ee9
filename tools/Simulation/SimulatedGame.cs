using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Shop;
using Quellor.Game.Start;
using Quellor.Game.Storage;

namespace Quellor.Simulation;

/// <summary>The real game without a window: the same rules, actors and save, as fast as the computer can.</summary>
public sealed class SimulatedGame : IDisposable
{
    readonly string _folder;
    readonly bool _keepsFolder;
    readonly GameVisit _visit;
    readonly Random _rng = Util.Rng;
    readonly (bool, bool, bool, bool) _settings = Settings;

    /// <param name="seed">The same one gives the same run.</param>
    /// <param name="loop">Somebody else's, for a run that is looked at.</param>
    /// <param name="folder">Holds a save to go on with, and stays.</param>
    /// <param name="hasScreens">The loop has a navigator, and somebody presses its buttons.</param>
    /// <param name="harbour">The server; without one nobody answers.</param>
    /// <param name="start">Seconds since the first start of the game, which the save goes on with.</param>
    /// <param name="saves">All the time, as the game does, and not only at its end.</param>
    public SimulatedGame(int seed = 1, GameLoop? loop = null, string? folder = null, bool hasScreens = false, Harbour? harbour = null, double start = 0, bool saves = false)
    {
        (_folder, _keepsFolder) = (folder ?? Directory.CreateTempSubdirectory("quellor-simulation").FullName, folder is not null);
        Util.Rng = new Random(seed);
        TsvTableData.Load();
        Loop = loop ?? new GameLoop();
        TimeHelper.Clock = new GameClock(new SimulatedTime(Loop.Clock, start));
        _visit = LoneVisit.In(_folder, harbour, saves);
        Settings = (true, false, false, false);

        // None is shown, but what has no screen can't be done.
        GameStart.RegisterViews();
        Stage = new FishingStage();
        Bind(hasScreens, harbour is not null);
        Scene.Inject(Stage);
        Loop.Stage.Add(Stage);
        Manager = _visit.BeginFishing();
    }

    public GameLoop Loop { get; }
    public Container Scene => _visit.Scene;
    public FishingStage Stage { get; }
    public GameManager Manager { get; }
    public SilentScreens Screens { get; } = new();

    static (bool TriesBosses, bool Stays, bool ShowsEffects, bool ShowsDamage) Settings
    {
        get => (ConfigHelper.AutoTryAtBossWave, ConfigHelper.ProceedIndefinitely, ConfigHelper.ShowEffectToggleValue, ConfigHelper.ShowDamageFloatingToggleValue);
        set => (ConfigHelper.AutoTryAtBossWave, ConfigHelper.ProceedIndefinitely, ConfigHelper.ShowEffectToggleValue, ConfigHelper.ShowDamageFloatingToggleValue) = value;
    }

    public T Get<T>() where T : class => Scene.Resolve<T>();

    /// <summary>What the lobby does when it first shows.</summary>
    public void StartFishing() => Get<AsyncMessageBroker>().PublishAsync(new ChangeProgressMessage(false)).Forget();

    public void Run(double seconds)
    {
        for (var left = seconds; left > 1e-9; left -= 1 / 60.0) Loop.Step(1 / 60.0);
    }

    public void Dispose()
    {
        _visit.End();
        Scene.Dispose();
        Loop.Dispose();
        TimeHelper.Clock = new GameClock(TimeProvider.System);
        (Util.Rng, Settings) = (_rng, _settings);
        if (_keepsFolder) ManagedBundleSystem.Default.Save();
        ManagedBundleSystem.Default.Flush();
        if (!_keepsFolder) Directory.Delete(_folder, true);
    }

    void Bind(bool hasScreens, bool hasLeague)
    {
        Stage.BindTo(Scene);
        // There is nobody to look.
        if (!hasScreens) Scene.BindInstance<IFishingScreens>(Screens).BindInstance<IShopScreens>(new SilentMarket());
        if (!hasLeague) Scene.BindInstance<ILeagueReport>(new NoLeague());
        _visit.Begin();
    }

    sealed class NoLeague : ILeagueReport
    {
        public Task ReportAsync(double score, int fishIndex, int leaderboardType) => Task.CompletedTask;
    }
}
