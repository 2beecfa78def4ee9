/*
 * Describes the ruler's sea to the shared damage view model: fee, time limit, tickets, rewards and
 * best result. GotoSecretSeaMode prepares a trip, the base gathers damage and reward, and
 * SaveRecord offers both to the use case that keeps the better trip.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;

/// <summary>The old ruler of Hollowmaw.</summary>
public sealed class SecretSeaConquerorOfSeaViewModel : SecretSeaDamageViewModelBase
{
    [Inject] readonly SecretSeaConquerorOfSeaRepository _repository = null!;
    [Inject] readonly SecretSeaConquerorOfSeaRecordBestProgressUseCase _recordBestProgress = null!;
    [Inject] readonly ICharacterAbilityManager _characterAbilityManager = null!;

    public override GameMode Mode => GameMode.ConquerorOfSea;
    public override ContentType ContentType => ContentType.SecretSeaConquerorOfSea;
    public override CustomIdentifierType TrackingId => CustomIdentifierType.ConquerorOfSea;
    public override CurrencyVo Fee => new(CurrencyType.ConquerorOfSeaTicket, 1);
    public override int TimeLimit => Constants.SECRET_SEA_CONQUEROR_OF_SEA_TIME;
    /// <summary>
    /// There is a single stage, so this is fixed and does not depend on the opened stage in the
    /// save.
    /// </summary>
    public override int OpenedCount => 1;
    public override int Count => 1;
    public override int LeastReward => Constants.SECRET_SEA_CONQUEROR_OF_SEA_BASIC_REWARD_AMOUNT;
    public override CurrencyType RewardType => CurrencyType.FishMedal;
    /// <summary>
    /// Read from the repository at each access, so a newly saved record shows without any refresh
    /// of a copy.
    /// </summary>
    public override BigInteger BestScore => _repository.GetRecord().CumulativeDamage;
    public override IReadOnlyList<CurrencyVo> BestRewards => [new(RewardType, _repository.GetRecord().Reward)];

    protected override double Bonus =>
        FormulaHelper.PercentLerp01Unclamped(_characterAbilityManager.GetAbilities()[AbilityType.ConquerorOfSeaRewardPercent]);

    protected override IReadOnlyList<(CurrencyType Type, int Daily)> DailyTickets { get; } =
        [(CurrencyType.ConquerorOfSeaTicket, Constants.DAILY_REWARD_CONQUEROR_OF_SEA_TICKETS)];

    public void GotoSecretSeaMode()
    {
        // The repository stores only the stage of this dto, here 0; the opened stage stays as it
        // was.
        _repository.Update(_repository.GetProgress() with { Stage = 0 });
        ClearRecords();
    }

    /// <summary>
    /// Can be called after any trip: a weaker or equal one leaves the record alone.
    /// </summary>
    public override void SaveRecord() => _recordBestProgress.Execute(new(CumulativeDamage, currentReward.Amount));
}
