/*
 * Reads and writes the saved entries of the great tanks. Initialize has to run first, as
 * everything else works on the bundle it fetches. Each Update gets its entry through Stored and
 * changes that object in place, so a model holding the same entry sees the change without reading
 * again. Prices, limits and ownership aren't checked here; that is up to the callers.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Any change of an aquarium that has no entry yet opens it.</summary>
public sealed class NewAquariumRepository : IRepository
{
    NewAquariumBundle _aquariums = null!;

    public void Initialize() => _aquariums = Loaded.Bundle<NewAquariumBundle>();

    /// <summary>
    /// Lazy: the entries are read from the live list while the caller goes through them.
    /// </summary>
    public IEnumerable<NewAquariumDao> ReadAll() => _aquariums.bundleSet.Select(Read);

    /// <summary>None for a tank that isn't open.</summary>
    public NewAquariumBundleSet? Find(int aquariumIndex) => _aquariums.HasData(aquariumIndex) ? _aquariums.Load(aquariumIndex) : null;

    /// <summary>
    /// The set goes along uncopied, so whoever gets the record writes into the save itself.
    /// </summary>
    public NewAquariumDao Read(NewAquariumBundleSet set) => new(
        NewAquarium.Manager.GetItemByIndex(set.index),
        NewAquariumMainObject.Manager.GetItemByIndex(set.index),
        [.. NewAquariumSubObject.Manager.Where(row => row.AquariumIndex == set.index)],
        set);

    /// <summary>
    /// Fetching the entry is all it takes to create it. Its first group of places needs a request
    /// of its own.
    /// </summary>
    public void Update(NewAquariumUnlockDto dto) => Stored(dto.AquariumIndex);

    /// <summary>
    /// Has no upper bound; the model caps the number at its four groups when reading.
    /// </summary>
    public void Update(NewAquariumUnlockSlotGroupDto dto) => Stored(dto.AquariumIndex).unlockSlotGroupAmount++;

    public void Update(NewAquariumUnlockFishSlotDto dto) => Stored(dto.AquariumIndex).fishRewards.Add(new NewAquariumFishRewardBundleSet());

    public void Update(NewAquariumAssignFishDto dto) =>
        Stored(dto.AquariumIndex).fishRewards.Add(new NewAquariumFishRewardBundleSet { fishIndex = dto.FishIndex });

    /// <summary>
    /// The gift lies in the same row as the fish and goes with it.
    /// </summary>
    public void Update(NewAquariumWithdrawDto dto) => Stored(dto.AquariumIndex).fishRewards.RemoveAt(dto.ArrayIndex);

    public void Update(NewAquariumProduceFishRewardDto dto)
    {
        var fish = Stored(dto.AquariumIndex).fishRewards[dto.ArrayIndex];
        (fish.itemGlobalIndex, fish.itemAmount) = (dto.ItemGlobalIndex, dto.ItemAmount);
    }

    public void Update(NewAquariumObtainFishRewardDto dto)
    {
        // The fish stays. An amount of 0 is what marks it as free for the next gift.
        var fish = Stored(dto.AquariumIndex).fishRewards[dto.ArrayIndex];
        (fish.itemGlobalIndex, fish.itemAmount) = (-1, 0);
    }

    public void Update(NewAquariumProduceObjectRewardDto dto) =>
        Stored(dto.AquariumIndex).objectRewards.Add(new NewAquariumProductBundleSet { globalIndex = dto.ItemGlobalIndex, itemAmount = dto.ItemAmount });

    /// <summary>
    /// Drops the pile, so its content must be read before.
    /// </summary>
    public void Update(NewAquariumObtainObjectRewardDto dto) => Stored(dto.AquariumIndex).objectRewards.Clear();

    public void Update(NewAquariumObjectRewardDateTimeChangeDto dto) =>
        Stored(dto.AquariumIndex).nextDateForMakeObjectRewardString = SaveText.OfDate(dto.NextDateTime);

    public void Update(NewAquariumMainObjectLevelDto dto)
    {
        var set = Stored(dto.AquariumIndex);
        (set.mainObjectLevel, set.mainObjectStackedExp) = (dto.Level, dto.Exp);
    }

    public void Update(NewAquariumUnlockSubObjectDto dto) => Stored(dto.AquariumIndex).subObjectUnlocked[dto.ArrayIndex] = true;

    public void Update(NewAquariumSubObjectLevelDto dto)
    {
        // Fetched once for both arrays, as each call of Stored also saves the entry.
        var set = Stored(dto.AquariumIndex);
        set.subObjectLevels[dto.ArrayIndex] = dto.SubObjectLevel;
        set.subObjectStackedExps[dto.ArrayIndex] = dto.SubObjectStackedExp;
    }

    /// <summary>
    /// The way of every Update to its entry, which is created here if the tank has none. For merely
    /// looking there is Find, which asks HasData first.
    /// </summary>
    NewAquariumBundleSet Stored(int aquariumIndex)
    {
        var set = _aquariums.Load(aquariumIndex);
        // The callers change the set only after this, which relies on the bundle keeping this very
        // object and not a copy.
        _aquariums.Save(set);
        return set;
    }
}
