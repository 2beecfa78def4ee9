/*
 * Joins the table rows of the figures with their saved state and writes changes back to the
 * bundle. A saved set is found by the row's SlotGroup, not by its Index. Initialize must run
 * before any read or update, as it fetches the bundle.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Constellations;

public sealed class ConstellationRepository : IRepository
{
    ConstellationBundle _constellations = null!;

    public void Initialize() => _constellations = Loaded.Bundle<ConstellationBundle>();

    public IEnumerable<ConstellationDao> ReadAll() => Constellation.Manager.Select(Read);

    public ConstellationDao Read(Constellation row)
    {
        var set = _constellations.Load(row.SlotGroup);
        // The position in this array is also the index into both saved lists, so the order of the
        // table rows decides which star a saved entry belongs to.
        var slots = ConstellationSlot.Manager.Where(slot => slot.ConstellationGroupIndex == row.SlotGroup).ToArray();
        return new ConstellationDao(row, set.unlocked, slots, set.slotStates, set.inSlotJewelryIndexes);
    }

    public void Update(ConstellationDto dto)
    {
        var set = _constellations.Load(dto.GroupIndex);
        set.slotStates[dto.SlotArrayIndex] = dto.SlotUnlockState;
        set.inSlotJewelryIndexes[dto.SlotArrayIndex] = dto.JewelryIndex;
        _constellations.Save(set);
    }

    public void Update(ConstellationUnlockDto dto)
    {
        var set = _constellations.Load(dto.GroupIndex);
        set.unlocked = dto.Unlock;
        _constellations.Save(set);
    }
}

/// <summary>The two sequences are the saved ones and follow later changes.</summary>
public readonly record struct ConstellationDao(
    Constellation Constellation,
    bool Unlocked,
    ConstellationSlot[] ConstellationSlots,
    IReadOnlyList<bool> SlotStates,
    IReadOnlyList<int> InSlotJewelryIndexes);

/// <summary>
/// Both star values are written together, so a caller that changes just one must pass the current
/// value of the other.
/// </summary>
public readonly record struct ConstellationDto(int GroupIndex, int SlotArrayIndex, bool SlotUnlockState, int JewelryIndex);

public readonly record struct ConstellationUnlockDto(int GroupIndex, bool Unlock);
