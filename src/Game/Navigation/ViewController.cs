using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using R3;

namespace Quellor.Game.Navigation;

/// <summary>
/// Base of every page, popup, dialog, tab sheet and panel. A view is made anew for each push and destroyed after its pop.
/// <para>
/// To write one: return what it shows from <see cref="Build"/>, where injected members can be used already; read the parameters and
/// subscribe in <see cref="OnPush"/>; register its template with <c>ViewTemplates.Add&lt;ExitPopupController&gt;()</c>.
/// <c>MessagePopupController</c> is a small complete example.
/// </para>
/// <para>
/// Steps of a push: OnPrepareAsync, OnPush, OnShowAsync, OnTransitionComplete; of a pop: OnHideAsync, OnPop, OnPopComplete.
/// Never await a push or pop inside one of them: the navigator does one thing at a time, so the view would wait for itself. Start it
/// with <c>Forget()</c>, or from OnTransitionCompleteAsync.
/// </para>
/// </summary>
public abstract class ViewController : UiObject
{
    readonly List<SubViewController> _subViews = [];
    CancellationTokenSource? _cts;
    Subject<Unit>? _onPopped, _onHide;
    bool _activatedBackKey = true;
    bool _isBuilt;
    // The last show or hide asked for wins; an older one that is still playing then changes nothing any more.
    bool _isWanted;
    int _turn;

    protected ViewController() => Anchor = Anchor.Fill;

    /// <summary>For a panel inside another view: whether it is shown and hidden together with it.</summary>
    public bool IsShowOnPushed { get; set; } = true;
    /// <summary>Plays when the view comes and goes. It sits on this object, unless it was put on a part of it.</summary>
    public ViewControllerEffector? Effector { get; set; }
    public INavigation? Navigation { get; set; }

    /// <summary>Of the scene's root view alone: others were pushed over it. Any other asks <see cref="NavigationHelper.IsCovered"/>.</summary>
    public bool IsBackground { get; private set; }
    public bool Pushed { get; private set; }
    public bool Showed { get; private set; }
    /// <summary>Cancelled when the view is popped: for all the work that belongs to it.</summary>
    public CancellationToken Token => Cts.Token;
    public CancellationTokenSource Cts => _cts ??= new CancellationTokenSource();
    public bool IsCancellationRequested => Cts.IsCancellationRequested;

    /// <summary>What the view shows, from back to front.</summary>
    protected virtual IReadOnlyList<UiObject> Build() => [];

    protected virtual Task OnPrepareAsync(Parameters parameters) => Task.CompletedTask;
    protected virtual void OnPush(Parameters? parameters) => Pushed = true;
    protected virtual Task OnShowAsync() => Task.CompletedTask;
    protected virtual Task OnHideAsync() => Task.CompletedTask;
    protected virtual void OnPopComplete() { }
    /// <param name="viewName">The view that was popped from above this one.</param>
    protected virtual Task OnForegroundingAsync(string viewName) => Task.CompletedTask;
    protected virtual void OnForeground(string viewName) { }
    protected virtual void OnBackground(string viewName) { }
    protected virtual void OnTransitionComplete() { }
    protected virtual Task OnTransitionCompleteAsync() => Task.CompletedTask;
    protected virtual void OnBackKey() => Navigation?.PopAsync(this).Forget();

    protected virtual void OnPop()
    {
        if (Effector is { Owner.ActiveInHierarchy: true }) Effector.ForceHide();
        _cts?.Cancel();
        _onPopped?.OnNext(Unit.Default);
        _cts?.Dispose();
        _cts = null;
        Pushed = false;
    }

    public Task PrepareAsync(Parameters parameters) =>
        Task.WhenAll([OnPrepareAsync(parameters), .. _subViews.Select(view => view.PrepareAsync(parameters))]);

    public void Push(Parameters? parameters)
    {
        IsBackground = false;
        OnPush(parameters);
        foreach (var view in _subViews) view.Push(parameters);
    }

