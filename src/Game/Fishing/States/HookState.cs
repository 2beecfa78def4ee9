/*
 * Leads from the bite to the fight: the entry sets camera, angler and fountain, then the work
 * waits for the angler's hook signal and asks for InFighting.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;
using R3;

namespace Quellor.Game.Fishing.States;

/// <summary>The fish bites.</summary>
public sealed class HookState(GameCharacterController character, GameFollowCameraController camera) : FishingStateBase(FishingFsmState.Hook)
{
    protected override void OnEnter()
    {
        camera.SetCamera(CameraFlowState.Hooking);
        character.SetupHook();
        ShareData.GameSea.PlaySeaFaceFountain(character.RodEndPoint, ShareData.TargetFishController!);
    }

    protected override async Task OnExecuteAsync(CancellationToken token)
    {
        // What it is now doesn't count: the next word does.
        var hooked = character.HookAwaitProp.Skip(1).FirstAsync(token);
        ModeManager.CreateFightingEntities();
        // Not awaited, so the fish moves while the signal is waited for. It gets the phase's
        // token, and InFightingState starts the movement anew.
        ShareData.TargetFishController!.FightingMoveAsync(character.LurePoint.WorldPosition, token).Forget();
        await SignalAsync(hooked, token);
        character.SeaFacePoint.Active = false;
        ChangeState(FishingFsmState.InFighting);
    }
}
