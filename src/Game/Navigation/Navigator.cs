using Quellor.Engine;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Settings;

namespace Quellor.Game.Navigation;

/// <summary>Makes a view from its template, alive below the parent.</summary>
public delegate Task<ViewController> SpawnAsyncEventHandler(string templateName, UiObject parent);

public delegate void DespawnEventHandler(ViewController view);

/// <summary>
/// What every navigator does, however it orders its views: the layers they lie in, the transitions that lock touches and the back key,
/// and a view's way from its template to its end. It owns all views on screen and outlives the scenes, so there is one at a time.
/// </summary>
public abstract class Navigator : UiObject, INavigation
{
    /// <summary>Off their place, but still to hand over their answer and to be destroyed once the transition is over.</summary>
    readonly List<ViewDescription> _leaving = [];
    readonly UiObject _transitionProgressObject;
    bool _isBackKeyLocked, _isBackKeyMissed;
    int _transitionLockCount;

    protected Navigator()
    {
        Anchor = Anchor.Fill;
        Children =
        [
            ContentViewGroup = new UiObject("ContentGroup")
            {
                Anchor = Anchor.Fill, SortingOrder = SortingOrders.Content,
                Children =
                [
                    TransitionCanvas = new UiObject("Canvas (Transition)")
                    {
                        Anchor = Anchor.Fill, SortingOrder = SortingOrders.Transition, Children = [FadeTransition = new TransitionController()],
                    },
                ],
            },
            UpperViewGroup = new UiObject("UpperGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.Upper },
            PopupViewGroup = new UiObject("PopupGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.Popup },
            _transitionProgressObject = new TouchLock { Name = "TouchBlocker", KeepsPress = true, SortingOrder = SortingOrders.TouchBlocker },
            SystemViewGroup = new UiObject("SystemGroup") { Anchor = Anchor.Fill, SortingOrder = SortingOrders.System },
        ];
    }

    /// <summary>Set once at start.</summary>
    public SpawnAsyncEventHandler? SpawnAsync { get; set; }
    public DespawnEventHandler? Despawn { get; set; }

    public event Action<string, ViewController>? Push;
    public event Action<string, ViewController>? Pushed;
    public event Action<string, ViewController>? Showed;
    public event Action<string>? Popped;

    public UiObject ContentViewGroup { get; }
    /// <summary>Above the pages: status bar, tutorial and activities.</summary>
    public UiObject UpperViewGroup { get; }
    public UiObject SystemViewGroup { get; }
    public UiObject TransitionCanvas { get; }
    public TransitionController FadeTransition { get; }

    /// <summary>The one on duty.</summary>
    protected static Navigator? Current { get; private set; }

    protected UiObject PopupViewGroup { get; }

    /// <summary>The view that the back key means.</summary>
    protected abstract ViewDescription? Top { get; }

    public abstract Task PopAsync(bool restoreLast = true, TransitionType transitionType = TransitionType.None);
    public abstract Task PopAsync(ViewController view, bool restoreLast = true, TransitionType transitionType = TransitionType.None);
    public abstract Task PopSystemAsync();
    public abstract Task PopSystemAsync(ViewController dialog);

    public void LockTouch(bool active) => _transitionProgressObject.Active = active;

    public void LockBackKey(bool locked) => _isBackKeyLocked = locked;

    public bool IsBackKeyPressed() => GameLoop.Current.Keys.WentDown(Key.Escape);

    public void ProcessBackKey()
    {
        if (!_isBackKeyLocked && !ConfigHelper.OnSavePower && Top?.View is { } view && view.IsActiveBackKey()) view.BackKey();
    }

    public async Task BeginTransitionAsync(TransitionType type)
    {
        if (type is not (TransitionType.None or TransitionType.Fade)) throw new ArgumentOutOfRangeException(GetType().Name, type.ToString());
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
        if (Current is { IsAlive: true } first && first != this)
        {
            Log.Warning(GetType().Name, "There is a navigator already");
            Destroy();
            return;
        }
        Current = this;
        Stage!.Keep(this);
    }

    protected override void OnUpdate()
    {
        if (!IsBackKeyPressed()) return;
        _isBackKeyMissed |= _transitionLockCount > 0;
        ProcessBackKey();
    }

    /// <summary>Whether the back key was pressed in vain since this was last asked.</summary>
    protected bool TakeMissedBackKey()
    {
        var isMissed = _isBackKeyMissed;
        _isBackKeyMissed = false;
        return isMissed;
    }

    protected void SetTransitionLocks(int count)
    {
        _transitionLockCount = Math.Max(0, count);
        LockTouch(_transitionLockCount > 0);
        LockBackKey(_transitionLockCount > 0);
    }

    /// <summary>Whatever the transition blocks is free again afterwards, also when the change fails.</summary>
    protected async Task BehindTransitionAsync(TransitionType type, Func<Task> change)
    {
        await BeginTransitionAsync(type);
        try
        {
            await change();
        }
        finally
        {
            await EndTransitionAsync(type);
        }
    }

    /// <summary>Loads a scene, starts it and has its first page opened.</summary>
    /// <returns>The scene's controller, if it has one.</returns>
    protected async Task<SceneController?> LoadSceneAsync(Configuration scene, Func<Configuration, Task<ViewController>> open)
    {
        // The old scene's views are destroyed, and the cover is on the screen, before the work begins.
        await Frame.Next(Life);
        if (Scenes.Load(scene.Name) is not { } controller) return null;
        await controller.InitializeAsync(scene.Parameters);
        if (controller.GetRootViewConfiguration() is not { } root) return controller;
        foreach (var (key, value) in scene.Parameters) root.Parameters.Add(key, value);
        (await open(root)).TransitionComplete();
        return controller;
    }

    protected async Task<ViewDescription> CreateViewDescAsync(Configuration configuration)
    {
        var parent = GetLayerTransform(configuration.Layer);
        ArgumentNullException.ThrowIfNull(SpawnAsync);
        var view = await SpawnAsync(configuration.TemplateName, parent);
        view.Navigation = this;
        view.Active = true;
        (view.Anchor, view.AnchoredPosition, view.SizeDelta, view.Scale) = (Anchor.Fill, default, default, new(1));
        return new ViewDescription(configuration.Layer, configuration.Name, view);
    }

    protected async Task PushAndShowView(ViewDescription entry, Parameters parameters)
    {
        Push?.Invoke(entry.Name, entry.View);
        entry.View.Push(parameters);
        Pushed?.Invoke(entry.Name, entry.View);
        await entry.View.ShowAsync();
        Showed?.Invoke(entry.Name, entry.View);
    }

    protected void ReleaseViewDesc(ViewDescription entry)
    {
        _leaving.Add(entry);
        try
        {
            entry.View.Pop();
        }
        finally
        {
            entry.View.Active = false;
            Log.Verbose(GetType().Name, "Pop : " + entry.Name);
            Popped?.Invoke(entry.Name);
        }
    }

    /// <summary>For the end of a scene. Whoever waits for the view's answer is cancelled: what he would do next is gone too.</summary>
    protected void ReleaseUnanswered(ViewDescription entry)
    {
        try
        {
            entry.View.ForceHide();
            ReleaseViewDesc(entry);
        }
        catch (Exception error)
        {
            Log.Error(GetType().Name, error);
        }
        _leaving.Remove(entry);
        DespawnView(entry.View);
    }

    /// <summary>Popups hand over their answers here, so this comes before their destruction.</summary>
    protected void FinishLeaving()
    {
        while (_leaving.Count > 0)
        {
            var view = _leaving[0].View;
            _leaving.RemoveAt(0);
            try
            {
                view.PopComplete();
            }
            catch (Exception error)
            {
                Log.Error(GetType().Name, error);
            }
            DespawnView(view);
        }
    }

    void DespawnView(ViewController view)
    {
        ArgumentNullException.ThrowIfNull(Despawn);
        Despawn(view);
    }

    UiObject GetLayerTransform(ContentLayer layer) => layer switch
    {
        ContentLayer.Page => ContentViewGroup,
        ContentLayer.Popup => PopupViewGroup,
        ContentLayer.System => SystemViewGroup,
        ContentLayer.Custom => this,
        _ => throw new ArgumentException(null, nameof(layer)),
    };
}
