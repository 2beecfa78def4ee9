using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Game.Foundation;

/// <summary>
/// Runs a long, awaited flow whose states are named async methods, one at a time and a frame apart. A state names its successor and
/// returns; it can't name itself, so retries are loops inside it.
/// </summary>
public abstract class ReactiveAsyncFsm : Component
{
    readonly Dictionary<string, Func<CancellationToken, Task>> _cachedStateSet = [];
    string _currentStateName = "";
    string _nextStateName = "";
    string _fsmName = "AsyncFsm";
    CancellationTokenSource? _cts;

    /// <summary>Log the entry and exit of each state.</summary>
    public bool LogPrint { get; set; }

    /// <summary>False as soon as the present state has a successor.</summary>
    protected bool IsExecuteState { get; private set; }

    public string GetCurrentState() => _currentStateName;

    public void StartFsm(string initState)
    {
        Log.Verbose(nameof(ReactiveAsyncFsm), $"{Owner.Name} StartFsm {initState}");
        EndRun();
        _cts = new CancellationTokenSource();
        _currentStateName = "";
        ChangeState(initState);
        FsmMainAsync(_cts.Token).Forget();
    }

    public void StopFsm()
    {
        Log.Verbose(nameof(ReactiveAsyncFsm), $"{Owner.Name} StopFsm");
        IsExecuteState = false;
        EndRun();
    }

    public void ChangeState(string newState)
    {
        if (!_cachedStateSet.ContainsKey(newState)) throw new ArgumentException(newState + "不存在.");
        if (newState == _currentStateName) return;
        IsExecuteState = false;
        _nextStateName = newState;
    }

    protected void RegisterState(string stateName, Func<CancellationToken, Task> method) => _cachedStateSet.TryAdd(stateName, method);

    protected void SetFsmName(string name) => _fsmName = name;

    /// <summary>For a state that waits until somebody else changes it.</summary>
    protected virtual async Task Idle()
    {
        do await Frame.Next(_cts?.Token ?? new CancellationToken(true));
        while (IsExecuteState);
    }

    protected override void OnDestroyed() => StopFsm();

    async Task FsmMainAsync(CancellationToken token)
    {
        Log.Verbose(nameof(ReactiveAsyncFsm), Owner.Name + " FsmMain");
        while (!token.IsCancellationRequested)
        {
            if (_nextStateName.Length == 0)
            {
                Log.Error(_fsmName, $"{Owner.Name} stops: {_currentStateName} has named no successor");
                return;
            }
            (_currentStateName, _nextStateName, IsExecuteState) = (_nextStateName, "", true);
            if (LogPrint) Log.Verbose(_fsmName, "Enter : " + _currentStateName);
            try
            {
                await _cachedStateSet[_currentStateName](token);
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                Log.Error(_fsmName, $"{Owner.Name} stops: {_currentStateName} failed: {error}");
                return;
            }
            if (LogPrint) Log.Verbose(_fsmName, "Exit : " + _currentStateName);
            await Frame.Next(token);
        }
    }

    void EndRun()
    {
        _cts?.Cancel();
        _cts?.Dispose();
        _cts = null;
    }
}
