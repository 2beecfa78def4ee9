namespace Quellor.Game.Player.Tracking;

/// <summary>Anything that the game counts by its global item index.</summary>
public interface IContainGlobalIndex
{
    int GlobalIndex { get; }
}
