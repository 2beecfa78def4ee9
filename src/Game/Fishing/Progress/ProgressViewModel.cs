using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save.Records;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Storage;
using R3;

namespace Quellor.Game.Fishing.Progress;

/// <summary>Where the player stands: the map, the stage of the map, the wave of the stage. Every change of position goes through here.</summary>
public sealed class ProgressViewModel : ViewModelBase
{
    [Inject] readonly ITrackingManageable _behaviourTrackingManager = null!;
    [Inject] readonly IFishingScreens _screens = null!;

    public ProgressBundle ProgressBundle { get; private set; } = null!;
    public ProgressData CurrentProgressData { get; private set; }
    public Map CurrentMap { get; private set; } = null!;

    /// <summary>A map has opened whose fish the player hasn't been shown yet.</summary>
    public bool IsNewMap { get; set; }

    /// <summary>Stages that lost fish have cost since the last boss was won or the player chose a stage.</summary>
    public int StagesLost { get; private set; }

    /// <summary>True for each boss won, false for each fish lost.</summary>
    public Subject<bool> SuccessState { get; } = new();

    public GameMode CurGameMode => IsHard(CurrentProgressData.Map) ? GameMode.Hard : GameMode.Normal;
    public int HighestMap => ProgressBundle.highestMapIndex;

    /// <summary>A sea lies open to which the player hasn't sailed yet.</summary>
    public bool IsSeaWaiting { get; private set; }

    /// <summary>The very first stage is shorter.</summary>
    public int WaveCount => CurrentProgressData is { Map: 1, Stage: 1 } ? GameDefines.NormalModeFirstStageWave : GameDefines.NormalModeMaxWave;
    public bool IsBossWave => CurrentProgressData.Wave == WaveCount;

    /// <summary>The stage counted over all maps of its kind: strength and rewards follow it.</summary>
    public int GetCurrentTotalStage =>
        MapsLike(CurrentProgressData.Map).Take((CurrentProgressData.Map - 1) % Map.HardMaps).Sum(map => map.StageAmount) + CurrentProgressData.Stage;

    /// <summary>The same for the furthest stages ever reached.</summary>
    public int GetHighestTotalStage => 1 + ProgressBundle.progressBundleSets.Where(set => set.map <= HighestMap).Sum(set => ClampStage(set.map, set.stage));

    public override void Initialize() => ProgressBundle = ManagedBundleSystem.Default.GetBundle<ProgressBundle>()!;

    public override void InitializeFinally()
    {
        var saved = ProgressBundle.inProgressBundleSets;
        GotoNormalModeSpecificStage(saved.map, saved.stage, 1);
    }

    public bool CanNextWave() => !IsBossWave;

    public int GetClearStageAmount(int map) => ProgressBundle.Load(map).stage;

    public void GotoNormalModeSpecificStage(int map, int stage, int wave)
    {
        var row = Map.Manager.GetItemByIndex(map);
        stage = ClampStage(map, stage);
        if ((map, stage) != (CurrentProgressData.Map, CurrentProgressData.Stage)) StagesLost = 0;
        (CurrentMap, CurrentProgressData) = (row, new ProgressData(map, stage, Math.Max(1, wave), GameMode.Normal));
        ProgressBundle.SaveHighestProgress(map, stage, GameMode.Normal);
        if (!IsHard(map)) NoteArrival(map);
        AnalyticsHelper.World(map, stage);
        var furthest = ProgressBundle.Load(map);
        if (furthest.map == map && furthest.stage >= stage) return;
        ProgressBundle.SetNormalHighestProgressData(map, stage, GameMode.Normal);
        _behaviourTrackingManager.SetBehaviourValue(TrackingType.ReachStage, CustomIdentifierType.None, stage);
    }

    /// <summary>Moves on after a catch.</summary>
    public ProgressChangeState NextWave()
    {
        var (map, stage, wave, _) = CurrentProgressData;
        if (!IsBossWave)
        {
            // Who doesn't want to meet the boss stays before it.
            var staysBeforeBoss = !ConfigHelper.AutoTryAtBossWave && wave + 1 == WaveCount;
            GotoNormalModeSpecificStage(map, stage, staysBeforeBoss ? wave : wave + 1);
            return ProgressChangeState.NextWave;
        }

        StagesLost = 0;
        SuccessState.OnNext(true);
        var isLastStage = stage >= CurrentMap.StageAmount;
        if (isLastStage && ConfigHelper.ProceedIndefinitely)
        {
            GotoNormalModeSpecificStage(map, 1, 1);
            if (map < MapsLike(1).Count()) OfferMapAfter(map);
            return ProgressChangeState.NextStage;
        }
        if (!isLastStage || map >= MapsLike(1).Count())
        {
            GotoNormalModeSpecificStage(map, stage + 1, 1);
            return ProgressChangeState.NextStage;
        }

        GotoNormalModeSpecificStage(map, stage, 1);
        OfferMapAfter(map);
        return ProgressChangeState.NextWave;
    }

    /// <summary>A lost fish costs a stage.</summary>
    public void ResetWaveFailure()
    {
        SuccessState.OnNext(false);
        var lost = StagesLost + (CurrentProgressData.Stage > 1 ? 1 : 0);
        GotoNormalModeSpecificStage(CurrentProgressData.Map, CurrentProgressData.Stage - 1, 1);
        StagesLost = lost;
    }

    /// <summary>Once only. Whoever goes round in a sea finds the next one open, too.</summary>
    void OfferMapAfter(int map)
    {
        if (HighestMap > map)
        {
            if (IsSeaWaiting && !ConfigHelper.ProceedIndefinitely) _screens.RemindOfNextMap(Map.Manager.GetItemByIndex(HighestMap));
            return;
        }
        // The first wild sea lies open now, too; somebody will tell of it in a calm moment.
        if (map == 1) ConfigHelper.PopupedUnlockHardMap = false;
        ProgressBundle.highestMapIndex = map + 1;
        IsNewMap = IsSeaWaiting = true;
        _screens.OfferNextMap();
    }

    /// <summary>A sea is reached by sailing there, not when it opens.</summary>
    void NoteArrival(int map)
    {
        ProgressBundle.highestMapIndex = Math.Max(HighestMap, map);
        var farthest = (int)_behaviourTrackingManager.GetBehaviourValue(TrackingType.ReachMap, CustomIdentifierType.None);
        if (farthest < map) _behaviourTrackingManager.SetBehaviourValue(TrackingType.ReachMap, CustomIdentifierType.None, farthest = map);
        IsSeaWaiting = farthest < HighestMap;
    }

    /// <summary>Only the last map of each kind goes on without end.</summary>
    static int ClampStage(int map, int stage)
    {
        var last = MapsLike(map).MaxBy(row => row.Index)!;
        return Math.Max(1, map == last.Index ? stage : Math.Min(stage, Map.Manager.GetItemByIndex(map).StageAmount));
    }

    static IEnumerable<Map> MapsLike(int map) => IsHard(map) ? Map.Manager.GetHardMaps() : Map.Manager.GetNormalMaps();

    static bool IsHard(int map) => map > Map.HardMaps;
}
