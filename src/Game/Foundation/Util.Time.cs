namespace Quellor.Game.Foundation;

/// <summary>The pace of play.</summary>
public static partial class Util
{
}
