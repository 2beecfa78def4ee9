/*
 * Builds the game's view models, use cases and repositories over a temporary save folder, without
 * any screens. Start wires a fresh container and Stop saves and tears it down; Restart runs one
 * after the other on the same folder, so what comes back has passed through the save. The loop and
 * its clock live on through a restart, while Scene and Counts are replaced, so objects fetched
 * earlier belong to the closed game. The clock and the bundle system are static, so two instances
 * at once would disturb each other.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.Growth.Abilities;
using Quellor.Game.Growth.Items;
using Quellor.Game.Lobby.Tracking;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Save.Storage;
using R3;
using AbilityManager = Quellor.Game.Growth.Abilities.AbilityManager;

namespace Quellor.Game.Tests.Growth;

/// <summary>The real view models over a save of their own, with the shipped tables. <see cref="Restart"/> closes the game and comes back.</summary>
sealed class GrowingGame : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("growth").FullName;

    public GrowingGame()
    {
        TsvTableData.Load();
        Loop = new GameLoop();
        // The clock is set before Start, so that loading and wiring already see the loop's time.
        TimeHelper.Clock = new GameClock(new PlayTime(Loop.Clock));
        ConfigHelper.ResetGameSystemUnlockState();
        Start(firstRun: true);
    }

    public GameLoop Loop { get; }
    public Container Scene { get; private set; } = null!;
    public CountingStub Counts { get; private set; } = null!;
    public AbilityManager Abilities => Get<ICharacterAbilityManager>().GetAbilities();
    public ItemViewModel Purse => Get<ItemViewModel>();

    public T Get<T>() where T : class => Scene.Resolve<T>();

    public void Restart()
    {
        Stop();
        Start(firstRun: false);
    }

    public void Dispose()
    {
        Stop();
        Loop.Dispose();
        // The static clock goes back to system time, or later tests would read a disposed loop.
        TimeHelper.Clock = new GameClock(TimeProvider.System);
        Directory.Delete(_folder, true);
    }

    void Start(bool firstRun)
    {
        var saves = ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(_folder));
        // Types are registered before Load, so that the system knows them when it reads the
        // folder.
        foreach (var type in BundlePackage.GetAllBundleTypes()) saves.Register(type);
        saves.Load();
        ConfigHelper.AccountFirstRun = firstRun;
        Counts = new CountingStub();
        Scene = new Container();
        // These three are bound by hand ahead of the startup calls, so they are there when those
        // resolve what they need.
        Scene.BindInstance(new Preferences(Path.Combine(_folder, "preferences.json")));
        Scene.BindInstance<ITrackingManageable>(Counts);
        Scene.BindInstance<IContentAccess>(new EverythingOpen());
        ViewModelStartup.AddViewModels(Scene);
        UseCaseStartup.AddUseCases(Scene);
        RepositoryStartup.AddRepositories(Scene);
        RepositoryStartup.UseRepositories(Scene);
        ViewModelStartup.UseViewModels(Scene);
    }

    void Stop()
    {
        // View models are disposed while the container still exists, and the save is written last,
        // so changes made during disposal are still in it.
        ViewModelStartup.DisposeViewModels(Scene);
        Scene.Dispose();
        ManagedBundleSystem.Default.Save();
        ManagedBundleSystem.Default.Flush();
    }

    /// <summary>Dates that pass with the loop.</summary>
    sealed class PlayTime(Clock clock) : TimeProvider
    {
        /// <summary>
        /// With 90 unscaled seconds on the loop this gives 00:01:30 on 1 January 1970.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddSeconds(clock.UnscaledTime);
    }

    sealed class EverythingOpen : IContentAccess
    {
        public Observable<ContentType> OpenedContents { get; } = Observable.Empty<ContentType>();

        public bool AccessibleContentsPage(ContentType contentType) => true;

        public void SetNotificationState(ContentType contentType, bool active)
        {
        }
    }
}
