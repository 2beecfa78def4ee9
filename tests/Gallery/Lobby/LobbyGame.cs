using Quellor.Art.Gear;
using Quellor.Art.Maps;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Account;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Server;
using Quellor.Game.Server.Clients;
using Quellor.Game.Start;
using Quellor.Game.Storage;
using Quellor.Wire;

namespace Quellor.Gallery.Lobby;

/// <summary>The lobby over a still sea, with the real view models and a save of its own.</summary>
public sealed class LobbyGame
{
    readonly string _folder = Directory.CreateTempSubdirectory("quellor-gallery").FullName;

    public LobbyGame(GameLoop loop, string language = "en", Action<LobbyGame>? before = null)
    {
        LanguageConfig.ChangeLanguage(Math.Max(0, LanguageConfig.LanguageCodes.ToList().IndexOf(language)));
        if (!TsvTableData.IsLoaded) TsvTableData.Load();
        loop.Stage.Add(new SeaView(SeaMaps.Amber, AnglerKit.Of("R")));
        loop.Stage.Add(new SceneObject("Save") { Components = [new Cleaner(_folder)] });
        LobbyViews.Register();
        OfflineRewardViewModel.Delete();
        Bind();
        before?.Invoke(this);
        var navigation = loop.Stage.Add(new SingleNavigation { SpawnAsync = Spawn, Despawn = view => view.Destroy() });
        var statusBar = new StatusBarController();
        Scene.BindInterfacesAndSelf(_ => statusBar);
        Scene.Inject(statusBar);
        navigation.UpperViewGroup.AddChild(statusBar);
        Get<ViewContentManager>().Initialize();
        NavigationHelper.PushPage(Page.LobbyPage);
    }

    public Container Scene { get; } = new();

    public T Get<T>() where T : class => Scene.Resolve<T>();

    Task<ViewController> Spawn(string name, UiObject parent)
    {
        var view = (ViewController?)Resources.Find("View/" + name)?.Copy() ?? StandIn.For(name);
        try
        {
            Scene.Inject(view);
        }
        catch (InjectionException)
        {
            // It needs the fishing, which this scene leaves out.
            view = StandIn.For(name);
        }
        parent.AddChild(view);
        return Task.FromResult(view);
    }

    void Bind()
    {
        ManagedBundleSystem.Default = new ManagedBundleSystem(EasyFile.In(_folder));
        BundleHelper.TestLoad();
        GameSystemStartup.AddGameSystems(Scene);
        var preferences = new Preferences(Path.Combine(_folder, "preferences.json"));
        var account = new AuthenticationRepository(preferences, AuthenticationTokenStorage.Current) { Nickname = "Marlow", VeskoId = "5d1f0c8ab26e4d7f9a305d1f0c8ab26e" };
        Scene.BindInstance(preferences).BindInstance(ConfigHelper.Preferences);
        Scene.BindInstance<IAuthenticationRepository>(account);
        Scene.BindInstance<IMailboxService>(new OneMail());
        Scene.BindInstance<ILeagueService>(new NoLeague());
        Scene.BindInstance<IServerNotices>(new ServerNotices(static () => { }, static () => Task.CompletedTask));
        Scene.BindInstance(new SaveDataToStorageUseCase(account)).BindInstance(NoLink(account));
        GameSystemStartup.UseGameSystems(Scene);
        Get<TimeManager>().CalculateLogOffSeconds();
    }

    /// <summary>There is no server to ask.</summary>
    static LinkGuestUseCase NoLink(AuthenticationRepository account)
    {
        var notices = new ServerNotices(static () => { }, static () => Task.CompletedTask);
        var service = new AccountServiceClient(new RpcPipe(new RpcChannel(_ => Task.FromException<Uri>(new IOException("no server")))));
        return new(new ExistSocialAccountUseCase(service, account, notices), new LinkSocialUseCase(service, account, AuthenticationTokenStorage.Current, notices), account, notices);
    }

    sealed class OneMail : IMailboxService
    {
        public Task<MailSearchResponse> SearchValid(int skip, int limit) => Task.FromResult(new MailSearchResponse { Data = [new MailDto { Id = "1" }] });
    }

    sealed class NoLeague : ILeagueService
    {
        public Task<ResponseBase> ReportScoreAsync(double score, int fishIndex, int leaderboardType) => Task.FromResult(new ResponseBase());
    }

    sealed class Cleaner(string folder) : Component
    {
        protected override void OnDestroyed()
        {
            ManagedBundleSystem.Default.Flush();
            Directory.Delete(folder, true);
        }
    }
}
