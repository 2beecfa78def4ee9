using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Game.Fishing.Scene;

/// <summary>One use of a skill's effect, from its beginning until its picture has played out.</summary>
public sealed class SkillEffectObject(string effect) : SceneObject(effect)
{
    /// <summary>Seconds from the start of an effect until its blow lands. Numbers and lights of skills wait as long.</summary>
    public const float Lead = 0.2f;

    /// <summary>Seconds; none of the effects plays longer.</summary>
    public const float LongestLife = 4;

    /// <summary>On the angler or on the fish.</summary>
    public SceneObject? Target { get; private set; }

    public double StartedAt { get; private set; } = double.MinValue;

    public bool IsOver => GameLoop.Current.Clock.Time - StartedAt > LongestLife;

    public void Start(SceneObject target, float turn) => (Target, LocalRotation, StartedAt) = (target, turn, GameLoop.Current.Clock.Time);
}
