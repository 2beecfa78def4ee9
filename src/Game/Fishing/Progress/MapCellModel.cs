using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Progress;

/// <summary>A map in the list of maps.</summary>
/// <param name="OnProgress">It is being fished.</param>
public sealed record MapCellModel(Map Map, bool OnProgress, bool IsLock);
