using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Player.Combat;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Seconds since fish and angler were last hit, and how hard the fish was.</summary>
readonly record struct LastBlows(float Fish, float Strength, float Angler)
{
    const float LongAgo = 9;

    /// <summary>Told by the numbers that jump out of them.</summary>
    public static LastBlows Of(IReadOnlyList<FightingEffectValueFloaterController> floaters)
    {
        var (fish, strength, angler) = (LongAgo, 0f, LongAgo);
        for (var i = 0; i < floaters.Count; i++)
        {
            var floater = floaters[i];
            var since = (float)(GameLoop.Current.Clock.Time - floater.StartedAt);
            if (since is < 0 or > 1) continue;
            var type = floater.Data.EffectType;
            if (type == EffectValueType.PlayerDamage) angler = MathF.Min(angler, since);
            else if (type is >= EffectValueType.FishDamage and <= EffectValueType.SkillTransCriticalX3Damage && since < fish)
                (fish, strength) = (since, type is EffectValueType.FishDamage ? 0.35f : floater.IsSkill ? 1 : 0.75f);
        }
        return new(fish, strength, angler);
    }
}
