using Quellor.Engine.Injection;
using Quellor.Game.App.Clocks;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Combat;
using Quellor.Game.Save;
using Quellor.Game.Save.Records;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Storage;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>
/// The aquarium on board. Each fish earns a share of a stage's gold a minute, until the jar holds what six hours bring.
/// </summary>
public sealed class AquariumViewModel : AquariumViewModelBase
{
    /// <summary>The save has room for more tanks of this kind; there is only this one.</summary>
    public const int Tank = 0;
    public const int MostMinutes = Constants.MAX_STACK_COUNT_FOR_AQUARIUM_GOLD_REWARD;

    const double Minute = Constants.AQUARIUM_GOLD_REWARD_STACKED_SECONDS;
    const double ShareOfFish = (double)Constants.AQUARIUM_GOLD_PERCENT_BY_ASSIGNED_FISH / Constants.BASE_VALUE_FOR_PERCENT;
    const string AlarmKey = "AquariumGoldReward";

    [Inject] readonly AquariumRepository _repository = null!;
    [Inject] readonly ProgressViewModel _progress = null!;
    [Inject] readonly ICharacterAbilityManager _abilities = null!;
    [Inject] readonly TimeManager _timeManager = null!;
    [Inject] readonly IContentAccess _contents = null!;

    FishCollectionBundle _bundle = null!;
    TimeCheckForRepeatModel? _work;

    /// <summary>Minutes of earnings in the jar.</summary>
    public int StackedCount => _bundle.stackedCount[Tank];
    public bool IsJarFull => StackedCount >= MostMinutes;

    AquariumData Data => Fishes.AquariumData;
    bool CanWork => Data.Fishes.Count > 0 && !IsJarFull;

    public override void Initialize() => _bundle = ManagedBundleSystem.Default.GetBundle<FishCollectionBundle>()!;

    public override void InitializeFinally()
    {
        Data.Places = FishViewModel.BaseMaxFishAmountInAquarium + Math.Max(0, _bundle.purchasedSlotAmount[Tank]);
        // A fish may have left the tables, and no save can put more of them in than there is room for.
        _bundle.inAquariumFishes.RemoveAll(saved =>
        {
            if (saved.aquariumIndex != Tank || !Data.AvailableFishPutInAquarium(saved.fishIndex) || Fishes.GetFish(saved.fishIndex) is not { } fish) return true;
            Data.AddFishInAquarium(fish);
            return false;
        });
        _bundle.stackedCount[Tank] = Math.Clamp(StackedCount, 0, MostMinutes);
        if (!double.IsFinite(_bundle.aquariumBaseGoldRewardAmount[Tank])) _bundle.aquariumBaseGoldRewardAmount[Tank] = 0;
    }

    public override int GetMaxFishesInCurrentAquarium(int aquariumIndex) => aquariumIndex == Tank ? Data.Places : 0;

    public override IReadOnlyList<FishData> GetAssignedFishModels(int aquariumIndex) => aquariumIndex == Tank ? Data.Fishes : [];

    /// <summary>What lies in the jar. Every kind of fish that was ever caught raises it a little.</summary>
    public double GetGoldReward()
    {
        var percent = (double)_abilities.GetAbilities()[AbilityType.AddGoldOnAquarium] + Fishes.CaughtFishes.Sum(fish => (double)fish.FishTableData.AdditionalGoldPercentCatch);
        return Math.Floor(_bundle.aquariumBaseGoldRewardAmount[Tank] * (1 + percent / Constants.BASE_VALUE_FOR_PERCENT));
    }

    public void ResetGoldReward()
    {
        _repository.ResetAquariumGoldReward(Tank);
        CheckWork();
        NoteSeconds(); // the minute that has begun goes on, also when the game ends in this moment
        StateHasChanged(false);
    }

    public override void CheckOfflineSeconds(double seconds)
    {
        if (_work is not null) return;
        var elapsed = Math.Clamp(_bundle.pausedSeconds[Tank], 0, Minute);
        if (CanWork)
        {
            elapsed += Math.Max(0, seconds);
            Earn((int)Math.Min(Math.Floor(elapsed / Minute), MostMinutes - StackedCount));
            elapsed %= Minute;
        }
        if (IsJarFull) elapsed = 0;
        _work = new TimeCheckForRepeatModel(Minute, NoteSeconds, () =>
        {
            Earn(1);
            if (IsJarFull) CheckWork();
            StateHasChanged(false);
        });
        _work.SetElapsedSeconds(elapsed);
        _timeManager.RegistAlarmForRepeatly(AlarmKey, _work);
        CheckWork();
    }

    public override void PassTime(double seconds)
    {
        Earn((int)Math.Min(seconds / Minute, MostMinutes - StackedCount));
        CheckWork();
        StateHasChanged(false);
    }

    protected override void MoveIn(int aquariumIndex, FishData fish)
    {
        Data.AddFishInAquarium(fish);
        _bundle.AddedOrChangedFish(Tank, -1, fish.FishTableData.Index);
        CheckWork();
    }

    protected override void MoveOut(int aquariumIndex, int fishIndex)
    {
        Data.RemoveFishInAquarium(fishIndex);
        _bundle.RemoveAt(_bundle.inAquariumFishes.FindIndex(saved => saved.fishIndex == fishIndex));
        CheckWork();
    }

    void Earn(int minutes)
    {
        if (minutes <= 0 || !CanWork) return;
        _bundle.aquariumBaseGoldRewardAmount[Tank] += minutes * FormulaHelper.GetStageGoldReward(_progress.GetHighestTotalStage) * Data.Fishes.Count * ShareOfFish;
        _bundle.stackedCount[Tank] += minutes;
    }

    /// <summary>In whole seconds: the save is written whenever something in it has changed.</summary>
    void NoteSeconds()
    {
        if (_work is not { Played: true }) return;
        _bundle.pausedSeconds[Tank] = Math.Floor(Math.Max(0, _work.ElapseToNextSeconds));
    }

    /// <summary>The clock stands while nobody lives there and while the jar is full.</summary>
    void CheckWork()
    {
        if (_work is null) return;
        if (CanWork) _work.Resume();
        else _work.Pause();
        _contents.SetNotificationState(ContentType.Aquarium, IsJarFull);
        PushHelper.Cancel(PushType.AquariumReward);
        if (CanWork) PushHelper.Send(PushType.AquariumReward, TimeHelper.Now.AddSeconds((MostMinutes - StackedCount - 1) * Minute + _work.RemainToNextSeconds));
    }
}
