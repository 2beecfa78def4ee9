/*
 * Pays the offline reward into the purse and the account, each amount times the multiplier, then
 * removes the reward and saves.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.Lobby.Away;

/// <summary>Pays out what the ship has earned.</summary>
public sealed class GetOffLineRewardUseCase(ICurrencyManageable purse, AccountViewModel accountViewModel, OfflineRewardViewModel offlineRewardViewModel) : IUseCase
{
    public void Execute(int multiplierValue)
    {
        var reward = offlineRewardViewModel.OfflineRewardData;
        purse.VariateCurrency(CurrencyType.Gold, multiplierValue * reward.GoldRewardAmount);
        // Cut to whole points only after multiplying: 10.6 doubled gives 21, not 20.
        accountViewModel.IncreaseExp(Math.Truncate(multiplierValue * reward.ExpRewardAmount));
        purse.VariateCurrency(CurrencyType.TranscendenceStone, multiplierValue * reward.TransStoneRewardAmount);
        purse.VariateCurrency(CurrencyType.EnergyOfLife, multiplierValue * reward.EnergyOfLifeRewardAmount);
        // Stands between the payments and the save, so that what has been paid is gone before
        // saving.
        offlineRewardViewModel.RemoveOfflineReward();
        BundleHelper.SaveToLocal(true);
    }
}
