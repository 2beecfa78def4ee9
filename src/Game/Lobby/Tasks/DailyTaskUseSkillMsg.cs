namespace Quellor.Game.Lobby.Tasks;

/// <summary>Attacks that count for today's task.</summary>
public readonly record struct DailyTaskUseSkillMsg(int AddCount);
