using Quellor.Art.Core;
using Quellor.Art.Monsters;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>How a great monster stands at a moment of its actor's clip.</summary>
static class MonsterMotion
{
    /// <summary>Units from the deep to its place.</summary>
    const float Way = 19;

    /// <summary>How much of its great blow it puts into a small one.</summary>
    const float Jab = 0.34f;

    /// <param name="sinceBlow">Seconds since a skill hit it.</param>
    /// <param name="sinceBite">Seconds since it hit the angler.</param>
    public static MonsterPose At(Monster monster, GameMonsterController actor, float sinceBlow, float sinceBite)
    {
        var time = (float)actor.Animator.Time;
        switch (actor.Animator.State)
        {
            case GameMonsterController.Skill01: return monster.Skill01.At(time);
            case GameMonsterController.Defeated: return monster.Defeated.At(time);
            case GameMonsterController.Rise:
                var risen = Ease.Out(Ease.Between(time, 0, GameMonsterController.RiseSeconds));
                return MonsterPose.Rest with { Lift = -Way * (1 - risen), Lean = 6 * (1 - risen), Shown = Ease.Between(risen, 0, 0.6f) };
            case GameMonsterController.Dive:
                var sunk = Ease.InOut(Ease.Between(time, 0, GameMonsterController.DiveSeconds));
                return MonsterPose.Rest with { Lift = -Way * sunk, Lean = -8 * sunk, Shown = 1 - sunk };
            default: return sinceBlow < monster.Hit.Length ? monster.Hit.At(sinceBlow) : Bite(monster, monster.Idle.At(time), sinceBite);
        }
    }

    static MonsterPose Bite(Monster monster, in MonsterPose pose, float since)
    {
        var force = Ease.Between(since, 0, 0.07f) * (1 - Ease.InOut(Ease.Between(since, 0.07f, 0.6f)));
        return force <= 0 ? pose : MonsterPose.Blend(pose, monster.Skill01.At(monster.Skill01.Blow), Jab * force) with { Face = MonsterFace.Fierce };
    }
}
