using Quellor.Game.Save.Records;
namespace Quellor.Game.Fishing.Catch;

/// <summary>How a cast ended, for the lobby's banner.</summary>
/// <param name="FishIndex">-1 when the fish got away.</param>
/// <param name="IsTimeOver">It got away because the time was over, not the angler's health.</param>
public readonly record struct CatchFishInfoMessage(
    bool IsCatch,
    int FishIndex,
    double RewardGold,
    double RewardExp,
    double RewardTStone,
    double RewardEol,
    float FishWeight,
    CatchFishState CatchFishState,
    bool IsTimeOver = false)
{
    public static readonly CatchFishInfoMessage Missed = new(false, -1, 0, 0, 0, 0, 0, CatchFishState.LighterOrEqual);
}
