using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Fight;

/// <summary>A blow on its way through the states of the one it is meant for.</summary>
public sealed class AttackContext(FightingDataBase target, AttackMessage message)
{
    public FightingDataBase Target { get; } = target;
    public AttackMessage Message { get; private set; } = message;
    public BigInteger FinalDamage { get; private set; } = message.OriginalDamage;

    /// <summary>Missed, evaded or blocked.</summary>
    public bool IgnoreDamage { get; set; }

    public void ChangeAllDamage(BigInteger damage, EffectValueType effectType)
    {
        FinalDamage = damage;
        Message = Message with
        {
            OriginalDamage = damage,
            Effect = Message.Effect with { EffectText = damage.ToShortString(), EffectType = effectType },
        };
    }
}
