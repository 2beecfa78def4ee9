/*
 * Holds the equipment log as plain strings; nothing here reads or trims them.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class EquipmentLogBundle : VersionedBundle
{
    public List<string> equipmentLogs = [];
}
