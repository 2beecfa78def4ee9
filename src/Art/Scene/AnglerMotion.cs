namespace Quellor.Art.Scene;

/// <summary>
/// Carries the angler from one movement into the next: no pose jumps, whatever the game plays after another. A blow makes rod and
/// trunk give way for a moment.
/// </summary>
public sealed class AnglerMotion
{
    const float Settle = 0.24f;

    AnglerClip? _clip;
    float _clipTime;
    AnglerPose _from = AnglerPose.Idle, _now = AnglerPose.Idle;

    /// <param name="clipTime">Seconds since the clip began.</param>
    /// <param name="sinceBlow">Seconds since the angler was last hit.</param>
    /// <param name="tug">How hard the fish jerks at the line now, 0 to 1.</param>
    public AnglerPose At(AnglerClip clip, float clipTime, float sinceBlow, float tug)
    {
        if (clip != _clip || clipTime < _clipTime) _from = _now;
        (_clip, _clipTime) = (clip, clipTime);
        var pose = AnglerPose.Blend(_from, clip.At(clipTime), Ease.InOut(clipTime / Settle));
        _now = pose;
        var jolt = sinceBlow is >= 0 and < 0.6f ? MathF.Exp(-sinceBlow * 8) * MathF.Cos(sinceBlow * 26) : 0;
        return pose with
        {
            Lean = pose.Lean + 9 * jolt - 3 * tug,
            Head = pose.Head - 12 * jolt,
            Shift = pose.Shift + 0.35f * jolt - 0.12f * tug,
            Rod = pose.Rod - 7 * tug,
            Bend = pose.Bend - 16 * tug - 8 * jolt,
        };
    }
}
