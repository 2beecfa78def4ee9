using System.Numerics;

namespace Quellor.Engine.Objects;

/// <summary>Keeps its owner beside another object that isn't its parent.</summary>
public sealed class TransformFollower : Component
{
    [Flags]
    public enum Axis { None, X, Y, Both }

    public SceneObject? Target { get; set; }
    public Vector2 OffsetPosition { get; set; }
    /// <summary>Along which it follows; the owner keeps its own place along the other.</summary>
    public Axis PositionAxis { get; set; } = Axis.Both;
    /// <summary>Turns its upper side to the target; else it turns as the target does.</summary>
    public bool LookAt { get; set; }

    /// <summary>Degrees, counter-clockwise from straight up, 0 to 360.</summary>
    public static float CalculateAngle(Vector2 from, Vector2 to) => (MathF.Atan2(from.X - to.X, to.Y - from.Y) * 180 / MathF.PI + 360) % 360;

    public void Refresh()
    {
        if (Target is not { IsAlive: true } target) return;
        var (own, its) = (Owner.WorldPosition, target.WorldPosition);
        Owner.WorldPosition = new Vector2(PositionAxis.HasFlag(Axis.X) ? its.X : own.X, PositionAxis.HasFlag(Axis.Y) ? its.Y : own.Y) + OffsetPosition;
        Owner.WorldRotation = LookAt ? CalculateAngle(Owner.WorldPosition, its) : target.WorldRotation;
    }

    protected override void OnLateUpdate() => Refresh();
}
