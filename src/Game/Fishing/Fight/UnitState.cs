using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Fight;

/// <summary>Something that a fighter is for a while: it changes what blows do to it, or what it can do.</summary>
public abstract class UnitState(UnitStateType stateType)
{
    public UnitStateType StateType { get; } = stateType;

    /// <summary>Game time at which it began.</summary>
    public double Since { get; } = GameLoop.Current.Clock.Time;

    /// <summary>Seconds left.</summary>
    public float Duration { get; set; }

    public virtual void Active(FightingDataBase unit)
    {
    }

    public virtual void Inactive(FightingDataBase unit)
    {
    }

    /// <summary>May change the blow or turn it away.</summary>
    public virtual void UnderAttack(AttackContext context)
    {
    }

    /// <summary>What is taken from the health in the end.</summary>
    public virtual BigInteger ApplyDamage(BigInteger damage) => damage;

    /// <summary>Turns the blow away and shows a word in its place.</summary>
    protected static void Avert(AttackContext context, string wordTerm)
    {
        var word = new FightingEffectData(LocalizeHelper.FromName(wordTerm), EffectValueType.Invulnerable, false);
        MessageBrokerHelper.Publish(new FightingResultMessage(context.Target.UnitType, word, context.Target.HealthSet, 0, 0));
        context.IgnoreDamage = true;
    }
}
