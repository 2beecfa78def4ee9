/*
 * Pays for the fish held in ShareData. CatchRewards has the catch recorded, works out each amount
 * from the current total stage and the row of the fish's grade, credits it, and then publishes
 * what was paid. The stage is read from _progress during the call, so the payment belongs before
 * CatchFish, which moves the position on.
 */
using System.Numerics;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Fishing.Modes;

/// <summary>What a catch pays.</summary>
public sealed partial class NormalModeManager
{
    const double HardRewardFactor = 1.2f;

    [Inject] readonly FishViewModel _fishViewModel = null!;
    [Inject] readonly IAccountExperience _account = null!;
    [Inject] readonly CatchFishLogRepository _catchFishLogRepository = null!;
    [Inject(Optional = true)] readonly ILeagueReport? _league = null;
    [Inject(Optional = true)] readonly ICatchBonus? _bonus = null;

    public override void CatchRewards()
    {
        // Without a fish nothing is paid, recorded or published.
        if (ShareData.IngameFishData is not { } fish) return;
        ForgetFailures();

        var catchState = _fishViewModel.CatchFish(fish);
        // Told before the level that it may bring.
        if (IsUnique(fish)) MessageBrokerHelper.Publish(new ToastImagePopupContentMsg(ToastImageType.CatchUniqueFish));
        // Hard maps count from their own first map again: stage 3 of the first hard map is total
        // stage 3, and the hard factor makes the difference in pay.
        var stage = _progress.GetCurrentTotalStage;
        var grade = FishGradeType.Manager.First(row => row.FishType == fish.FishType);
        var hard = IsHard ? HardRewardFactor : 1;

        var gold = GetGold(stage, grade, hard);
        CurrencyManager.VariateCurrency(CurrencyType.Gold, gold);
        // The two bonuses are added before they multiply: 0.1 and 0.2 give 1.3, not 1.32.
        var exp = FormulaHelper.GetStageExpReward(stage) * (1 + Percent(AbilityType.AddExpPercent) + Percent(AbilityType.CoinBuffExpPercent))
            * grade.AdditionalExpWeight * hard;
        _account.IncreaseExp(Math.Truncate(exp));
        var stones = GetTranscendenceStones(stage, grade, hard);
        CurrencyManager.VariateCurrency(CurrencyType.TranscendenceStone, stones);
        // The outside bonus joins the grade's amount first, so the additional reward and the hard
        // factor work on both.
        var energyOfLife = (double)ApplyAdditionalEnergyOfLifeReward(grade.EnergyOfLifeAmount + (_bonus?.EnergyOfLife ?? 0)) * hard;
        CurrencyManager.VariateCurrency(CurrencyType.EnergyOfLife, energyOfLife);

        MessageBrokerHelper.Publish(new CatchFishInfoMessage(
            true, fish.FishTableData.Index, gold, exp, stones, energyOfLife, fish.IngameWeight, catchState));
        if (catchState == CatchFishState.New)
            _catchFishLogRepository.Update(new CatchFishLogDto(TimeHelper.UtcNow, fish.FishTableData.GlobalIndex, fish.IngameWeight));
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose("LandingState", $"{_progress.CurrentProgressData}, {fish.FishType}: gold {gold}, exp {exp}, stones {stones}, energy of life {energyOfLife}");
        // The weight goes out in whole hundredths, 3.456 as 345, and the catch doesn't wait for
        // the report.
        _league?.ReportAsync(Math.Floor(fish.IngameWeight * 100d), fish.FishTableData.GlobalIndex, MapIndex).Forget();
    }

    double GetGold(int stage, FishGradeType grade, double hard)
    {
        // BigInteger cuts the fraction here, before the other bonuses: 101 on a hard map is 121.2
        // and goes on as 121.
        var gold = new BigInteger(FormulaHelper.GetStageGoldReward(stage) * hard);
        return (double)ApplyCommonAdditionalOfReward(CurrencyType.Gold, gold).MultiplyWithRealNumber(grade.AdditionalGoldWeight);
    }

    static int GetTranscendenceStones(int stage, FishGradeType grade, double hard)
    {
        // A stage without a weight row has rate 0. The cast cuts the fraction, so on a hard map a
        // roll of 3 still pays 3, while 5 pays 6.
        var rate = TableExtension.GetRewardWeight(stage)?.TranscendenceStoneRate ?? 0;
        return ProbabilityHelper.ChangeInHundredThousandProbability(rate)
            ? (int)(Util.RandomRange(grade.MinTransStoneAmount, grade.MaxTransStoneAmount) * hard)
            : 0;
    }
}
