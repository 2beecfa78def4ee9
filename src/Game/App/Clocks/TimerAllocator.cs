namespace Quellor.Game.App.Clocks;

/// <summary>Keys of the alarms for buffs and for the time between two adverts.</summary>
public enum TimerAllocator { UseCoinBuff, UseBaitBuff, BaitBuffCooltime, RouletteAdCoolTime }
