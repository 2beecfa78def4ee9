/*
 * Carries the program from an empty stage to its first scene. Launch sets the log level, lets
 * Prepare build the project container, then adds the loading view, ads and analytics, and asks for
 * the entry scene last. Prepare can run without Launch and leaves views, scene factories and the
 * container ready with no scene on. SayGoodbye resolves from that same static container, so
 * Prepare must have run before it.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Window;
using Quellor.Game.Account;
using Quellor.Game.Account.Title;
using Quellor.Game.App;
using Quellor.Game.Aquarium;
using Quellor.Game.EventSeas;
using Quellor.Game.Fishing;
using Quellor.Game.Growth;
using Quellor.Game.Lobby;
using Quellor.Game.Lobby.Developer;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Ads;
using Quellor.Game.Server;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Services.Platform;
using Quellor.Game.Shop;
using Quellor.Game.Social;
using Quellor.Game.Tutorial;
using Quellor.Wire;

namespace Quellor.Game.Start;

/// <summary>From an empty stage to the first scene.</summary>
public static class GameStart
{
    /// <param name="loading">Is on the stage already: nobody looks at an empty window.</param>
    public static void Launch(GameLoop loop, IServerHost server, LoadingView loading)
    {
        Log.Level = UIPanelGM.IsCheatMode ? LogLevel.Information : LogLevel.Error;
        // The level is checked before the text is built, so the version and system description are
        // gathered only when the line may be logged.
        if (Log.Level <= LogLevel.Information) Log.Info(nameof(SystemInformation), $"Quellor {AppHelper.GetVersion()}: {SystemInformation.Describe()}");
        // Must come before the binding below: Prepare is what assigns Scenes.ProjectContainer.
        Prepare(loop, server);
        Scenes.ProjectContainer.BindInstance(loading);
        MediationHelper.Ads = new GullsGift();
        AnalyticsHelper.SetupService();
        TapDBHelper.TrackEvent(TapDBHelper.CreateGameAwakeGameEvent());
        TapDBHelper.TrackEvent(TapDBHelper.CreateInitGameGameEvent());
        NavigationHelper.ChangeScene(Scene.EntryPoint, transitionType: TransitionType.None);
    }

    /// <summary>All that scenes rely on, but no scene yet.</summary>
    public static void Prepare(GameLoop loop, IServerHost server)
    {
        RegisterViews();
        RegisterScenes();

        // Each run starts a new container, so nothing bound by an earlier run carries over.
        Scenes.ProjectContainer = new();
        var installer = new ProjectInstaller(Scenes.ProjectContainer);
        // Has to precede Start: this makes the template system that Start initialises and hooks up
        // to the navigation.
        installer.InstallBindings(server);
        installer.Start(loop.Stage.Add(new SingleNavigation()));
    }

    /// <summary>The last word to the server, while there is one. The frames have ended, so this waits on the spot.</summary>
    public static void SayGoodbye() => Task.Run(Scenes.ProjectContainer.Resolve<ServerClient>().SayGoodbyeAsync).GetAwaiter().GetResult();

    static void RegisterScenes()
    {
        // The key is the name of the enum member, and the lambda makes the controller only when it
        // is called, not here.
        Scenes.Add(nameof(Scene.EntryPoint), () => new EntryPointSceneController());
        Scenes.Add(nameof(Scene.Title), () => new TitleSceneController());
        Scenes.Add(nameof(Scene.Game), () => new GameSceneController());
    }

    internal static void RegisterViews()
    {
        UiViews.Register();
        AccountViews.Register();
        GrowthViews.Register();
        ShopViews.Register();
        ViewTemplates.Add<EntryPointPageController>();
        SocialViews.Register();
        LobbyViews.Register();
        TutorialViews.Register();
        FishingViews.Register();
        EventSeaViews.Register();
        AquariumViews.Register();
    }
}
