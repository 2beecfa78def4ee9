using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Shakes the picture under heavy blows.</summary>
public sealed class GameCameraShakeController
{
    double _shakenAt = double.MinValue;

    /// <summary>Seconds since the last blow; below zero until it lands.</summary>
    public float Since => (float)Math.Min(9, GameLoop.Current.Clock.Time - _shakenAt);

    public void Shake()
    {
        if (ConfigHelper.ShowEffectAvailable) _shakenAt = GameLoop.Current.Clock.Time + SkillEffectObject.Lead;
    }
}
