namespace Quellor.Game.Player.Tracking;

/// <summary>Clips watched to their end, for today's task.</summary>
public readonly record struct DailyTaskOpenAdsMsg(int AddCount);
