namespace Quellor.Game.Player.Tracking;

/// <summary>Attacks that count for today's task.</summary>
public readonly record struct DailyTaskUseSkillMsg(int AddCount);
