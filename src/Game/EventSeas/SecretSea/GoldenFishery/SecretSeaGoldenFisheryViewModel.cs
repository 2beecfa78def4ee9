/*
 * Holds the state of a golden fishery trip: stage, cycle and wave in ProgressData, beside the fish
 * caught and what they earned. Initialize loads the saved progress and InitializeFinally chooses
 * the last played stage. GotoSecretSeaModeSpecificStage readies a trip, UpdateNumberOfCatch and
 * UpdateReward count it up, NextWave moves it on, and SaveRecord writes the progress and offers
 * the result as a new best. Steps made by NextWave live only in memory until SaveRecord or the
 * opening of a stage writes them.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.SecretSea.GoldenFishery;

/// <summary>Three rounds of two small fish and a great one. Six fish open the next stage.</summary>
public sealed class SecretSeaGoldenFisheryViewModel : SecretSeaViewModelBase
{
    [Inject] readonly SecretSeaGoldenFisheryRepository _repository = null!;
    [Inject] readonly SecretSeaGoldenFisheryRecordBestProgressUseCase _recordBestProgress = null!;

    /// <summary>
    /// The first two places belong to the stage's two boss currencies, in that order, and
    /// SaveRecord reads them by index. ClearRecord has to fill them before that.
    /// </summary>
    readonly List<CurrencyVo> _rewards = [];

    public override GameMode Mode => GameMode.GoldenFishery;
    public override ContentType ContentType => ContentType.SecretSeaGoldenFishery;
    public override CustomIdentifierType TrackingId => CustomIdentifierType.GoldenSeaArea;
    public override CurrencyVo Fee => new(CurrencyType.GoldenSeaAreaTicket, StageOf(Chosen).ReqEntryTicketAmount);
    public override int TimeLimit => Constants.SECRET_SEA_GOLDEN_FISHERY_TIME;
    public override int OpenedCount => Math.Min(Count, ProgressData.OpenedStage);
    public override int Count => GoldenFisheryStage.Manager.Count;

    public SecretSeaGoldenFisheryDto ProgressData { get; set; }
    public int NormalCount { get; private set; }
    public int BossCount { get; private set; }

    public override IReadOnlyList<CurrencyVo> Rewards => _rewards;

    public override BigInteger Score => NormalCount + BossCount;
    public override BigInteger BestScore => Best.NormalCount + Best.BossCount;

    public SecretSeaGoldenFisheryRecordDto Best => _repository.GetRecord(Chosen);

    public override IReadOnlyList<CurrencyVo> BestRewards =>
        [new(StageOf(Chosen).BossRewardCurrencyType01, Best.Reward1), new(StageOf(Chosen).BossRewardCurrencyType02, Best.Reward2)];

    protected override IReadOnlyList<(CurrencyType Type, int Daily)> DailyTickets { get; } =
        [(CurrencyType.GoldenSeaAreaTicket, Constants.DAILY_REWARD_GOLDEN_FISHERY_TICKETS)];

    public override void Initialize() => ProgressData = _repository.GetProgress();

    public override void InitializeFinally()
    {
        base.InitializeFinally();
        Choose(ProgressData.Stage);
    }

    public void GotoSecretSeaModeSpecificStage(int stage, int cycle, int wave)
    {
        // Stages not yet opened are pulled back: with 4 open, a wish for 7 gives 4. At least one
        // must be open, or Math.Clamp throws.
        ProgressData = new(ProgressData.OpenedStage, Math.Clamp(stage, 1, OpenedCount), cycle, wave);
        _repository.Update(ProgressData);
        Choose(ProgressData.Stage);
        // The trip's page may open before the ship arrives.
        ClearRecord();
    }

    public void ClearRecord()
    {
        (NormalCount, BossCount) = (0, 0);
        BeginTrip();
        var stage = StageOf(ProgressData.Stage);
        _rewards.Clear();
        _rewards.AddRange([new(stage.BossRewardCurrencyType01, 0), new(stage.BossRewardCurrencyType02, 0)]);
    }

    public void UpdateReward(CurrencyType currencyType, BigInteger amount)
    {
        // A currency without a place goes to the end, so the first two keep theirs, and it stays
        // out of the saved record.
        var place = _rewards.FindIndex(reward => reward.Type == currencyType);
        if (place < 0) _rewards.Add(new(currencyType, amount));
        else _rewards[place] = new(currencyType, _rewards[place].Amount + amount);
    }

    public void UpdateNumberOfCatch(bool isBoss)
    {
        if (isBoss) BossCount++;
        else NormalCount++;
        var (opened, stage, cycle, wave) = ProgressData;
        // A stage opens only from the highest one open, and only on the very fish that makes the
        // count equal. Raising OpenedStage then makes stage differ from opened, so it can't happen
        // twice in a trip. At the last stage no successor is found and nothing opens.
        if (stage != opened || NormalCount + BossCount != Constants.SECRET_SEA_GOLDEN_FISHERY_NEXT_STAGE_OPEN_CONDITION
            || GoldenFisheryStage.Manager.GetItemByStage(opened + 1) is null) return;
        ProgressData = new(opened + 1, stage, cycle, wave);
        _repository.Update(ProgressData);
        TellOpened(opened + 1, ToastImageType.UpdateGoldenSeaArea);
    }

    public void SaveRecord()
    {
        _repository.Update(ProgressData);
        _recordBestProgress.Execute(new(ProgressData.Stage, NormalCount, BossCount, _rewards[0].Amount, _rewards[1].Amount));
        StateHasChanged(false);
    }

    public override bool CanNextWave() => ProgressData.Wave < Constants.SECRET_SEA_GOLDEN_FISHERY_MAX_WAVE;

    public override ProgressChangeState NextWave()
    {
        // Waves run up first, then the cycle, with the wave back at 1. Were both limits 3, cycle 1
        // wave 3 would lead to cycle 2 wave 1, and cycle 3 wave 3 would answer NextMap with
        // ProgressData unchanged.
        var (opened, stage, cycle, wave) = ProgressData;
        if (CanNextWave())
        {
            ProgressData = new(opened, stage, cycle, wave + 1);
            StateHasChanged(false);
            return ProgressChangeState.NextWave;
        }
        if (cycle >= Constants.SECRET_SEA_GOLDEN_FISHERY_MAX_CYCLE) return ProgressChangeState.NextMap;
        ProgressData = new(opened, stage, cycle + 1, Wave: 1);
        StateHasChanged(false);
        return ProgressChangeState.NextStage;
    }

    static GoldenFisheryStage StageOf(int stage) =>
        GoldenFisheryStage.Manager.GetItemByStage(stage) ?? throw new KeyNotFoundException($"The fishery has no stage {stage}.");
}
