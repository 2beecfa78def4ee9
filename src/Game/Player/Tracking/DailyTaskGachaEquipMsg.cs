namespace Quellor.Game.Player.Tracking;

/// <summary>Gear drawn, for today's task.</summary>
public readonly record struct DailyTaskGachaEquipMsg(int AddCount);
