/*
 * Holds the two ends of a beam: StartFighting sets both, and EndFighting clears whichever are set,
 * called directly or by AutoEndFightingAsync once its delay has run out.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>A beam from the rod to its target.</summary>
public class SkillBeamEffect : Component
{
    public SceneObject? Rod { get; private set; }
    public SceneObject? Target { get; private set; }

    public void StartFighting(SceneObject rod, SceneObject target) => (Rod, Target) = (rod, target);

    public async Task AutoEndFightingAsync(float delay, CancellationToken token)
    {
        await Frame.Delay(delay, token);
        EndFighting();
    }

    public void EndFighting() => (Rod, Target) = (null, null);
}
