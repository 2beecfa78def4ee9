/*
 * Joins the fixed table rows of one tank with its saved entry and works out from both what the
 * tank makes, how fast, and how much it can hold. Open has to run before the tank counts as
 * bought; until then the counts are zero and no ornament is owned. The entry is the saved object
 * itself, so changes made through the repository show here at once. Only the fish and the next
 * date are kept a second time and must be changed along with the save.
 */
using Quellor.Game.Fishing.Catch;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>One of the great tanks: its heart that produces, its ornaments and its fish. Without an entry in the save it isn't bought.</summary>
public sealed class NewAquariumModel(NewAquarium tableData, NewAquariumMainObject mainObject, IReadOnlyList<NewAquariumSubObject> subObjects)
{
    public const int PlacesOfGroup = 6, Groups = 4;

    /// <summary>
    /// In seconds. Keeps strong ornaments from pushing the cycle to zero, where adding cycles to a
    /// date would no longer move it forward.
    /// </summary>
    const int ShortestCycle = 60;

    /// <summary>
    /// Runs parallel to the fishRewards of the entry: the fish at position 2 has its gift in
    /// PlaceOf(2).
    /// </summary>
    readonly List<FishData> _fishes = [];

    public NewAquarium TableData => tableData;
    public NewAquariumMainObject MainObject => mainObject;
    public IReadOnlyList<NewAquariumSubObject> SubObjects => subObjects;

    public NewAquariumBundleSet? Entry { get; private set; }
    public int Index => tableData.Index;
    public bool IsOpen => Entry is not null;

    public IReadOnlyList<FishData> Fishes => _fishes;
    public int OpenGroups => Math.Clamp(Entry?.unlockSlotGroupAmount ?? 0, 0, Groups);
    public int Places => OpenGroups * PlacesOfGroup;

    public LevelInfo MainLevel => Entry is { } entry ? new(entry.mainObjectLevel, entry.mainObjectStackedExp) : new();

    /// <summary>When the next product is due.</summary>
    public DateTime NextProduct { get; internal set; } = DateTime.MaxValue;

    /// <summary>
    /// A duration of 600 less a bonus of 560 would be 40, so 60 is used.
    /// </summary>
    public double Cycle => Math.Max(ShortestCycle, mainObject.ProductDurationSeconds - Bonus(AquariumAbilityType.DecreaseProductDuration));
    /// <summary>
    /// The first level gives the base alone: base 10 and 2 per level make 14 at level 3.
    /// </summary>
    public int Amount => mainObject.BaseProductAmount + mainObject.AdditionalProductAmountPerLevel * (MainLevel.Level - 1);
    public int Limit => mainObject.LimitProductAmount + Bonus(AquariumAbilityType.IncreaseLimitAmount);

    /// <summary>What lies ready.</summary>
    public int Pile
    {
        get
        {
            if (Entry is not { } entry) return 0;
            // Added up as double and capped before the cast, since a sum of int could overflow.
            var pile = 0.0;
            for (var i = 0; i < entry.objectRewards.Count; i++) pile += entry.objectRewards[i].itemAmount;
            return (int)Math.Min(pile, int.MaxValue);
        }
    }

    public bool IsPileFull => IsOpen && Pile >= Limit;

    /// <summary>
    /// A tank without an entry gives null here, which counts as not owned.
    /// </summary>
    public bool HasSubObject(int place) => Entry?.subObjectUnlocked[place] == true;

    public LevelInfo SubLevel(int place) => Entry is { } entry ? new(entry.subObjectLevels[place], entry.subObjectStackedExps[place]) : new();

    /// <summary>What an ornament gives at its present level; one that isn't bought tells what it would give.</summary>
    public int BonusOf(int place) => subObjects[place].AquariumAbilityBaseAmount1 + subObjects[place].AquariumAbilityAddedAmount1 * (SubLevel(place).Level - 1);

    /// <summary>
    /// Adds up the ornaments of this type that are owned; the others count nothing, though BonusOf
    /// gives a number for them too.
    /// </summary>
    public int Bonus(AquariumAbilityType type)
    {
        var bonus = 0;
        for (var i = 0; i < subObjects.Count; i++)
            if (subObjects[i].AquariumAbility1 == type && HasSubObject(i)) bonus += BonusOf(i);
        return bonus;
    }

    /// <summary>
    /// Only for an open tank and a position below the number of fish.
    /// </summary>
    public NewAquariumFishRewardBundleSet PlaceOf(int position) => Entry!.fishRewards[position];

    public int PositionOf(int fishIndex) => _fishes.FindIndex(fish => fish.FishTableData.Index == fishIndex);

    /// <summary>The tank stands open from now on. What the save can't mean is put right.</summary>
    internal void Open(NewAquariumBundleSet entry, Func<int, FishData?> fishOf)
    {
        // Has to be set first: Places, used below, is counted from it.
        Entry = entry;
        entry.mainObjectLevel = Math.Clamp(entry.mainObjectLevel, 1, ObjectGrowth.TopLevel(mainObject.ExpGroupIndex));
        for (var i = 0; i < subObjects.Count; i++) entry.subObjectLevels[i] = Math.Clamp(entry.subObjectLevels[i], 1, ObjectGrowth.TopLevel(subObjects[i].ExpGroupIndex));
        _fishes.Clear();
        // Drops rows beyond the open places, a fish that is already in, and one that fishOf
        // doesn't know. Each row that stays adds its fish in the same step, which keeps both lists
        // in the same order.
        entry.fishRewards.RemoveAll(place =>
        {
            if (_fishes.Count >= Places || PositionOf(place.fishIndex) >= 0 || fishOf(place.fishIndex) is not { } fish) return true;
            _fishes.Add(fish);
            return false;
        });
        // Without a saved date the time is endlessly far off, which MakeProducts takes as a sign
        // to start a fresh cycle.
        NextProduct = entry.NextDateForMakeObjectReward ?? DateTime.MaxValue;
    }

    /// <summary>
    /// Changes the model alone; the same fish must be added to the save, or positions and gifts
    /// drift apart.
    /// </summary>
    internal void MoveIn(FishData fish) => _fishes.Add(fish);

    internal void MoveOut(int position) => _fishes.RemoveAt(position);
}
