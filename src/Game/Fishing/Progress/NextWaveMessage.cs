namespace Quellor.Game.Fishing.Progress;

/// <summary>What changed in the player's position.</summary>
public enum ProgressChangeState
{
    NextWave, NextStage, NextMap, All,
}

public readonly record struct NextWaveMessage(ProgressChangeState State, ProgressData Data);
