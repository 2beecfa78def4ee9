/*
 * Sets the game up in a fixed order and then enters the first scene. Launch registers views and
 * scenes, fills a new project container with the server's bindings, starts the installer on a
 * navigation added to the stage, and sends two analytics events. The change to Scene.EntryPoint
 * comes last.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Account;
using Quellor.Game.Account.Title;
using Quellor.Game.App.Analytics;
using Quellor.Game.Navigation;
using Quellor.Game.Ui;
using Quellor.Wire;

namespace Quellor.Game.App.Start;

/// <summary>From an empty stage to the first scene.</summary>
public static class GameStart
{
    public static void Launch(GameLoop loop, IServerHost server)
    {
        RegisterViews();
        RegisterScenes();

        Scenes.ProjectContainer = new();
        var installer = new ProjectInstaller(Scenes.ProjectContainer);
        installer.InstallBindings(server);
        installer.Start(loop.Stage.Add(new SingleNavigation()));

        AnalyticsHelper.SetupService();
        TapDBHelper.TrackEvent(TapDBHelper.CreateGameAwakeGameEvent());
        TapDBHelper.TrackEvent(TapDBHelper.CreateInitGameGameEvent());
        NavigationHelper.ChangeScene(Scene.EntryPoint);
    }

    /// <summary>
    /// Only factories are stored here: a controller is built when its factory is called, not while
    /// Launch registers it.
    /// </summary>
    static void RegisterScenes()
    {
        Scenes.Add(nameof(Scene.EntryPoint), () => new EntryPointSceneController());
        Scenes.Add(nameof(Scene.Title), () => new TitleSceneController());
    }

    static void RegisterViews()
    {
        UiViews.Register();
        AccountViews.Register();
        ViewTemplates.Add<EntryPointPageController>();
    }
}
