/*
 * Keeps one resume position, plus one set per map with the position reached there. The resume set
 * stands apart from the list, so saving one leaves the other alone. Initialize binds the keyed
 * view to the list before anything is looked up by map.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Where play resumes, and how far each map has been fished.</summary>
public sealed class ProgressBundle : VersionedBundle
{
    public ProgressBundleSet inProgressBundleSets = MakeSet(1);
    /// <summary>
    /// Runs when the bundle is constructed, so the map master data must be loaded by then. With 3
    /// normal maps it makes sets for maps 1, 2 and 3, each at stage 1.
    /// </summary>
    public List<ProgressBundleSet> progressBundleSets = [.. Enumerable.Range(1, Map.Manager.GetNormalMaps().Count()).Select(MakeSet)];
    public int highestMapIndex = 1;

    readonly KeyedList<int, ProgressBundleSet> _byMap = new(set => set.map, MakeSet);

    public override void Initialize() => _byMap.Bind(progressBundleSets);

    public ProgressBundleSet Load(int map) => _byMap.Load(map);

    public void Save(ProgressBundleSet set) => _byMap.Save(set);

    /// <summary>The position to resume at. The wave starts over.</summary>
    public void SaveHighestProgress(int map, int stage, GameMode mode) => inProgressBundleSets.Set(map, stage, mode);

    /// <summary>The furthest position on its map.</summary>
    public void SetNormalHighestProgressData(int map, int stage, GameMode mode)
    {
        // Nothing is compared here: stage 4 would overwrite stage 9, so the caller decides what
        // counts as further. The set is changed in place, without a Save afterwards.
        var set = _byMap.LoadStored(map);
        set.Set(map, stage, mode);
    }

    /// <summary>
    /// The mode follows from the map number: Map.HardMaps itself is still Normal, the number after
    /// it is Hard.
    /// </summary>
    static ProgressBundleSet MakeSet(int map) =>
        new() { map = map, stage = 1, curGameMode = map > Map.HardMaps ? GameMode.Hard : GameMode.Normal };
}

public sealed class ProgressBundleSet
{
    public int map;
    public int stage;
    public GameMode curGameMode;

    public void Set(int newMap, int newStage, GameMode newMode) => (map, stage, curGameMode) = (newMap, newStage, newMode);
}
