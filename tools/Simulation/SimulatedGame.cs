using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Character;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Gear;
using Quellor.Game.Growth.Items;
using Quellor.Game.Growth.Licence;
using Quellor.Game.Growth.Skills;
using Quellor.Game.Lobby.Tracking;
using Quellor.Game.MasterData;
using Quellor.Game.Save;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Save.Storage;

namespace Quellor.Simulation;

/// <summary>The real game without a window: the same rules, actors and save, as fast as the computer can.</summary>
public sealed class SimulatedGame : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-simulation").FullName;

    public SimulatedGame()
    {
        TsvTableData.Load();
        Loop = new GameLoop();
        var saves = ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(_folder));
        foreach (var type in BundlePackage.GetAllBundleTypes()) saves.Register(type);
        saves.Load();
        ConfigHelper.AccountFirstRun = true;
        ConfigHelper.AutoTryAtBossWave = true;
        ConfigHelper.ProceedIndefinitely = false;

        Stage = new FishingStage();
        Bind();
        Scene.Inject(Stage);
        Loop.Stage.Add(Stage);
        Manager = Get<GameManager>();
    }

    public GameLoop Loop { get; }
    public Container Scene { get; } = new();
    public FishingStage Stage { get; }
    public GameManager Manager { get; }
    public SilentScreens Screens { get; } = new();

    public T Get<T>() where T : class => Scene.Resolve<T>();

    /// <summary>What the lobby does when it first shows.</summary>
    public void StartFishing() => Get<AsyncMessageBroker>().PublishAsync(new ChangeProgressMessage(false)).Forget();

    public void Run(double seconds)
    {
        for (var left = seconds; left > 1e-9; left -= 1 / 60.0) Loop.Step(1 / 60.0);
    }

    public void Dispose()
    {
        ViewModelStartup.DisposeViewModels(Scene);
        Scene.Dispose();
        Loop.Dispose();
        ManagedBundleSystem.Default.Flush();
        Directory.Delete(_folder, true);
    }

    void Bind()
    {
        FishingStartup.AddFishing(Scene);
        Stage.BindTo(Scene);
        Scene.BindSingle<AsyncMessageBroker>();
        Scene.BindInstance(new Preferences(Path.Combine(_folder, "preferences.json")));
        Scene.BindInstance<ITrackingManageable>(new SimulatedTracking());
        Scene.BindInstance<IContentAccess>(new OpenContents());
        Scene.BindInstance<IFishingScreens>(Screens);
        Scene.BindInterfacesAndSelf<SimulatedAccount>();
        RepositoryStartup.AddRepositories(Scene);
        UseCaseStartup.AddUseCases(Scene);
        ViewModelStartup.AddViewModels(Scene);
        RepositoryStartup.UseRepositories(Scene);
        ViewModelStartup.UseViewModels(Scene);
    }
}
