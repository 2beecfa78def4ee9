using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Progress;

/// <summary>Where the player fishes. Stages and waves count from 1.</summary>
public readonly record struct ProgressData(int Map, int Stage, int Wave, GameMode CurGameMode);
