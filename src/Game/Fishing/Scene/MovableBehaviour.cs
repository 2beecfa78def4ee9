using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>An object that travels along paths of straight lines, at one pace.</summary>
public class MovableBehaviour : SceneObject
{
    const string PathKey = "path";

    /// <summary>Seconds of the last path; the next one takes as long unless told otherwise.</summary>
    public float SpeedFactor { get; private set; } = 5;

    /// <summary>What is drawn looks to the left by itself.</summary>
    public bool FacesRight { get; private set; }

    public void SetDirect(bool isDefault) => FacesRight = !isDefault;

    /// <summary>From here through all points. Ends with the path, also when another one replaces it.</summary>
    public Task DoPathMovement(IReadOnlyList<Vector2> points, float? overrideArrivalSeconds, Ease easeType, CancellationToken token)
    {
        SpeedFactor = overrideArrivalSeconds ?? SpeedFactor;
        Vector2[] path = [WorldPosition, .. points];
        var length = 0f;
        for (var i = 1; i < path.Length; i++) length += Vector2.Distance(path[i - 1], path[i]);
        return Tweens.Run(SpeedFactor, part => WorldPosition = At(path, part * length)).With(easeType).On(this, PathKey).Until(token).AsTask();
    }

    public void Stop() => GameLoop.Current.Tweens.Kill(this, PathKey);

    protected override void OnDisabled() => Stop();

    static Vector2 At(Vector2[] path, float way)
    {
        for (var i = 1; i < path.Length; i++)
        {
            var step = Vector2.Distance(path[i - 1], path[i]);
            if (way < step) return Vector2.Lerp(path[i - 1], path[i], way / step);
            way -= step;
        }
        return path[^1];
    }
}
