/*
 * Holds the monsters to choose from and answers for the chosen one: its ticket, reward currency
 * and best trip. Initialize builds Cells, and until then there is nothing to select. SetConfig
 * readies a trip; the base class then adds up damage and reward, and SaveRecord passes both on
 * under the fish's global index.
 */
using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.SecretSea.MonstersOfSea;

/// <summary>Three old acquaintances. Each takes a ticket of its own and pays in its own currency.</summary>
public sealed class SecretSeaMonstersOfSeaViewModel : SecretSeaDamageViewModelBase
{
    [Inject] readonly SecretSeaMonstersOfSeaRepository _repository = null!;
    [Inject] readonly SecretSeaMonstersOfSeaRecordBestProgressUseCase _recordBestProgress = null!;

    public IReadOnlyList<MonsterCellModel> Cells { get; private set; } = [];
    /// <summary>
    /// Chosen counts from 1, Cells from 0.
    /// </summary>
    public MonsterCellModel SelectedCellModel => Cells[Chosen - 1];

    public override GameMode Mode => GameMode.MonsterOfSea;
    public override ContentType ContentType => ContentType.SecretSeaMonstersOfSea;
    public override CustomIdentifierType TrackingId => CustomIdentifierType.MonsterOfSea;
    public override CurrencyVo Fee => new(SelectedCellModel.Row.TicketType, SelectedCellModel.Row.TicketAmount);
    public override int TimeLimit => Constants.SECRET_SEA_MONSTERS_OF_SEA_TIME;
    public override int OpenedCount => Count;
    public override int Count => Cells.Count;
    /// <summary>
    /// Serves RewardFor twice, as the floor and as the measure of each step. Without a bonus,
    /// damage of 999 gives log10(1000) = 3, so three times this amount times the reward factor
    /// comes on top of it.
    /// </summary>
    public override int LeastReward => Constants.SECRET_SEA_MONSTERS_OF_SEA_BASIC_REWARD_AMOUNT;
    public override CurrencyType RewardType => SelectedCellModel.Row.RewardCurrencyType;
    public override BigInteger BestScore => _repository.GetRecord(SelectedCellModel.FishGlobalIndex).MaxDamage;
    public override IReadOnlyList<CurrencyVo> BestRewards => [new(RewardType, _repository.GetRecord(SelectedCellModel.FishGlobalIndex).RewardAmount)];
    public override object UserData => SelectedCellModel.FishGlobalIndex;

    protected override IReadOnlyList<(CurrencyType Type, int Daily)> DailyTickets => [.. Cells.Select(cell => (cell.Row.TicketType, 1))];

    public override void Initialize() => Cells = [.. MonsterDesc.Manager.Select(row => new MonsterCellModel(row))];

    public void SetConfig(int fishGlobalIndex)
    {
        // The third cell has index 2 and so is place 3. Pass only a fish found in Cells: FindIndex
        // gives -1 for others, which becomes 0 and is no place.
        Choose(Cells.ToList().FindIndex(cell => cell.FishGlobalIndex == fishGlobalIndex) + 1);
        // Comes after Choose, because the cleared reward takes the currency of the chosen monster.
        ClearRecords();
    }

    /// <summary>These tickets don't pile up: one comes when none is held.</summary>
    public override void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        foreach (var (type, daily) in DailyTickets)
            if (CurrencyManager.GetCurrencyAmount(type) < daily) CurrencyManager.VariateCurrency(type, daily);
    }

    /// <summary>
    /// Runs after each blow, with the reward already raised to match the damage. The use case
    /// ignores a trip that only equals the best.
    /// </summary>
    public override void SaveRecord() => _recordBestProgress.Execute(new(SelectedCellModel.FishGlobalIndex, CumulativeDamage, currentReward.Amount));
}
