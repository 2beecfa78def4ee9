/*
 * Keeps the models of the chains and takes counted behaviour and claims to them. Initialize loads
 * the models, sorts them by type and by group index and starts listening to tracked behaviour;
 * InitializeFinally then fills the main goal if its upgrade is at its end, and sets the notice. A
 * counted value goes to the chains that follow it, and a claim runs through a use case. Both end
 * with a notice check and a state change, to which the popup and its sheets subscribe.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Storage;
using R3;

namespace Quellor.Game.Lobby.Missions;

/// <summary>The player's goals: the main quest, the lasting ones and those of the day. They move with what is counted; claiming is the player's.</summary>
public sealed class AchievementViewModel : ViewModelBase, IRefreshable
{
    [Inject] readonly AchievementGetListUseCase _achievementGetListUseCase = null!;
    [Inject] readonly AchievementChangeProgressUseCase _achievementChangeProgressUseCase = null!;
    [Inject] readonly AchievementCompleteUseCase _achievementCompleteUseCase = null!;
    [Inject] readonly AchievementCompleteAllUseCase _achievementCompleteAllUseCase = null!;
    [Inject] readonly AchievementClearUseCase _achievementClearUseCase = null!;
    [Inject] readonly BehaviourTrackingManager _behaviourTrackingManager = null!;
    [Inject] readonly ViewContentManager _viewContentManager = null!;

    Dictionary<AchievementType, List<AchievementProgressModel>> _achievementDictByType = [];
    /// <summary>
    /// Holds the same model objects as the dictionary by type, so a change made through one is seen
    /// through the other.
    /// </summary>
    Dictionary<int, AchievementProgressModel> _achievementDictByGroupIndex = [];
    /// <summary>
    /// Cells are made once for each type, around the loaded models. The models therefore have to be
    /// changed in place; a replaced one would leave its cell showing the old state.
    /// </summary>
    readonly Dictionary<AchievementType, List<AchievementCellModel>> _cellModel = [];
    Subject<int>? _onCompleteMain;

    /// <summary>Something was claimed that the cloud doesn't know yet.</summary>
    public bool IsDirty { get; set; }

    /// <summary>
    /// Needs a main chain in the table and a finished Initialize; without them the lookup throws.
    /// </summary>
    public AchievementProgressModel GetMainAchievementProgressModel => _achievementDictByType[AchievementType.Main][0];

    /// <summary>The last goal's, once all are done.</summary>
    public int InProgressMainAchievementGid => GetMainAchievementProgressModel.InProgressAchievementGlobalIndex;

    /// <summary>The first steps lie behind the player: from here on the lobby shows everything.</summary>
    public bool IsPastFirstSteps => GMSettings.gmNewActivity || GetMainAchievementProgressModel.InProgressArrayIndex + 1 > 25;

    public override void Initialize()
    {
        _achievementDictByType = _achievementGetListUseCase.Execute();
        _achievementDictByGroupIndex = _achievementDictByType.Values.SelectMany(models => models).ToDictionary(model => model.GroupIndex);
        _behaviourTrackingManager.OnBehaviourValueAdded += OnBehaviourValueAdded;
        IsDirty = false;
    }

    public override void InitializeFinally()
    {
        // The upgrades know their levels only now.
        GetMainAchievementProgressModel.FillWhenItCannotBeDone();
        CheckNoticeState();
    }

    /// <summary>
    /// Takes back the subscription made in Initialize, so that the manager no longer calls or holds
    /// this view model.
    /// </summary>
    public override void Dispose() => _behaviourTrackingManager.OnBehaviourValueAdded -= OnBehaviourValueAdded;

    public void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        // Daily chains start over whether finished or not, so a reward that was ready but not
        // claimed is gone.
        foreach (var model in OfType(AchievementType.Daily)) _achievementClearUseCase.Execute(model);
        ManagedBundleSystem.Default.GetBundle<DailyTaskBundle>()?.CrossDayReset();
        CheckNoticeState();
        // The sheets receive true as a deep change; counting and claiming send false.
        StateHasChanged(true);
    }

    /// <summary>Whether a goal of the main quest lies behind the player.</summary>
    public bool GetMainAchievementCompleteState(int globalIndex) => globalIndex < InProgressMainAchievementGid;

    /// <summary>A goal's place in the main quest, from 1 on; 0 when it is no part of it.</summary>
    public int GetMainAchievementOrder(int globalIndex) =>
        Array.FindIndex(GetMainAchievementProgressModel.AchievementTableData, row => row.GlobalIndex == globalIndex) + 1;

    /// <summary>After each press on the main quest's reward.</summary>
    public Observable<int> OnCompleteMainObservable() => _onCompleteMain ??= new Subject<int>();

    public void CompleteMainAchievementProcess()
    {
        var main = GetMainAchievementProgressModel;
        // Logging and unlocking need the goal that is being claimed, so they run before the claim
        // moves the chain on.
        if (main.Completable)
        {
            AnalyticsHelper.Log_MainAchievement(main.InProgressAchievementIndex);
            _viewContentManager.TryUnlockContentFromClearMainAchievement(main);
        }
        CompleteAchievementProcess(main);
        // The value is read after the claim: it names the goal now in progress, or the same one as
        // before if nothing could be claimed.
        _onCompleteMain?.OnNext(InProgressMainAchievementGid);
    }

    /// <summary>
    /// Works on the model known under the group index, not on the object passed in. An unknown
    /// group or a goal that isn't reached is logged and pays nothing, so callers needn't test
    /// first.
    /// </summary>
    public void CompleteAchievementProcess(AchievementProgressModel model)
    {
        if (!_achievementDictByGroupIndex.TryGetValue(model.GroupIndex, out var known))
            Log.Verbose(nameof(CompleteAchievementProcess), $"找不到与该索引对应的成就信息 Index: {model.GroupIndex}");
        else if (!known.Completable)
            Log.Verbose(nameof(CompleteAchievementProcess),
                $"该成就尚未达到可完成的状态 Index: {known.GroupIndex}, Amount: {known.ProgressValue}, Require: {known.RequireProgressValue}");
        else
        {
            _achievementCompleteUseCase.Execute(known);
            NoteClaim();
        }
    }

    /// <returns>The sum of all rewards.</returns>
    public double CompleteAll(AchievementType achievementType)
    {
        var reward = _achievementCompleteAllUseCase.Execute(OfType(achievementType));
        NoteClaim();
        return reward;
    }

    /// <summary>One cell for each chain. What can be claimed comes first, what is finished last.</summary>
    public List<AchievementCellModel> SetCellViewData(AchievementType achievementType)
    {
        if (!_cellModel.TryGetValue(achievementType, out var cells))
            _cellModel[achievementType] = cells = [.. OfType(achievementType).Select(model => new AchievementCellModel(model))];
        // Sorted anew at each call, since progress changes what can be claimed, and into a new
        // list, so the kept one stays in table order. True comes before false when descending, and
        // cells that are equal in both respects keep their order.
        return [.. cells.OrderByDescending(cell => cell.AchievementProgress.Completable).ThenByDescending(cell => cell.AchievementProgress.IsInProgress)];
    }

    public bool AnyCompletableAchievement(AchievementType achievementType) => OfType(achievementType).Exists(model => model.Completable);

    /// <summary>
    /// The main quest is left out: a claimable main goal doesn't raise this notice.
    /// </summary>
    void CheckNoticeState() => _viewContentManager.SetNotificationState(ContentType.Achievement,
        AnyCompletableAchievement(AchievementType.Common) || AnyCompletableAchievement(AchievementType.Daily));

    void OnBehaviourValueAdded(RequirementForAchievement requirement)
    {
        var matched = false;
        foreach (var model in _achievementDictByGroupIndex.Values)
        {
            // Type and identifier must both match exactly, and finished chains no longer count.
            // Several chains may follow the same behaviour, and then each of them receives the
            // value.
            if (!model.IsInProgress || !model.Follows(requirement.TrackingType, requirement.CustomIdentifierType)) continue;
            _achievementChangeProgressUseCase.Execute(model, requirement.Value, requirement.IsTotal);
            matched = true;
        }
        if (!matched)
        {
            // The level is tested first so that the text isn't put together for nothing when it
            // won't be logged.
            if (Log.Level <= LogLevel.Verbose)
                Log.Verbose(nameof(OnBehaviourValueAdded),
                    $"目前正在进行的成就中没有符合跟踪的成就. trackingType: {requirement.TrackingType}, customId: {requirement.CustomIdentifierType}");
            return;
        }
        CheckNoticeState();
        StateHasChanged(false);
    }

    /// <summary>
    /// A type without chains gives an empty list, so the daily refresh and the notice checks work
    /// without a test of their own.
    /// </summary>
    List<AchievementProgressModel> OfType(AchievementType type) => _achievementDictByType.GetValueOrDefault(type) ?? [];

    /// <summary>
    /// Run after a claim has changed and stored the models, because both the notice and the
    /// listeners read the new state. The popup saves on closing because of the flag raised here.
    /// </summary>
    void NoteClaim()
    {
        IsDirty = true;
        CheckNoticeState();
        StateHasChanged(false);
    }
}
