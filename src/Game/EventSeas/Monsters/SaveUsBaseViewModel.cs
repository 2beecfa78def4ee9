using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;
using R3;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>
/// One of the great monsters that besiege the harbour. It is worn down over several trips, and what they have dealt stays; this file
/// holds its stages and the trip under way.
/// </summary>
public abstract partial class SaveUsBaseViewModel : ViewModelBase
{
    /// <summary>Raised with a build, it starts the event over for everybody.</summary>
    const int Season = 0;

    [Inject] readonly SaveUsRepository _repository = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;
    [Inject] readonly TimeManager _timeManager = null!;
    [Inject] readonly IContentAccess _contents = null!;

    readonly ReactiveProperty<BigInteger> _health = new();
    readonly Rewards _prizes = new();
    bool _isRunning;
    int _openedStage;

    /// <summary>Also the group of its rows in all tables.</summary>
    public abstract ContentType ContentType { get; }
    public abstract GameMode GameMode { get; }
    public abstract CurrencyType Ticket { get; }
    /// <summary>What it drops, and what turns the tiles of its board.</summary>
    public abstract CurrencyType Token { get; }

    public Fish Monster => Fish.Manager.First(row => row.AppearanceMap == Map.Manager.First(map => map.GameMode == GameMode).Index && row.FishType == FishType.UniqueBoss);

    public IReadOnlyList<SaveUsStageModel> Stages { get; private set; } = [];
    public int OpenLevel { get; private set; }

    /// <summary>Where the next trip goes.</summary>
    public int ChosenStage { get; private set; }

    public ReadOnlyReactiveProperty<BigInteger> Health => _health;
    public BigInteger MaxHealth { get; private set; }

    /// <summary>Of this trip.</summary>
    public double Damage { get; private set; }
    public SaveUsRunResult? LastRun { get; private set; }

    /// <summary>Of this trip, as far as it has come.</summary>
    public IReadOnlyList<ItemBase> Earnings
    {
        get
        {
            var stage = GetCurrentStageModel();
            var earnings = new Rewards();
            earnings.Add(stage.DamageReward(Math.Min(1, Damage / stage.MaxHealth)));
            foreach (var prize in _prizes.Items) earnings.Add(prize);
            return earnings.Items;
        }
    }

    bool HasGivenIn => MaxHealth > 0 && _health.Value.IsZero;

    public override void Initialize()
    {
        if (_repository.ReadSeasonIndex(ContentType) != Season)
            _repository.NewSeason(ContentType, _repository.ReadBingo(ContentType).HasObtainAvatar, Season);
        var monster = _repository.ReadMonster(ContentType);
        Stages = [.. monster.Levels.Select(level => new SaveUsStageModel(level, KrakenBossInfo.Manager.GetItemByStageWithGroup(level.TableData.Stage, ContentType)))];
        OpenLevel = Math.Clamp(monster.OpenLevel, 1, Stages.Count);
        ChosenStage = OpenLevel;
    }

    public override void Dispose()
    {
        _ticketWatch?.Dispose();
        _health.Dispose();
    }

    public SaveUsStageModel GetCurrentStageModel() => Stages[ChosenStage - 1];

    public void ChooseStage(int stage)
    {
        if (_isRunning || stage < 1 || stage > OpenLevel) return;
        ChosenStage = stage;
        StateHasChanged(false);
    }

    /// <summary>On the way to it: nothing is known of its health yet.</summary>
    public void GotoMode() => (MaxHealth, _health.Value, Damage, LastRun) = (0, 0, 0, null);

    /// <summary>A new trip.</summary>
    public void ClearRecords()
    {
        (Damage, LastRun, _isRunning, _openedStage) = (0, null, true, 0);
        _prizes.Clear();
    }

    public void SetHealth(BigInteger healthMax, double totalDamage)
    {
        MaxHealth = healthMax;
        // A monster that starts without health could never be fought.
        _health.Value = BigInteger.Max(1, healthMax - new BigInteger(totalDamage));
    }

    /// <summary>Written down blow by blow: whatever ends the trip, even a power cut, it stays worn down.</summary>
    public void UpdateDamage(BigInteger damage)
    {
        var dealt = BigInteger.Min(damage, _health.Value);
        if (!_isRunning || dealt <= 0) return;
        Damage += (double)dealt;
        _health.Value -= dealt;
        WearDown(GetCurrentStageModel(), (double)dealt);
    }

    /// <summary>It gives in.</summary>
    public void CatchFish() => UpdateDamage(_health.Value);

    /// <summary>The trip is over. What it has earned is the caller's to pay. Null when it was over before.</summary>
    public SaveUsRunResult? FinishRun()
    {
        if (!_isRunning) return null;
        _isRunning = false;
        var stage = GetCurrentStageModel();
        LastRun = new(stage.Stage, Damage, HasGivenIn ? 1 : stage.WornDown, HasGivenIn, _openedStage, Earnings);
        if (_openedStage > 0) ChosenStage = _openedStage;
        StateHasChanged(false);
        return LastRun;
    }

    public void AddClears(SaveUsStageModel stage, int count)
    {
        stage.ClearCount += count;
        Write(stage);
        StateHasChanged(false);
    }

    public bool CanTurnTile => _purse.EnoughCurrency(Token, SaveUsBingo.Price);

    public SaveUsBingo ReadBingo() => new(ContentType, _repository.ReadBingo(ContentType));

    void WearDown(SaveUsStageModel stage, double dealt)
    {
        stage.TotalDamage = HasGivenIn ? stage.MaxHealth : Math.Min(stage.MaxHealth, stage.TotalDamage + dealt);
        for (var i = 0; i < stage.Thresholds; i++)
        {
            if (stage.HasObtainFirstRewards[i] || stage.WornDown < stage.ThresholdAt(i)) continue;
            stage.HasObtainFirstRewards[i] = true;
            _prizes.Add(stage.ThresholdReward(i));
        }
        if (HasGivenIn)
        {
            _prizes.Add(stage.ClearReward);
            stage.ClearCount++;
            // It recovers, and can be fought again.
            stage.TotalDamage = 0;
            if (stage.Stage == OpenLevel && OpenLevel < Stages.Count) _openedStage = ++OpenLevel;
        }
        Write(stage);
    }

    void Write(SaveUsStageModel stage) => _repository.UpdateRecord(
        ContentType, new(OpenLevel, stage.Stage, stage.HasObtainFirstRewards, stage.TotalDamage, stage.ClearCount));
}
