using Quellor.Engine.Loop;

namespace Quellor.Game.Foundation;

/// <summary>The pace of play.</summary>
public static partial class Util
{
    const double Paused = 0.00001, Accelerated = 1.5;

    static double _pace = 1;

    /// <summary>Next to nothing instead of zero, so that what divides by the pace still works.</summary>
    public static void PauseTime() => GameLoop.Current.Clock.Scale = Paused;

    public static void ResumeTime() => GameLoop.Current.Clock.Scale = _pace;

    /// <summary>Half as fast again, or as usual. What is paused stays so.</summary>
    public static void Accelerate(bool isFast)
    {
        _pace = isFast ? Accelerated : 1;
        if (GameLoop.Current.Clock.Scale > Paused) ResumeTime();
    }
}
