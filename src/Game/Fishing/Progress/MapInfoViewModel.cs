using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;

namespace Quellor.Game.Fishing.Progress;

/// <summary>Which maps are open, fished and passed.</summary>
public sealed class MapInfoViewModel : ViewModelBase
{
    [Inject] readonly ProgressViewModel _progress = null!;

    public int CurrentMapIndex => _progress.CurrentProgressData.Map;
    public int CurrentStage => _progress.CurrentProgressData.Stage;

    public List<MapCellModel> GetMapCellData() =>
        [.. Map.Manager.GetNormalMaps().Select(map => new MapCellModel(map, map.Index == CurrentMapIndex, IsLocked(_progress.HighestMap < map.Index)))];

    /// <summary>A hard map opens once its normal twin is passed.</summary>
    public List<MapCellModel> GetHardMapCellData()
    {
        var passed = GetHightestPassedMapIndex();
        return [.. Map.Manager.GetHardMaps().Select(map => new MapCellModel(map, map.Index == CurrentMapIndex, IsLocked(passed < TwinOf(map))))];
    }

    /// <summary>How many normal maps have been passed. The last one is, once its stages go on beyond their number.</summary>
    public int GetHightestPassedMapIndex() => Map.Manager.GetNormalMaps().Count(map =>
        map.Index < _progress.HighestMap || map.Index == _progress.HighestMap && _progress.GetClearStageAmount(map.Index) > map.StageAmount);

    public int GetHightestPassedHardMapIndex()
    {
        var passed = GetHightestPassedMapIndex();
        return Map.Manager.GetHardMaps().Count(map => TwinOf(map) <= passed && _progress.GetClearStageAmount(map.Index) >= map.StageAmount);
    }

    /// <summary>Stages to show as cleared.</summary>
    public int GetClearStageAmount(int map)
    {
        var maps = _progress.CurGameMode == GameMode.Hard ? Map.Manager.GetHardMaps() : Map.Manager.GetNormalMaps();
        var stage = _progress.GetClearStageAmount(map);
        return map == maps.Max(row => row.Index) ? stage : Math.Min(stage, Map.Manager.GetItemByIndex(map).StageAmount);
    }

    static bool IsLocked(bool isLocked) => isLocked && !GMSettings.gmUnlockMap;

    static int TwinOf(Map hardMap) => hardMap.Index % Map.HardMaps;
}
