using Quellor.Art.Core;
using Quellor.Engine;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;
using Quellor.Game.Ui.Effects;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>Makes a view from its template, alive below the parent.</summary>
public delegate Task<ViewController> SpawnAsyncEventHandler(string templateName, UiObject parent);

public delegate void DespawnEventHandler(ViewController view);

/// <summary>
/// The one navigator: it owns all views on screen and outlives the scenes. This file holds its parts and locks; the changes of its
/// stacks and of the scene stand beside it.
/// </summary>
public sealed partial class SingleNavigation : UiObject, INavigation
{
    const string Category = "SingleNavigation";

    readonly UiObject _contentViewGroup, _popupViewGroup, _systemViewGroup, _transitionProgressObject;
    /// <summary>Toasts are written on light paper.</summary>
    static readonly SKColor DefaultToastColor = Theme.Ink;

    bool _isBackKeyLocked;
    int _transitionLockCount;

    public SingleNavigation()
    {
        Anchor = Anchor.Fill;
        Children =
        [
            _contentViewGroup = new UiObject("ContentGroup")
            {
                Anchor = Anchor.Fill, SortingOrder = SortingOrders.Content,
                Children =
                [
                    TransitionCanvas = new UiObject("Canvas (Transition)")
                    {
                        Anchor = Anchor.Fill, SortingOrder = SortingOrders.Transition,
                        Children =
                        [
                            MapChangeTransition = new SeaCover { Name = "MapChangeTransition" },
                            SecretSeaTransition = new SeaCover(secret: true) { Name = "SecretSeaTransition" },
                            FadeTransition = new TransitionController(),
                        ],
                    },
                ],
            },
            UpperViewGroup = new UiObject("UpperGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.Upper },
            _popupViewGroup = new UiObject("PopupGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.Popup },
            _transitionProgressObject = new UiObject("TouchBlocker") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.TouchBlocker, TakesTouches = true, Active = false },
            NetworkProgress = new NetworkProgressController { SortingOrder = SortingOrders.NetworkProgress },
            _systemViewGroup = new UiObject("SystemGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.System },
            ToastPopups = new ToastMessagePopupController { SortingOrder = SortingOrders.Toast },
            Toast = new ToastMessageRichTextController { SortingOrder = SortingOrders.Toast },
            new GlobalTouchEffectController { SortingOrder = SortingOrders.Toast },
        ];
    }

    /// <summary>None before the game has made its navigator.</summary>
    public static SingleNavigation? Instance { get; private set; }

    /// <summary>Set once at start.</summary>
    public SpawnAsyncEventHandler? SpawnAsync { get; set; }
    public DespawnEventHandler? Despawn { get; set; }

    /// <summary>Above the pages: status bar, tutorial and activities.</summary>
    public UiObject UpperViewGroup { get; }
    public UiObject ContentViewGroup => _contentViewGroup;
    public UiObject SystemViewGroup => _systemViewGroup;
    public UiObject TransitionCanvas { get; }
    public TransitionController FadeTransition { get; }
    public SeaCover MapChangeTransition { get; }
    public SeaCover SecretSeaTransition { get; }
    public NetworkProgressController NetworkProgress { get; }
    public ToastMessageRichTextController Toast { get; }
    public ToastMessagePopupController ToastPopups { get; }

    public void LockTouch(bool active) => _transitionProgressObject.Active = active;

    public void LockBackKey(bool locked) => _isBackKeyLocked = locked;

    public bool IsBackKeyPressed() => GameLoop.Current.Keys.WentDown(Key.Escape);

    public void ProcessBackKey()
    {
        if (!_isBackKeyLocked && !ConfigHelper.OnSavePower && Top?.View is { } view && view.IsActiveBackKey()) view.BackKey();
    }

    /// <param name="duration">Seconds between coming and going.</param>
    public void PushToastMessage(string message, float duration = 2, SKColor? color = null)
    {
        Toast.SetTextColor(color ?? DefaultToastColor);
        Toast.ShowAsync(message, duration).Forget();
    }

    public static Parameters SpawnParam() => ParametersPool.Get();

    public static void DespawnParam(Parameters? parameters) => ParametersPool.Release(parameters);

    public async Task BeginTransitionAsync(TransitionType type)
    {
        if (type is not (TransitionType.None or TransitionType.Fade)) throw new ArgumentOutOfRangeException(nameof(SingleNavigation), type.ToString());
        SetTransitionLocks(_transitionLockCount + 1);
        if (type != TransitionType.Fade) return;
        try
        {
            await FadeTransition.ShowAsync();
        }
        catch
        {
            SetTransitionLocks(_transitionLockCount - 1);
            throw;
        }
    }

    public async Task EndTransitionAsync(TransitionType type)
    {
        if (type is not (TransitionType.None or TransitionType.Fade)) throw new ArgumentOutOfRangeException(nameof(type), type, null);
        try
        {
            if (type == TransitionType.Fade) await FadeTransition.HideAsync();
        }
        finally
        {
            SetTransitionLocks(_transitionLockCount - 1);
        }
    }

    protected override void OnCreated()
    {
        if (Instance is { IsAlive: true } first && first != this)
        {
            Log.Warning(Category, "There is a navigator already");
            Destroy();
            return;
        }
        Instance = this;
        Stage!.Keep(this);
    }

    protected override void OnUpdate()
    {
        if (IsBackKeyPressed()) ProcessBackKey();
    }

    void SetTransitionLocks(int count)
    {
        _transitionLockCount = Math.Max(0, count);
        LockTouch(_transitionLockCount > 0);
        LockBackKey(_transitionLockCount > 0);
    }

    UiObject GetLayerTransform(ContentLayer layer) => layer switch
    {
        ContentLayer.Page => _contentViewGroup,
        ContentLayer.Popup => _popupViewGroup,
        ContentLayer.System => _systemViewGroup,
        ContentLayer.Custom => this,
        _ => throw new ArgumentException(null, nameof(layer)),
    };
}
