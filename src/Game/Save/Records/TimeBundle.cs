/*
 * Keeps each date twice: as text, which goes into the save, and as a parsed DateTime, which other
 * code reads. Initialize fills the parsed dates from the texts, and the Save and Set methods write
 * both together. Change a date only through those methods, or the two drift apart. Migration
 * writes only texts, so Initialize has to follow it.
 */
using Quellor.Game.App.Clocks;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The dates the game clock works with, all in universal time, and what came of the time away.</summary>
public sealed class TimeBundle : VersionedBundle
{
    /// <summary>
    /// The default date is the year 1, so in a new save the refresh dates below lie in the past and
    /// count as due.
    /// </summary>
    public string lastLogOnTimeString = SaveText.OfDate(default);
    public string refreshTimeCheckLog = "";
    public float lastPlaySeconds;
    public string nextDailyRefreshUtcTimeToString = SaveText.OfDate(default);
    public string nextWeeklyRefreshUtcTimeToString = SaveText.OfDate(default);
    public string nextMonthlyRefreshUtcTimeToString = SaveText.OfDate(default);
    public string offlineReward = ""; // earned while away, and not collected yet
    public string countedUntilString = ""; // see Presence
    public double playedSeconds; // in all visits
    public double nextOffer; // these two in seconds of play
    public double nextHelp;

    public override int CurrentVersion => 14;

    public DateTime LastLogOnTime { get; private set; }
    /// <summary>
    /// Log-on at 10:00:00 with 90 seconds played gives 10:01:30.
    /// </summary>
    public DateTime LastSeen => LastLogOnTime.AddSeconds(lastPlaySeconds);
    public DateTime CountedUntil { get; private set; }
    public DateTime NextDailyRefreshUtcTime { get; private set; }
    public DateTime NextWeeklyRefreshUtcTime { get; private set; }
    public DateTime NextMonthlyRefreshUtcTime { get; private set; }

    public override void Initialize()
    {
        // The texts carry no zone, so the parsed dates have Kind Unspecified though they hold
        // universal time; ToUniversalTime would take them for local. An unreadable text falls back
        // to the default date.
        NextDailyRefreshUtcTime = SaveText.ToDate(nextDailyRefreshUtcTimeToString) ?? default;
        NextWeeklyRefreshUtcTime = SaveText.ToDate(nextWeeklyRefreshUtcTimeToString) ?? default;
        NextMonthlyRefreshUtcTime = SaveText.ToDate(nextMonthlyRefreshUtcTimeToString) ?? default;
        LastLogOnTime = SaveText.ToDate(lastLogOnTimeString) ?? default;
        CountedUntil = SaveText.ToDate(countedUntilString) ?? default;
    }

    /// <summary>Older games kept some of it in the preferences.</summary>
    public override void Migration()
    {
        // Version 13 takes only the offline reward, version 12 nothing, and 11 or older only the
        // log-on time and play seconds.
        if (SaveVersion == 13) offlineReward = EncryptedPrefs.Default.GetString("OfflineRewardPrefsKey");
        if (SaveVersion > 11) return;
        lastLogOnTimeString = EncryptedPrefs.Default.GetString("LastLogOnTimePrefsKey", SaveText.OfDate(TimeHelper.UtcNow));
        lastPlaySeconds = MathF.Truncate(EncryptedPrefs.Default.GetFloat("PlaySecondsPrefsKey"));
    }

    public void SaveLastLogOnTime()
    {
        // The text holds whole seconds, so after a reload this date can be a fraction of a second
        // earlier than the one kept here.
        LastLogOnTime = TimeHelper.UtcNow;
        lastLogOnTimeString = SaveText.OfDate(LastLogOnTime);
        // Play is counted from the new log-on; seconds left from the last one would push LastSeen
        // into the future.
        lastPlaySeconds = 0;
    }

    public void SaveLastPlaySeconds(float seconds) => lastPlaySeconds = seconds;

    /// <summary>
    /// The default date is saved as an empty text, which Initialize turns back into the default.
    /// </summary>
    public void SaveCountedUntil(DateTime time) => (CountedUntil, countedUntilString) = (time, time == default ? "" : SaveText.OfDate(time));

    public void SetNextDailyRefreshTime(DateTime next) =>
        (NextDailyRefreshUtcTime, nextDailyRefreshUtcTimeToString) = (next, SaveText.OfDate(next));

    public void SetNextWeeklyRefreshTime(DateTime next) =>
        (NextWeeklyRefreshUtcTime, nextWeeklyRefreshUtcTimeToString) = (next, SaveText.OfDate(next));

    public void SetNextMonthlyRefreshTime(DateTime next) =>
        (NextMonthlyRefreshUtcTime, nextMonthlyRefreshUtcTimeToString) = (next, SaveText.OfDate(next));
}
