using Quellor.Engine;
using Quellor.Engine.Loop;
using R3;

namespace Quellor.Game.Fishing.States;

/// <summary>
/// Plays the phases of fishing, one at a time. A change asked for takes effect in the next frame; the later of two wins. Whoever
/// waits for a phase to be left goes on before the next one is entered, and may stop the machine there.
/// </summary>
public sealed class FishingFsm : IDisposable
{
    readonly Dictionary<FishingFsmState, FishingStateBase> _states;
    readonly ReactiveProperty<FishingFsmState> _currentState = new();
    readonly Subject<FishingFsmState> _stateExit = new();
    CancellationTokenSource? _cts;
    FishingFsmState _nextState;

    public FishingFsm(IEnumerable<FishingStateBase> states)
    {
        _states = states.ToDictionary(state => state.Name);
        foreach (var state in _states.Values) state.Fsm = this;
    }

    /// <summary>Tells each entry, also into the phase that went before.</summary>
    public ReadOnlyReactiveProperty<FishingFsmState> CurrentState => _currentState;

    /// <summary>The work of a phase has failed. It stays where it is until somebody takes it on from there.</summary>
    public event Action<FishingFsmState>? Failed;

    public void Play(FishingFsmState startState)
    {
        Stop();
        Log.Verbose(nameof(FishingFsm), $"{startState}로 FSM 启动!");
        _cts = new CancellationTokenSource();
        RunAsync(startState, _cts.Token).Forget();
    }

    public void Stop()
    {
        if (_cts is null)
        {
            Log.Verbose(nameof(FishingFsm), "FSM Stop : 已经请求停止.");
            return;
        }
        Log.Verbose(nameof(FishingFsm), $"FSM Stop : 当前状态{_currentState.Value}");
        var left = _currentState.Value;
        _currentState.Value = FishingFsmState.Null;
        _cts.Cancel();
        _cts.Dispose();
        _cts = null;
        if (left != FishingFsmState.Null) Exit(_states[left]);
    }

    public void ChangeState(FishingFsmState state)
    {
        if (!_states.ContainsKey(state))
        {
            Log.Error(nameof(FishingFsm), $"{state} 未注册的状态.");
            return;
        }
        if (state == _currentState.Value) return;
        Log.Verbose(nameof(FishingFsm), $"下一状态 : {state} ");
        _nextState = state;
    }

    /// <summary>Each phase as it is entered, even if it is the one that went before.</summary>
    public Observable<FishingFsmState> StateEnterAsObservable() => _currentState.Skip(1).Where(static state => state != FishingFsmState.Null);

    /// <summary>Each phase as it is left for another one. Stopping the machine tells nothing.</summary>
    public Observable<FishingFsmState> StateExitAsObservable() => _stateExit;

    /// <summary>Until the phase is entered the next time, even if it is the current one.</summary>
    public Task WaitUntilEnterAsync(FishingFsmState state, CancellationToken token) => WaitAsync(StateEnterAsObservable(), state, token);

    public Task WaitUntilExitAsync(FishingFsmState state, CancellationToken token) => WaitAsync(StateExitAsObservable(), state, token);

    public void Dispose() => Stop();

    static async Task WaitAsync(Observable<FishingFsmState> changes, FishingFsmState state, CancellationToken token)
    {
        // Goes on inside the change itself, which the streams' own awaiting doesn't.
        var change = new TaskCompletionSource();
        using var watch = changes.Where(name => name == state).Subscribe(_ => change.TrySetResult());
        using var end = token.Register(() => change.TrySetCanceled(token));
        await change.Task;
    }

    async Task RunAsync(FishingFsmState startState, CancellationToken run)
    {
        _nextState = startState;
        while (!run.IsCancellationRequested)
        {
            var name = _nextState;
            _nextState = FishingFsmState.Null;
            var state = _states[name];
            _currentState.OnNext(name);
            Log.Verbose(nameof(FishingFsm), $"Enter : {name}");
            WorkAsync(state, run).Forget();
            do await Frame.Next(run);
            while (_nextState == FishingFsmState.Null);

            Exit(state);
            _stateExit.OnNext(name);
        }
    }

    async Task WorkAsync(FishingStateBase state, CancellationToken run)
    {
        try
        {
            state.Enter();
            await state.ExecuteAsync();
        }
        catch (OperationCanceledException) when (run.IsCancellationRequested || !state.Activated)
        {
            // The fish, the angler or the whole sea went first.
        }
        catch (Exception error)
        {
            Log.Error(nameof(FishingFsm), $"{state.Name} failed: {error}");
            if (!run.IsCancellationRequested && state.Activated) Failed?.Invoke(state.Name);
        }
    }

    /// <summary>Leaving never fails: the next phase has to come.</summary>
    static void Exit(FishingStateBase state)
    {
        Log.Verbose(nameof(FishingFsm), $"Exit : {state.Name}");
        try
        {
            state.Exit();
        }
        catch (Exception error)
        {
            Log.Error(nameof(FishingFsm), $"{state.Name} failed to end: {error}");
        }
    }
}
