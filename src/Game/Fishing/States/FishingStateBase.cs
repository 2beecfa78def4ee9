using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Modes;

namespace Quellor.Game.Fishing.States;

/// <summary>
/// One phase of fishing. Its work runs from its entry to its exit and usually ends by asking for the next phase; the exit cancels
/// what is still going on.
/// </summary>
public abstract class FishingStateBase(FishingFsmState name)
{
    /// <summary>Far longer than any clip: whoever waits that long has missed the signal.</summary>
    const double LongestSignal = 8;

    CancellationTokenSource? _cts;

    [Inject] protected IGameModeManager ModeManager { get; private set; } = null!;
    [Inject] protected FishingShareData ShareData { get; private set; } = null!;

    public FishingFsmState Name { get; } = name;
    public bool Activated { get; private set; }

    internal FishingFsm Fsm { get; set; } = null!;

    public void Enter()
    {
        CancelToken();
        _cts = new CancellationTokenSource();
        Activated = true;
        OnEnter();
    }

    /// <summary>Ends quietly with the phase. Work that something else has cancelled has failed.</summary>
    public async Task ExecuteAsync()
    {
        // The entry itself may have ended the run.
        if (_cts is null) return;
        var phase = _cts.Token;
        try
        {
            await OnExecuteAsync(phase);
        }
        catch (OperationCanceledException) when (phase.IsCancellationRequested)
        {
        }
    }

    public void Exit()
    {
        if (!Activated) return;
        Activated = false;
        try
        {
            OnExit();
        }
        finally
        {
            CancelToken();
        }
    }

    protected virtual void OnEnter()
    {
    }

    protected virtual Task OnExecuteAsync(CancellationToken token) => Task.CompletedTask;

    protected virtual void OnExit()
    {
    }

    protected void ChangeState(FishingFsmState state) => Fsm.ChangeState(state);

    /// <summary>Waits for a signal of the actors, but not for ever: fishing goes on without it.</summary>
    protected async Task SignalAsync(Task signal, CancellationToken token)
    {
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(token);
        var late = Frame.Delay(LongestSignal, patience.Token).AsTask();
        var first = await Task.WhenAny(signal, late);
        patience.Cancel();
        token.ThrowIfCancellationRequested();
        if (first == late) Log.Warning(GetType().Name, "went on without the signal that it waited for");
        else await signal;
    }

    void CancelToken()
    {
        _cts?.Cancel();
        _cts?.Dispose();
        _cts = null;
    }
}
