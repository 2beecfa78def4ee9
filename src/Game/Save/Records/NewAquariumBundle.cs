/*
 * Stores the state of each open aquarium as a set in one list, looked up by aquarium index.
 * Initialize binds the keyed view to that list, so it must run before HasData, Load or Save, and
 * again if the list object is replaced. Each set holds the levels and experience of its main
 * object and four sub-objects, and the rewards waiting there.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>The aquariums that are open.</summary>
public sealed class NewAquariumBundle : VersionedBundle
{
    public List<NewAquariumBundleSet> bundleSet = [];

    readonly KeyedList<int, NewAquariumBundleSet> _byIndex = new(set => set.index, index => new NewAquariumBundleSet { index = index });

    public override void Initialize() => _byIndex.Bind(bundleSet);

    public bool HasData(int aquariumIndex) => _byIndex.Contains(aquariumIndex);

    public NewAquariumBundleSet Load(int aquariumIndex) => _byIndex.Load(aquariumIndex);

    public void Save(NewAquariumBundleSet set) => _byIndex.Save(set);
}

public sealed class NewAquariumBundleSet
{
    public int index;
    public int unlockSlotGroupAmount;
    public int mainObjectLevel = 1;
    public double mainObjectStackedExp;
    /// <summary>
    /// Position i means the same sub-object in all three arrays, 0 to 3 in a fresh set. Levels
    /// start at 1, experience at 0.
    /// </summary>
    public bool[] subObjectUnlocked = new bool[4];
    public int[] subObjectLevels = [1, 1, 1, 1];
    public double[] subObjectStackedExps = new double[4];
    public List<NewAquariumFishRewardBundleSet> fishRewards = [];
    public string nextDateForMakeObjectRewardString = "";
    public List<NewAquariumProductBundleSet> objectRewards = [];

    /// <summary>
    /// Parsed anew at each read; null while the text is empty or unreadable.
    /// </summary>
    public DateTime? NextDateForMakeObjectReward => SaveText.ToDate(nextDateForMakeObjectRewardString);
}

/// <summary>A place for a fish, and what it has made; -1 for none.</summary>
public sealed class NewAquariumFishRewardBundleSet
{
    public int fishIndex = -1;
    public int itemGlobalIndex = -1;
    public double itemAmount;
}

public sealed class NewAquariumProductBundleSet
{
    public int globalIndex;
    public double itemAmount;
}
