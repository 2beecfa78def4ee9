/*
 * Adds a rest time to the timed buff and picks the starting state from the saved seconds, running
 * before resting.
 */
using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>The ship's cat cheers for a while, then rests.</summary>
public sealed class BaitBuffModel(double remainDurationSeconds, double remainCooltimeSeconds) : BuffModelBase(
    remainDurationSeconds,
    remainDurationSeconds > 0 ? Buffs.BuffState.OnDuration : remainCooltimeSeconds > 0 ? Buffs.BuffState.OnCooltime : Buffs.BuffState.Idle)
{
    public ReactiveProperty<double> RemainCooltimeSeconds { get; } = new(remainCooltimeSeconds);

    /// <summary>
    /// Rest seconds left over while the buff runs do not count.
    /// </summary>
    public bool IsCooltime => !IsRunning && RemainCooltimeSeconds.Value > 0;
}
