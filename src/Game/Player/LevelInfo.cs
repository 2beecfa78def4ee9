namespace Quellor.Game.Player;

/// <summary>A level and the experience gathered towards the next one.</summary>
public readonly record struct LevelInfo(int Level, double Exp)
{
    public LevelInfo() : this(1, 0)
    {
    }
}
