/*
 * Turns the state of the angler's animator into a clip, lets AnglerMotion work out the pose from
 * it, and writes pose and face into the shared Moment.
 */
using Quellor.Art.Scene;
using Quellor.Game.Fishing.Scene;

namespace Quellor.Game.Fishing.Drawing;

/// <summary>Shows how the angler stands, and her face.</summary>
sealed class AnglerDirector(GameCharacterController angler, Moment now)
{
    readonly AnglerMotion _motion = new();

    /// <param name="sinceBlow">Seconds since she was hit.</param>
    public void Direct(float sinceBlow)
    {
        // The tug swings between 0.1 and 1 times Force: at Force 0.5, from 0.05 to 0.5.
        var tug = now.Force * (0.55f + 0.45f * MathF.Sin(now.Time * 11));
        now.Pose = _motion.At(ClipOf(angler.Animator.State), (float)angler.Animator.Time, sinceBlow, tug);
        // Added as an offset from Calm, so both enums must keep the same order.
        now.Face = AnglerFace.Calm + (int)angler.Face;
    }

    AnglerClip ClipOf(string? state) => state switch
    {
        nameof(CharacterAnimatorType.Cast) => AnglerClip.Cast,
        nameof(CharacterAnimatorType.Hook) => AnglerClip.Hook,
        nameof(CharacterAnimatorType.Pull) => AnglerClip.Pull,
        nameof(CharacterAnimatorType.Release) => AnglerClip.Release,
        nameof(CharacterAnimatorType.Landing) => AnglerClip.Landing,
        nameof(CharacterAnimatorType.LandingAndCasting) => AnglerClip.LandingAndCasting,
        nameof(CharacterAnimatorType.Failure) => AnglerClip.Failure,
        _ => now.Tackle == Tackle.LureCast ? AnglerClip.Waiting : AnglerClip.Idle,
    };
}
