namespace Quellor.Game.Player.Tracking;

/// <summary>Relics drawn, for today's task.</summary>
public readonly record struct DailyTaskGachaArtifactMsg(int AddCount);
