namespace Quellor.Game.Growth.Buffs;

static class BuffTime
{
    /// <summary>"04:51"; hours count on as minutes.</summary>
    public static string Write(double seconds) => $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";
}
