using Quellor.Engine.Injection;
using Quellor.Game.Fishing.Fight;
using Quellor.Game.Fishing.States;

namespace Quellor.Game.Fishing.Modes;

/// <summary>Makes a mode with phases, a machine and a fight of its own; everything else it shares with the scene.</summary>
public static class GameModeManagerInstaller
{
    public static T Create<T>(Container scene) where T : GameModeManagerBase
    {
        var own = scene.CreateChild();
        own.BindInterfacesAndSelf<T>();
        own.BindSingle<SkillEffects>();
        own.BindSingle<FightingLogic>();
        own.BindSingle(_ => new FishingFsm(GetStates(own)));
        return own.Resolve<T>();
    }

    static FishingStateBase[] GetStates(Container own) =>
    [
        own.Instantiate<ShipArrivalState>(),
        own.Instantiate<CastingState>(),
        own.Instantiate<WaitForHookState>(),
        own.Instantiate<HookState>(),
        own.Instantiate<InFightingState>(),
        own.Instantiate<LandingState>(),
        own.Instantiate<LandingAndCastingState>(),
        own.Instantiate<SuccessState>(),
        own.Instantiate<FailureState>(),
        own.Instantiate<ShipDepartureState>(),
        own.Instantiate<ChangeStageState>(),
        own.Instantiate<ChangeMapState>(),
        own.Instantiate<ChangeMapCompleteState>(),
        own.Instantiate<IdleState>(),
    ];
}
