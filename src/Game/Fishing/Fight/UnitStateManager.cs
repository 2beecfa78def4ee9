/*
 * Holds what a fighter is under for a while and runs down the time of it. Add either lengthens a
 * held state or creates one, calls its Active and makes sure that a single countdown runs. On each
 * update Reduce takes off the time passed and hands what has run out to Remove, which calls
 * Inactive. Blows and damage go through the states in list order.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Fishing.Fight;

/// <summary>The states of one fighter, in the order in which they came.</summary>
public sealed class UnitStateManager(FightingDataBase owner) : IDisposable
{
    readonly List<UnitState> _states = [];
    IDisposable? _countdown;

    public IReadOnlyList<UnitState> States => _states;

    /// <param name="skillValue">Ignored when the fighter is in that state already: then it lasts longer.</param>
    public void Add(UnitStateType stateType, float duration, double skillValue)
    {
        Log.Debug(nameof(UnitStateManager), $"{stateType} {duration:N0}초간 발동");
        if (_states.Find(held => held.StateType == stateType) is { } same)
        {
            // The held state is kept and its Active isn't called again, so effects don't stack: 2
            // seconds left plus 3 new ones make 5.
            same.Duration += duration;
            return;
        }
        if (Create(stateType, skillValue) is not { } state) return;
        state.Duration = duration;
        _states.Add(state);
        state.Active(owner);
        // One subscription serves all states; Remove ends it with the last of them, and the next
        // Add starts another.
        _countdown ??= Observable.EveryUpdate().Subscribe(_ => Reduce((float)GameLoop.Current.Clock.Delta));
    }

    public void UnderAttack(AttackContext context)
    {
        // The list mustn't change during this loop, or the enumerator throws.
        foreach (var state in _states) state.UnderAttack(context);
    }

    public BigInteger ApplyDamage(BigInteger damage)
    {
        foreach (var state in _states) damage = state.ApplyDamage(damage);
        return damage;
    }

    /// <summary>Takes every state back: what it changed may be the player's for good.</summary>
    public void Dispose()
    {
        while (_states.Count > 0) Remove(_states[^1]);
    }

    void Reduce(float seconds)
    {
        for (var i = 0; i < _states.Count; i++) _states[i].Duration -= seconds;
        // Stepping back after a removal keeps the state that slides into the gap from being
        // skipped: if the first two have both run out, index 0 is looked at twice.
        for (var i = 0; i < _states.Count; i++)
            if (_states[i].Duration <= 0) Remove(_states[i--]);
    }

    void Remove(UnitState state)
    {
        Log.Debug(nameof(UnitStateManager), $"{state.StateType} 해제");
        _states.Remove(state);
        state.Inactive(owner);
        if (_states.Count > 0) return;
        _countdown?.Dispose();
        _countdown = null;
    }

    static UnitState? Create(UnitStateType stateType, double skillValue)
    {
        switch (stateType)
        {
            case UnitStateType.Invulnerable: return new InvulnerableState();
            case UnitStateType.Immortality: return new ImmortalityState();
            case UnitStateType.Berserker: return new BerserkerState();
            case UnitStateType.BlindFolded: return new BlindfoldedState();
            case UnitStateType.Evade: return new EvadeState((int)skillValue);
            case UnitStateType.Stun or UnitStateType.ElectricShock: return new PausedState(stateType);
            default:
                Log.Error("UnitStateFactory", $"선언되지 않은 UnitStateType({stateType})");
                return null;
        }
    }
}
