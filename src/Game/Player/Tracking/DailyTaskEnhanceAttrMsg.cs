namespace Quellor.Game.Player.Tracking;

/// <summary>Abilities raised, for today's task.</summary>
public readonly record struct DailyTaskEnhanceAttrMsg(int AddCount);
