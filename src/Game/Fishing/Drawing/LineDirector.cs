/*
 * Writes the line's part of the Moment it was given, from the angler's line end, the shared
 * fishing data and the clock. It keeps no state of its own: force and slack glide on from what the
 * last call left in that same Moment. What hangs on the line is settled first, because both glides
 * depend on it.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Shows the line: what hangs on it, and how hard that pulls.</summary>
sealed class LineDirector(GameCharacterController angler, FishingShareData shareData, Moment now)
{
    const float MonsterForce = 0.8f;

    public void Direct()
    {
        // A fish at the line's end while the moment isn't occupied falls through to the last arm
        // and shows as the lure on the rod.
        now.Tackle = angler.LineEnd switch
        {
            LineEnd.LureCast => Tackle.LureCast,
            LineEnd.Fish when now.IsOccupied => Tackle.Fish,
            LineEnd.None => Tackle.None,
            _ => Tackle.LureOnRod,
        };
        now.SinceCast = now.SinceHook = (float)Math.Min(99, GameLoop.Current.Clock.Time - angler.LineEndSince);
        now.IsSpraying = shareData.GameSea.IsFountainOn;
        now.Force = Glide.To(now.Force, now.Tackle == Tackle.Fish ? ForceOf(shareData.TargetFishController) : 0, 6);
        var isEasedOff = angler.Animator.State == nameof(CharacterAnimatorType.Release);
        now.Slack = Glide.To(now.Slack, now.Tackle == Tackle.LureCast ? 0.8f : isEasedOff ? 0.16f : 0, 9);
    }

    static float ForceOf(GameFishController? fish) => fish switch
    {
        null => 0,
        GameMonsterController => MonsterForce,
        { AnimatorState: FishAnimatorState.Wring } => 1,
        { AnimatorState: FishAnimatorState.Running } => 0.6f,
        _ => 0.25f,
    };
}
