using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Server;
using R3;

namespace Quellor.Game.Fishing.Modes;

/// <summary>
/// Drives the fishing: sets up each trip, and changes map and mode. Trips and changes follow each other and never overlap; whatever
/// goes wrong in one of them, the angler fishes on afterwards.
/// </summary>
public sealed class GameManager : IDisposable
{
    /// <summary>Game seconds; a departure takes about five.</summary>
    const double LongestDeparture = 15;

    readonly Container _container;
    readonly FishingShareData _shareData;
    readonly ProgressViewModel _progressViewModel;
    readonly GameEnvironmentViewController _gameEnvironmentViewController;
    readonly IFishingScreens _screens;
    readonly GameTransitionController _transition;
    readonly CompositeDisposable _disposable;
    Task _lastWork = Task.CompletedTask;
    bool _isSetUp;
    bool _onChangingMap;

    public GameManager(
        Container container, AsyncMessageBroker asyncMessageBroker, FishingShareData shareData, ProgressViewModel progressViewModel,
        GameEnvironmentViewController gameEnvironmentViewController, IFishingScreens screens, GameTransitionController transition)
    {
        _container = container;
        _shareData = shareData;
        _progressViewModel = progressViewModel;
        _gameEnvironmentViewController = gameEnvironmentViewController;
        _screens = screens;
        _transition = transition;
        CurrentMode = NewNormalMode();
        _disposable = new CompositeDisposable(
            asyncMessageBroker.Subscribe<ChangeProgressMessage>(message => InTurnAsync(() => ChangeProgressAsync(message.Deinit))),
            MessageBrokerHelper.Receive<ServerDisconnectMessage>().Subscribe(_ => CurrentMode.StopFsm()));
    }

    /// <summary>The visit is over.</summary>
    public bool IsDisposed { get; private set; }

    /// <summary>What is played now.</summary>
    public IGameModeManager CurrentMode { get; private set; }

    /// <summary>Sails to another stage. A second wish while one is being fulfilled is ignored.</summary>
    public Task ForceMapChangeAsync(int mapIndex, int stage) => ChangeUnderCoverAsync(_screens.CoverMapChange, async () =>
    {
        await ChangeModeAsync(NewNormalMode, beforeSailing: () =>
        {
            _progressViewModel.GotoNormalModeSpecificStage(mapIndex, stage, 1);
            // Whoever chose a new place doesn't want to stay at the old one.
            ConfigHelper.ProceedIndefinitely = false;
        });
        await ChangeProgressAsync(true);
    });

    /// <summary>
    /// Sails to an event. Done as soon as the event's mode is the current one: its sea is painted while the caller takes the ticket.
    /// </summary>
    /// <returns>False when the event didn't begin: another change is under way, or it could not be set up.</returns>
    public async Task<bool> ChangeSecretSeaModeAsync(GameMode gameMode, int stage, object? userData = null)
    {
        if (_onChangingMap || _container.ResolveAll<EventSea>().LastOrDefault(sea => sea.Mode == gameMode) is not { } sea) return false;
        var begun = new TaskCompletionSource<bool>();
        ChangeUnderCoverAsync(_screens.CoverSecretSeaChange, async () =>
        {
            try
            {
                begun.SetResult(await ChangeModeAsync(() =>
                {
                    var mode = sea.Create(_container);
                    sea.Prepare(_container, stage, userData);
                    return mode;
                }));
            }
            finally
            {
                begun.TrySetResult(false);
            }
            await ChangeProgressAsync(true);
        }).Forget();
        return await begun.Task;
    }

    /// <summary>Leaves an event for the place where the usual fishing stands.</summary>
    public Task ReturnToNormalModeAsync() => InTurnAsync(async () =>
    {
        if (CurrentMode is NormalModeManager) return;
        // The deck belongs to the usual sea: it must not stand before the event's.
        await TryAsync(() => _transition.DoFadeInAsync(GameTransitionType.BackwardToUI));
        // Pages that the player has opened meanwhile stay.
        await ChangeModeAsync(NewNormalMode, fade: GameTransitionType.BackwardToUI);
        await ChangeProgressAsync(true);
    });

    public void Dispose()
    {
        IsDisposed = true;
        _disposable.Dispose();
        CurrentMode.Dispose();
    }

    async Task ChangeUnderCoverAsync(Action<bool> cover, Func<Task> change)
    {
        if (_onChangingMap) return;
        _onChangingMap = true;
        cover(true);
        try
        {
            await InTurnAsync(change);
        }
        finally
        {
            _onChangingMap = false;
            cover(false);
        }
    }

    /// <summary>The ship leaves the old mode's sea. A new mode that can't be made is replaced by the usual fishing, and the answer is false.</summary>
    async Task<bool> ChangeModeAsync(Func<IGameModeManager> create, Action? beforeSailing = null, GameTransitionType fade = GameTransitionType.ForwardToUI)
    {
        CurrentMode.StopFsm();
        Try(CurrentMode.GameModeFinished);
        await TryAsync(_screens.GoBackHomeAsync);
        Try(beforeSailing);
        await TryAsync(() => SailOffAsync(fade));
        CurrentMode.Dispose();
        IGameModeManager? made = null;
        Try(() => made = create());
        CurrentMode = made ?? NewNormalMode();
        return made is not null;
    }

    async Task SailOffAsync(GameTransitionType fade)
    {
        _shareData.GameTransitionType = fade;
        using var patience = new CancellationTokenSource();
        var departed = CurrentMode.WaitUntilStateExitAsync(FishingFsmState.ChangeMap, patience.Token);
        var late = Frame.Delay(LongestDeparture, patience.Token).AsTask();
        CurrentMode.PlayFsm(FishingFsmState.ChangeMap);
        await Task.WhenAny(departed, late);
        patience.Cancel();
    }

    /// <summary>Sets up a trip from the first to the last; the machine then plays it from the ship's arrival on.</summary>
    async Task ChangeProgressAsync(bool withDeinit)
    {
        if (IsDisposed) return;
        if (withDeinit || _isSetUp)
        {
            CurrentMode.StopFsm();
            await TryAsync(_gameEnvironmentViewController.DeinitializeAsync);
        }
        _isSetUp = true;
        _shareData.IsAtEvent = CurrentMode.Mode != GameMode.Normal;
        Try(() =>
        {
            CurrentMode.Initialize();
            _gameEnvironmentViewController.Initialize(CurrentMode.MapIndex, CurrentMode.FishAppearanceMapIndex);
        });
        _shareData.GameTransitionType = GameTransitionType.ForwardToUI;
        await TryAsync(_gameEnvironmentViewController.StartAsync);
        if (!IsDisposed) CurrentMode.PlayFsm(FishingFsmState.ShipArrival);
    }

    async Task InTurnAsync(Func<Task> work)
    {
        var before = _lastWork;
        var done = new TaskCompletionSource();
        _lastWork = done.Task;
        try
        {
            await before;
            await work();
        }
        finally
        {
            done.SetResult();
        }
    }

    static void Try(Action? step)
    {
        try
        {
            step?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error(nameof(GameManager), error);
        }
    }

    /// <summary>A step that fails is named in the log, and the next one follows.</summary>
    static async Task TryAsync(Func<Task> step)
    {
        try
        {
            await step();
        }
        catch (Exception error)
        {
            Log.Error(nameof(GameManager), error);
        }
    }

    IGameModeManager NewNormalMode() => GameModeManagerInstaller.Create<NormalModeManager>(_container);
}