    public async Task ShowAsync()
    {
        if (Showed && _isWanted) return;
        if (await ChangeAsync(true, () => [Effector?.ShowAsync(Token) ?? Task.CompletedTask, OnShowAsync(), .. ShownWithThis.Select(view => view.ShowAsync())]))
            Showed = true;
    }

    public async Task HideAsync()
    {
        if (!Showed && !_isWanted) return;
        if (!await ChangeAsync(false, () => [Effector?.HideAsync(Token) ?? Task.CompletedTask, OnHideAsync(), .. ShownWithThis.Select(view => view.HideAsync())]))
            return;
        _onHide?.OnNext(Unit.Default);
        Showed = false;
    }

    public void ForceShow()
    {
        (_isWanted, _turn) = (true, _turn + 1);
        Effector?.ForceShow();
        Showed = true;
    }

    public void ForceHide()
    {
        (_isWanted, _turn) = (false, _turn + 1);
        Effector?.ForceHide();
        _onHide?.OnNext(Unit.Default);
        Showed = false;
    }

    public void Pop()
    {
        foreach (var view in _subViews) view.Pop();
        OnPop();
    }

    public void PopComplete()
    {
        foreach (var view in _subViews) view.PopComplete();
        OnPopComplete();
    }

    public Task ForegroundingAsync(string viewName)
    {
        IsBackground = false;
        return OnForegroundingAsync(viewName);
    }

    public void Foregrounded(string viewName) => OnForeground(viewName);

    public void Background(string viewName)
    {
        IsBackground = true;
        OnBackground(viewName);
    }

    public void TransitionComplete()
    {
        OnTransitionComplete();
        OnTransitionCompleteAsync().Forget();
    }

    public void BackKey() => OnBackKey();
    public bool IsActiveBackKey() => _activatedBackKey;
    public void SetActiveBackKey(bool active) => _activatedBackKey = active;
    public void SetSortingOrder(int order) => SortingOrder = order;
    public int GetSortingOrder() => SortingOrder ?? 0;

    /// <summary>Emits at each pop, before the pop's transition ends.</summary>
    public Observable<Unit> OnPopAsObservable() => _onPopped ??= new Subject<Unit>();

    public Observable<Unit> OnHideAsObservable() => _onHide ??= new Subject<Unit>();

    public void AddSubView(SubViewController view)
    {
        if (_subViews.Contains(view)) Log.Warning(nameof(ViewController), view.Name + " is already attached!");
        else _subViews.Add(view);
    }

    /// <summary>Called by the container once all [Inject] members are filled; what is built here is injected next.</summary>
    protected void Construct()
    {
        if (_isBuilt) return;
        _isBuilt = true;
        foreach (var part in Build()) AddChild(part);
    }

    protected override void OnCreated()
    {
        Construct();
        if (Effector is { Owner: null }) Add(Effector);
        FindSubViews(this);
    }

    protected override void OnDestroyed()
    {
        _cts?.Cancel();
        _cts?.Dispose();
        _cts = null;
        _onPopped?.OnCompleted();
        _onHide?.OnCompleted();
    }

    IEnumerable<SubViewController> ShownWithThis => _subViews.Where(view => view.IsShowOnPushed);

    /// <summary>Runs all parts side by side. False when a later show or hide has taken over.</summary>
    async Task<bool> ChangeAsync(bool shown, Func<Task[]> start)
    {
        _isWanted = shown;
        var turn = ++_turn;
        try
        {
            await Task.WhenAll(start());
            return turn == _turn;
        }
        catch when (turn == _turn)
        {
            _isWanted = Showed;
            throw;
        }
    }

    void FindSubViews(SceneObject above)
    {
        foreach (var child in above.Children)
            if (child.Get<ViewControllerElement>() is { IgnoreManaged: true }) continue;
            else if (child is SubViewController view) AddSubView(view);
            else FindSubViews(child);
    }
}
