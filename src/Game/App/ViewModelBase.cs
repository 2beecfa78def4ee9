using R3;

namespace Quellor.Game.App;

/// <summary>
/// Holds the state of a feature for one visit to the game scene; views, use cases and systems share it. First all are initialised,
/// then all run <see cref="InitializeFinally"/>: there the others can be relied on.
/// </summary>
public abstract class ViewModelBase : IDisposable
{
    Subject<bool>? _stateChanged;

    public virtual void Initialize()
    {
    }

    public virtual void InitializeFinally()
    {
    }

    public virtual void Dispose()
    {
    }

    /// <summary>True when views must build their lists anew, false when a refresh does.</summary>
    public Observable<bool> StateChangedAsObservable() => _stateChanged ??= new Subject<bool>();

    public virtual void StateHasChanged(bool deepChange) => _stateChanged?.OnNext(deepChange);
}
