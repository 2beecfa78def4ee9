/*
 * Holds the state of the contest: progress, catches and reward of the running trip, and the best
 * trip of the chosen stage. GotoSecretSeaModeSpecificStage sets up a trip, then the mode manager
 * reports rewards and catches and saves after each, while NextWave moves on to a stronger fish.
 * Opened and played stage go to the repository; the wave lives only here.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.SecretSea.FishingContest;

/// <summary>A race for nine great fish, each stronger than the one before. Six open the next stage.</summary>
public sealed class SecretSeaFishingContestViewModel : SecretSeaViewModelBase
{
    [Inject] readonly SecretSeaFishingContestRepository _repository = null!;
    [Inject] readonly SecretSeaFishingContestRecordBestProgressUseCase _recordBestProgress = null!;

    CurrencyVo _reward;

    public override GameMode Mode => GameMode.FishingContest;
    public override ContentType ContentType => ContentType.SecretSeaFishingContest;
    public override CustomIdentifierType TrackingId => CustomIdentifierType.WorldFishingContest;
    public override CurrencyVo Fee => new(CurrencyType.WorldFishingContestTicket, StageOf(Chosen).ReqEntryTicketAmount);
    public override int TimeLimit => Constants.SECRET_SEA_FISHING_CONTEST_TIME;
    /// <summary>
    /// The smaller of the two, so a save with more opened stages than the table has rows cannot
    /// offer a missing one.
    /// </summary>
    public override int OpenedCount => Math.Min(Count, ProgressData.OpenedStage);
    public override int Count => FishingContestStage.Manager.Count;

    public SecretSeaFishingContestDto ProgressData { get; set; }
    public int NumberOfCatch { get; private set; }

    public override IReadOnlyList<CurrencyVo> Rewards => [_reward];

    public override BigInteger Score => NumberOfCatch;
    public override BigInteger BestScore => Best.CatchCount;

    /// <summary>
    /// Follows the stage chosen on the page, whereas the running trip follows ProgressData.Stage.
    /// </summary>
    public SecretSeaFishingContestRecordDto Best => _repository.GetRecord(Chosen);

    public override IReadOnlyList<CurrencyVo> BestRewards => [new(StageOf(Chosen).RewardCurrencyType, Best.Reward)];

    protected override IReadOnlyList<(CurrencyType Type, int Daily)> DailyTickets { get; } =
        [(CurrencyType.WorldFishingContestTicket, Constants.DAILY_REWARD_FISHING_CONTEST_TICKETS)];

    public override void Initialize() => ProgressData = _repository.GetProgress();

    public override void InitializeFinally()
    {
        base.InitializeFinally();
        Choose(ProgressData.Stage);
    }

    public void GotoSecretSeaModeSpecificStage(int stage, int wave)
    {
        // With four stages opened, a request for stage 9 becomes 4 and one for 0 becomes 1. At
        // least one must be open, as Clamp throws when its upper bound is below the lower.
        ProgressData = new(ProgressData.OpenedStage, Math.Clamp(stage, 1, OpenedCount), wave);
        _repository.Update(ProgressData);
        Choose(ProgressData.Stage);
        // The trip's page may open before the ship arrives.
        ClearRecord();
    }

    /// <summary>
    /// Takes the reward currency from ProgressData.Stage, so the progress must be set before this
    /// is called.
    /// </summary>
    public void ClearRecord()
    {
        (NumberOfCatch, _reward) = (0, new(StageOf(ProgressData.Stage).RewardCurrencyType, 0));
        BeginTrip();
    }

    /// <summary>
    /// Amounts are added up but the currency is simply replaced, so a trip must pay in one
    /// currency.
    /// </summary>
    public void UpdateReward(CurrencyType currencyType, BigInteger amount) => _reward = new(currencyType, _reward.Amount + amount);

    public void UpdateNumberOfCatch()
    {
        NumberOfCatch++;
        var (opened, stage, wave) = ProgressData;
        // Opens a stage only at the exact count, only on the newest opened stage, and only if the
        // table has a next one. Once opened, stage and opened differ, so further catches in the
        // same trip open nothing more.
        if (stage != opened || NumberOfCatch != Constants.SECRET_SEA_FISHING_CONTEST_NEXT_STAGE_OPEN_CONDTION
            || FishingContestStage.Manager.GetItemByStage(opened + 1) is null) return;
        // Just the opened stage rises; the trip goes on in its own stage and wave.
        ProgressData = new(opened + 1, stage, wave);
        _repository.Update(ProgressData);
        TellOpened(opened + 1, ToastImageType.UpdateWorldFishContest);
    }

    public void SaveRecord()
    {
        // Called after each catch, so a trip broken off early still counts. The use case keeps the
        // old record unless this one is better.
        _recordBestProgress.Execute(new(ProgressData.Stage, NumberOfCatch, _reward.Amount));
        StateHasChanged(false);
    }

    public override bool CanNextWave() => ProgressData.Wave < Constants.SECRET_SEA_FISHING_CONTEST_MAX_WAVE;

    public override ProgressChangeState NextWave()
    {
        // At the last wave nothing changes and NextMap is returned. With a maximum of 9, wave 8
        // becomes 9 and gives NextWave, while a call at wave 9 gives NextMap.
        if (!CanNextWave()) return ProgressChangeState.NextMap;
        ProgressData = ProgressData with { Wave = ProgressData.Wave + 1 };
        StateHasChanged(false);
        return ProgressChangeState.NextWave;
    }

    static FishingContestStage StageOf(int stage) =>
        FishingContestStage.Manager.GetItemByStage(stage) ?? throw new KeyNotFoundException($"The contest has no stage {stage}.");
}
