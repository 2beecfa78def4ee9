/*
 * Appends catches as text lines to the loaded log. Old lines are cleared in Initialize only, so
 * Update just adds.
 */
using System.Globalization;
using Quellor.Game.App;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Save.Repositories;

/// <summary>Notes down each new species for a few days.</summary>
public sealed class CatchFishLogRepository : IRepository
{
    CatchFishLogBundle _log = null!;

    public void Initialize()
    {
        _log = Loaded.Bundle<CatchFishLogBundle>();
        SaveLog.RemoveOld(_log.catchFishLogs, TimeHelper.UtcNow);
    }

    public void Update(CatchFishLogDto catchFishLogDto) => _log.catchFishLogs.Add(catchFishLogDto.ToBundleData);
}

public readonly record struct CatchFishLogDto(DateTime UtcTime, int GlobalIndex, float Weight)
{
    /// <summary>
    /// A catch on 5 February at 06:30:00 with index 12 and weight 1.5 becomes "36_063000_12_1.50".
    /// The day must stay first, because SaveLog reads a line's age from it.
    /// </summary>
    public string ToBundleData =>
        string.Create(CultureInfo.InvariantCulture, $"{UtcTime.DayOfYear}_{UtcTime:HHmmss}_{GlobalIndex}_{Weight:F2}");
}
