namespace Quellor.Game.Start;

/// <summary>A notice of the game's keepers. While it is active the status bar offers to read it.</summary>
public sealed class Maintenance
{
    public bool Active { get; set; }
    public string Desc { get; set; } = "";
    public bool CantPlay { get; set; }
}
