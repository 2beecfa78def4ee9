namespace Quellor.Game.Fishing.States;

/// <summary>A new stage on the spot: the angler is well again.</summary>
public sealed class ChangeStageState() : FishingStateBase(FishingFsmState.ChangeStage)
{
    protected override void OnEnter() => ModeManager.ChangeStage();

    protected override Task OnExecuteAsync(CancellationToken token)
    {
        ChangeState(FishingFsmState.Casting);
        return Task.CompletedTask;
    }
}
