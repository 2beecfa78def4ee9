/*
 * Passes the refresh dates and play counters through to the loaded TimeBundle and keeps no copy,
 * so a change is seen at once by whoever reads the bundle. Initialize must run before any property
 * is used.
 */
using Quellor.Game.Save.Records;

namespace Quellor.Game.Save.Repositories;

public sealed class TimeRepository : IRepository
{
    TimeBundle _time = null!;

    /// <summary>
    /// The date setters go through the bundle's methods, which update the parsed date and its saved
    /// text together.
    /// </summary>
    public DateTime NextDailyRefreshUtcTime { get => _time.NextDailyRefreshUtcTime; set => _time.SetNextDailyRefreshTime(value); }
    public DateTime NextWeeklyRefreshUtcTime { get => _time.NextWeeklyRefreshUtcTime; set => _time.SetNextWeeklyRefreshTime(value); }
    public DateTime NextMonthlyRefreshUtcTime { get => _time.NextMonthlyRefreshUtcTime; set => _time.SetNextMonthlyRefreshTime(value); }

    /// <summary>Of all visits.</summary>
    public double PlayedSeconds { get => _time.playedSeconds; set => _time.playedSeconds = value; }

    /// <summary>In seconds of play.</summary>
    public double NextOffer { get => _time.nextOffer; set => _time.nextOffer = value; }
    /// <summary>
    /// On the same scale as PlayedSeconds, not a date.
    /// </summary>
    public double NextHelp { get => _time.nextHelp; set => _time.nextHelp = value; }

    public void Initialize() => _time = Loaded.Bundle<TimeBundle>();
}
