/*
 * Builds a playable lobby for the gallery on top of a temporary save folder. The constructor loads
 * language and tables, starts a visit, binds the mail and league services, and only then creates
 * the screens and pushes the lobby page. Scenes reach the view models through Get, and change them
 * either in the before callback or after construction. A Cleaner on the stage ends the visit and
 * deletes the folder when it is destroyed.
 */
using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Templates;
using Quellor.Game.Account;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Start;
using Quellor.Game.Storage;
using Quellor.Simulation;
using Quellor.Wire;

namespace Quellor.Gallery.Lobby;

/// <summary>The lobby over a still sea, with the real view models and a save of its own.</summary>
public sealed class LobbyGame
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-gallery").FullName;
    readonly GameVisit _visit;

    public LobbyGame(GameLoop loop, string language = "en", Action<LobbyGame>? before = null)
    {
        SceneShelf.Speak(language);
        // The tables are static and outlive a single game, so they are loaded only if that hasn't
        // happened yet.
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        loop.Stage.Add(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        // The lambda reads _visit when the object is destroyed, not here, where the field is still
        // unset.
        loop.Stage.Add(new SceneObject("Save") { Components = [new Cleaner(() => _visit!.Scene.Dispose(), _folder)] });
        GameStart.RegisterViews();
        _visit = LoneVisit.In(_folder);
        Bind(loop);
        // Runs after the services are bound and the visit has begun, but before any screen exists,
        // so views start out with the state set here.
        before?.Invoke(this);
        var navigation = Screens.Add(loop, Make);
        DeckLayers.AddStatusBar(Scene, navigation);
        NavigationHelper.PushPage(Page.LobbyPage);
    }

    public Container Scene => _visit.Scene;

    public LetterBox Post { get; } = new();
    public Scoreboard League { get; } = new();

    public T Get<T>() where T : class => Scene.Resolve<T>();

    ViewController Make(string name)
    {
        // Works on a copy of the named resource and falls back to StandIn when there is none. A
        // view whose dependencies can't be resolved is replaced in the catch below, so one such
        // view doesn't stop the lobby.
        var view = (ViewController?)Resources.Find("View/" + name)?.Copy() ?? StandIn.For(name);
        try
        {
            Scene.Inject(view);
            return view;
        }
        catch (InjectionException)
        {
            // It needs the fishing, which this scene leaves out.
            return StandIn.For(name);
        }
    }

    void Bind(GameLoop loop)
    {
        // The cast is needed to set the account fields, so the container must hold this very
        // class. The VeskoId matches one message in ChatScene.
        var account = (AuthenticationRepository)Scene.Resolve<IAuthenticationRepository>();
        (account.Nickname, account.VeskoId, account.CreateDate) = ("Marlow", "5d1f0c8ab26e4d7f9a305d1f0c8ab26e", new(2026, 3, 8));
        Scene.BindInstance<IMailboxService>(Post);
        Scene.BindInstance<ILeagueService>(League);
        // Nobody sees this fishing; buttons that lead to sea find it all the same.
        var stage = new FishingStage();
        // The stage adds its bindings before the visit begins and is injected after that; only
        // then does it join the loop.
        stage.BindTo(Scene);
        _visit.Begin();
        Scene.Inject(stage);
        loop.Stage.Add(stage);
    }

    sealed class Cleaner(Action endVisit, string folder) : Component
    {
        protected override void OnDestroyed()
        {
            // The order matters: the scene is disposed first, then pending bundle work is flushed,
            // and the folder goes last, when nothing should write to it any more.
            endVisit();
            ManagedBundleSystem.Default.Flush();
            Directory.Delete(folder, true);
        }
    }
}
