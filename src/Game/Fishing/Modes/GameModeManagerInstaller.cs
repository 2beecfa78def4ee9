using Quellor.Engine.Injection;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.States;

namespace Quellor.Game.Fishing.Modes;

/// <summary>Makes a mode with phases, a machine and a fight of its own; everything else it shares with the scene.</summary>
public static class GameModeManagerInstaller
{
    /// <param name="isEvent">Its fish come only when the lure is in the water.</param>
    public static T Create<T>(Container scene, bool isEvent = false) where T : GameModeManagerBase
    {
        var own = scene.CreateChild();
        own.BindInterfacesAndSelf<T>();
        own.BindSingle<SkillEffects>();
        own.BindSingle<FightingLogic>();
        own.BindSingle(_ => new FishingFsm(GetStates(own, isEvent)));
        return own.Resolve<T>();
    }

    static FishingStateBase[] GetStates(Container own, bool isEvent) =>
    [
        own.Instantiate<ShipArrivalState>(),
        isEvent ? own.Instantiate<States.MonsterState.CastingState>() : own.Instantiate<CastingState>(),
        isEvent ? own.Instantiate<States.MonsterState.WaitForHookState>() : own.Instantiate<WaitForHookState>(),
        own.Instantiate<HookState>(),
        own.Instantiate<InFightingState>(),
        own.Instantiate<WaitForLandingPointState>(),
        own.Instantiate<LandingState>(),
        isEvent ? own.Instantiate<States.MonsterState.LandingAndCastingState>() : own.Instantiate<LandingAndCastingState>(),
        own.Instantiate<SuccessState>(),
        own.Instantiate<FailureState>(),
        own.Instantiate<ShipDepartureState>(),
        own.Instantiate<ChangeStageState>(),
        own.Instantiate<ChangeMapState>(),
        own.Instantiate<ChangeMapCompleteState>(),
        own.Instantiate<IdleState>(),
    ];
}
