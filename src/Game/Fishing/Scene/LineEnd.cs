namespace Quellor.Game.Fishing.Scene;

/// <summary>What the fishing line ends in.</summary>
public enum LineEnd
{
    LureOnRod, LureCast, Fish, None,
}
