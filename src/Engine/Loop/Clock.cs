namespace Quellor.Engine.Loop;

/// <summary>Game time. Everything that moves or waits reads it, so a run can be made faster or stepped by hand.</summary>
public sealed class Clock
{
    /// <summary>A frame never counts for more, so that a dragged window doesn't eat a boss timer.</summary>
    public const double LongestFrame = 0.1;

    /// <summary>1 normally, 1.5 when the player has bought speed, next to nothing while paused.</summary>
    public double Scale { get; set; } = 1;

    /// <summary>Seconds of play, scaled.</summary>
    public double Time { get; private set; }
    public double Delta { get; private set; }

    /// <summary>Seconds of play, whatever the scale: for menus, cool-downs of buttons and saving.</summary>
    public double UnscaledTime { get; private set; }
    public double UnscaledDelta { get; private set; }

    public long Frame { get; private set; }

    internal void Advance(double seconds)
    {
        UnscaledDelta = Math.Clamp(seconds, 0, LongestFrame);
        UnscaledTime += UnscaledDelta;
        Delta = UnscaledDelta * Scale;
        Time += Delta;
        Frame++;
    }
}
