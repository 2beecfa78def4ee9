/*
 * Keeps a log of equipment changes in the save, one text line for each. Initialize must run before
 * Update, as it loads the bundle and drops old entries.
 */
using System.Globalization;
using Quellor.Game.App.Clocks;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Gear;

/// <summary>Notes down where equipment came from and went to, for a few days.</summary>
public sealed class EquipmentLogRepository : IRepository
{
    EquipmentLogBundle _log = null!;

    public void Initialize()
    {
        _log = Loaded.Bundle<EquipmentLogBundle>();
        SaveLog.RemoveOld(_log.equipmentLogs, TimeHelper.UtcNow);
    }

    public void Update(EquipmentLogDto dto) => SaveLog.Add(_log.equipmentLogs, dto.ToBundleData, dto.UtcTime);
}

public readonly record struct EquipmentLogDto(DateTime UtcTime, int GlobalIndex, double Change, double AmountAfter, EquipmentBehaviourType Behaviour)
{
    /// <summary>
    /// Day 33 at 14:05, index 301, change -5, 7 left and behaviour 2 give 33_1405_301_-5_7_2. The
    /// invariant culture keeps numbers alike on every device.
    /// </summary>
    public string ToBundleData =>
        string.Create(CultureInfo.InvariantCulture, $"{UtcTime.DayOfYear}_{UtcTime:HHmm}_{GlobalIndex}_{Change}_{AmountAfter}_{(int)Behaviour}");
}
