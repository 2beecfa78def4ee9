/*
 * Adds to an item and its amount the receive state, which AttendanceViewModel works out from the
 * saved indices.
 */
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Lobby.Attendances;

/// <summary>The present of one day.</summary>
public sealed class Attendance(int itemGlobalIndex, double itemAmount) : ItemBase(itemGlobalIndex, itemAmount)
{
    public RewardReceiveState ReceiveState { get; set; }
}
