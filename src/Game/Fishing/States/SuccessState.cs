/*
 * Closes a fight: OnEnter takes the result and finishes the character's part, then OnExecuteAsync
 * books the catch and moves to the phase that CatchFish names, or stays here when that is Null.
 */
using Quellor.Engine;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.States;

public sealed class SuccessState(GameCharacterController character) : FishingStateBase(FishingFsmState.Success)
{
    protected override void OnEnter()
    {
        Log.Verbose(nameof(SuccessState), $"End game reason: {ShareData.EndGameReason}");
        ShareData.FightResult();
        character.Finish();
    }

    protected override Task OnExecuteAsync(CancellationToken token)
    {
        var next = ModeManager.CatchFish();
        Log.Debug(nameof(SuccessState), $"NextState = {next}");
        // An event that is complete stays here until its page takes over.
        if (next != FishingFsmState.Null) ChangeState(next);
        return Task.CompletedTask;
    }
}
