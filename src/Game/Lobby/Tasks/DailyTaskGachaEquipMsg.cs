namespace Quellor.Game.Lobby.Tasks;

/// <summary>Gear drawn, for today's task.</summary>
public readonly record struct DailyTaskGachaEquipMsg(int AddCount);
