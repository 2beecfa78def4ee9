namespace Quellor.Game.Lobby.Tasks;

/// <summary>Abilities raised, for today's task.</summary>
public readonly record struct DailyTaskEnhanceAttrMsg(int AddCount);
