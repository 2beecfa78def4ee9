/*
 * Runs one visit, from binding its objects to the last save. InstallBindings makes the visit and
 * the fishing view, which InitializeAsync then needs to start the save, the deck and the watches.
 * The outcome is kept in _isStarted: success leads to the lobby, failure to a question whether to
 * try again. OnDestroyed ends a started visit, disposes of the bundles and releases the container.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.EventSeas;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Growth;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.NightWatch;
using Quellor.Game.Lobby.Notices;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Offers;
using Quellor.Game.Social.Rooms;
using Quellor.Game.Storage;
using Quellor.Game.Ui.Popups;

namespace Quellor.Game.Start;

/// <summary>One visit to the game: binds all that lives as long, brings the save to life, and ends it again.</summary>
public sealed class GameSceneController : SceneController
{
    [Inject] readonly ProjectInstaller _projectInstaller = null!;

    readonly FishingStage _fishingStage = new();
    readonly GameTransitionController _transition = new();
    FishingView? _fishingView;
    DeckLayers? _deck;
    SavePowerModeController? _nightWatch;
    GameVisit _visit = null!;
    /// <summary>
    /// True only after the save and all views were prepared without an exception. The root page,
    /// the retry question and the ending of the visit depend on it.
    /// </summary>
    bool _isStarted;

    public GameSceneController()
    {
        Name = nameof(Scene.Game);
        AddChild(_fishingStage);
        AddChild(_transition);
    }

    /// <summary>The visit under way.</summary>
    public static GameSceneController Instance { get; private set; } = null!;

    /// <summary>
    /// Must run before InitializeAsync: _visit and _fishingView are made here, and BringSaveToLife
    /// uses both without a null check.
    /// </summary>
    public override void InstallBindings()
    {
        Instance = this;
        _visit = new GameVisit(Container);
        Container.BindInstance(this).BindInstance(_transition);
        _fishingStage.BindTo(Container);
        BundleHelper.SetGameSceneContainer(Container);
        AddChild(_fishingView = new FishingView(_fishingStage, Container.Resolve<FishingShareData>()));
        _fishingStage.Environment.PrepareView = _fishingView.PrepareAsync;
        _fishingStage.Environment.PrepareMonster = _fishingView.PrepareMonsterAsync;
    }

    /// <summary>
    /// A failed start isn't thrown to the caller: it is logged, the bundles are cleared, and the
    /// task still completes, so that FinishTransition can ask the player.
    /// </summary>
    public override Task InitializeAsync(Parameters? parameters)
    {
        _projectInstaller.ChangeTargetSceneContainer(Container);
        try
        {
            BringSaveToLife();
            UiViews.Prepare();
            ShopViews.Prepare();
            GrowthViews.Prepare();
            FishingViews.Prepare();
            EventSeaViews.Prepare();
            _isStarted = true;
        }
        catch (Exception error)
        {
            Log.Error(nameof(GameSceneController), error);
            // A half-started game must not be saved over the whole one.
            ManagedBundleSystem.Default.Clear();
        }
        return Task.CompletedTask;
    }

    /// <summary>
    /// Null after a failed start, so the lobby isn't opened on a save that was never brought to
    /// life.
    /// </summary>
    public override Configuration? GetRootViewConfiguration() => !_isStarted ? null
        : new Configuration.Builder().SetName(nameof(Page.LobbyPage)).SetLayer(ContentLayer.Page).Build();

    public override void FinishTransition()
    {
        if (!_isStarted) OfferRetryAsync().Forget();
    }

    protected override void OnDestroyed()
    {
        try
        {
            if (_isStarted) _visit.End();
        }
        finally
        {
            // The last save, whatever has failed before it.
            BundleHelper.Dispose();
        }
        // It hangs in the navigation's SystemViewGroup, not under this scene, so it has to be
        // destroyed by hand. It is null when the start failed before making it.
        _nightWatch?.Destroy();
        _projectInstaller.ReleaseTargetSceneContainer(Container);
        base.OnDestroyed();
    }

    /// <summary>The order matters: each line relies on those above it.</summary>
    void BringSaveToLife()
    {
        BundleHelper.Initialize();
        _visit.Begin();
        AddChild(_deck = new DeckLayers(Container, SingleNavigation.Instance!));
        Container.Inject(_nightWatch = new SavePowerModeController());
        SingleNavigation.Instance!.SystemViewGroup.AddChild(_nightWatch);
        _fishingView!.CatTapped += TapCat;
        AddWatches();
        // Last, so that the deck, the cat's handler and the watches are in place when fishing
        // begins.
        _visit.BeginFishing();
    }

    /// <summary>The cat cheers for whoever pets it, once it has joined the crew.</summary>
    void TapCat()
    {
        // Acts like a click on the status bar's bait button. Until BaitBuff is open, a tap does
        // nothing.
        if (Container.Resolve<ViewContentManager>().GetOpenState(ContentType.BaitBuff)) _deck?.StatusBar.BuffInfoArea.BaitBuffButtonModule.OnBaitButton_Click();
    }

    void AddWatches()
    {
        AddInjected(new ToastImagePopupController());
        AddInjected(new OfferDesk());
        var notices = new NotificationController();
        // Bound as well as added, so that others can resolve it from the container to send
        // messages.
        Container.BindInstance(notices);
        AddInjected(notices);
        AddInjected(new PlayTimeWatch());
    }

    void AddInjected(SceneObject child)
    {
        // Injection comes first because OnStart relies on it: NotificationController, for one,
        // gives up there when its _serverClient is null.
        Container.Inject(child);
        AddChild(child);
    }

    static async Task OfferRetryAsync()
    {
        // Trying again goes by way of the title scene instead of restarting this one in place;
        // declining quits.
        if (await Notice.AskToRetryAsync(LocalizeHelper.FromDescription("DESC_START_FAILED"))) NavigationHelper.ChangeScene(Scene.Title);
        else AppHelper.Quit();
    }
}
