/*
 * Keeps a log of catches in the save bundle as strings; Initialize loads it and drops old entries,
 * and has to run before Update.
 */
using System.Globalization;
using Quellor.Game.App.Clocks;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Fishing.Catch;

/// <summary>Notes down each new species for a few days.</summary>
public sealed class CatchFishLogRepository : IRepository
{
    CatchFishLogBundle _log = null!;

    public void Initialize()
    {
        _log = Loaded.Bundle<CatchFishLogBundle>();
        SaveLog.RemoveOld(_log.catchFishLogs, TimeHelper.UtcNow);
    }

    public void Update(CatchFishLogDto catchFishLogDto) =>
        SaveLog.Add(_log.catchFishLogs, catchFishLogDto.ToBundleData, catchFishLogDto.UtcTime);
}

public readonly record struct CatchFishLogDto(DateTime UtcTime, int GlobalIndex, float Weight)
{
    /// <summary>
    /// Day 33, 14:05:09, index 1201 and weight 3.5 give 33_140509_1201_3.50; the invariant culture
    /// keeps the decimal point.
    /// </summary>
    public string ToBundleData =>
        string.Create(CultureInfo.InvariantCulture, $"{UtcTime.DayOfYear}_{UtcTime:HHmmss}_{GlobalIndex}_{Weight:F2}");
}
