using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

/// <summary>The tired fish lets itself be led to the ship before it is landed.</summary>
public sealed class WaitForLandingPointState(GameCharacterController character) : FishingStateBase(FishingFsmState.WaitForLandingPoint)
{
    protected override void OnEnter() => character.SetupWaitForLanding();

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        await SignalAsync(ShareData.TargetFishController!.SetupWaitForLandingAsync(token), token);
        await Frame.Next(token);
        ChangeState(FishingFsmState.Landing);
    }
}
