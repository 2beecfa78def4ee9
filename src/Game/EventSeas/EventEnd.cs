namespace Quellor.Game.EventSeas;

/// <summary>How the trip of an event ended.</summary>
public enum EventEnd
{
    /// <summary>It is still under way.</summary>
    None,
    TimeOver,
    /// <summary>Every fish is caught, or the monster has given in.</summary>
    Complete,
    /// <summary>The fish won.</summary>
    Lost,
    /// <summary>The player sailed home.</summary>
    Left,
    /// <summary>Something failed.</summary>
    Broken,
}
