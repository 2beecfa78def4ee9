using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>An object that travels along paths of straight lines, at one pace.</summary>
public class MovableBehaviour : SceneObject
{
    const string PathKey = "path";
    /// <summary>Part of the path by which an object looks ahead, so that it turns into corners.</summary>
    const float LookAhead = 0.08f;
    const float TurnSeconds = 0.22f;

    double _turnedAt = double.MinValue;
    float _facingBefore = 1;
    bool _isGone;

    /// <summary>Seconds of the last path; the next one takes as long unless told otherwise.</summary>
    public float SpeedFactor { get; private set; } = 5;

    /// <summary>What is drawn looks to the left by itself.</summary>
    public bool FacesRight { get; private set; }

    /// <summary>1 left, -1 right, between them while it turns round.</summary>
    public float Facing
    {
        get
        {
            var part = Math.Clamp((float)(GameLoop.Current.Clock.Time - _turnedAt) / TurnSeconds, 0, 1);
            return _facingBefore + ((FacesRight ? -1 : 1) - _facingBefore) * part * part * (3 - 2 * part);
        }
    }

    /// <summary>Degrees by which the way leads upwards.</summary>
    public float Climb { get; private set; }

    public void SetDirect(bool isDefault)
    {
        if (FacesRight != isDefault) return;
        _facingBefore = Facing;
        _turnedAt = GameLoop.Current.Clock.Time;
        FacesRight = !isDefault;
    }

    /// <summary>From here through all points. Ends with the path, also when another one replaces it. Never ends once this is gone: whoever moves
    /// it round after round then stops without a word.</summary>
    /// <param name="keepsAngle">Doesn't turn to where it goes.</param>
    public async Task DoPathMovement(
        IReadOnlyList<Vector2> points, float? overrideArrivalSeconds, Ease easeType, CancellationToken token, bool keepsAngle = false)
    {
        SpeedFactor = overrideArrivalSeconds ?? SpeedFactor;
        if (keepsAngle) Climb = 0;
        Vector2[] path = [WorldPosition, .. points];
        var length = 0f;
        for (var i = 1; i < path.Length; i++) length += Vector2.Distance(path[i - 1], path[i]);
        await Tweens.Run(SpeedFactor, part =>
        {
            var at = At(path, part * length);
            if (!keepsAngle) LookAlong(At(path, (part + LookAhead) * length) - at);
            WorldPosition = at;
        }).With(easeType).On(this, PathKey).Until(token);
        if (_isGone) await new TaskCompletionSource().Task;
    }

    public void Stop() => GameLoop.Current.Tweens.Kill(this, PathKey);

    protected override void OnEnabled() => _isGone = false;

    protected override void OnDisabled()
    {
        _isGone = true;
        Stop();
    }

    void LookAlong(Vector2 way)
    {
        // At the end of a path there is nowhere left to look.
        if (way.LengthSquared() < 0.01f) return;
        if (MathF.Abs(way.X) > 0.1f) SetDirect(way.X < 0);
        Climb = MathF.Atan2(way.Y, MathF.Abs(way.X)) * 180 / MathF.PI;
    }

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
