/*
 * Holds the log of catches as plain strings; nothing here reads or trims them.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class CatchFishLogBundle : VersionedBundle
{
    public List<string> catchFishLogs = [];
}
