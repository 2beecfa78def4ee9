using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Lobby.Tasks;

/// <summary>What lies on the way of the activity points.</summary>
readonly record struct ActivityGiftInfo(int Index, int Aim, ItemBase Item, RewardReceiveState State)
{
    /// <param name="state">The record's number.</param>
    public ActivityGiftInfo(int index, int aim, string rewards, int state) : this(index, aim, DailyTaskController.Read(rewards)[0], DailyTaskController.ClaimOf(state)) { }
}
