using Quellor.Engine.Loop;

namespace Quellor.Game.Foundation;

/// <summary>The pace of play.</summary>
public static partial class Util
{
    /// <summary>Next to nothing instead of zero, so that what divides by the pace still works.</summary>
    public static void PauseTime() => GameLoop.Current.Clock.Scale = 0.00001;

    public static void ResumeTime() => GameLoop.Current.Clock.Scale = 1;
}
