/*
 * Reads and writes the saved star jewels, which come in two forms: kinds with a count, and single
 * jewels of the top grade with a number, level and experience of their own. Initialize must run
 * first, as it loads the bundle that the other members use and turns older saves into this form.
 * Reads pair each saved record with its table row; writes come in as small records, one type for
 * each sort of change, which pick the Update overload.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Constellations;

public sealed class ConstellationJewelryRepository : IRepository
{
    ConstellationJewelryBundle _jewels = null!;

    /// <summary>Hands out another number at each call.</summary>
    public int GetNewUniqueIndex => ++_jewels.jewelryUniqueIndex;

    public void Initialize()
    {
        // Loaded before the stars are looked at, because TakeOutOfCounts adds single jewels to
        // this bundle.
        _jewels = Loaded.Bundle<ConstellationJewelryBundle>();
        var sky = Loaded.Bundle<ConstellationBundle>();
        // Jewels lying in stars and jewels held loose have separate flags, so each part is
        // converted by itself even if the other is already done.
        if (sky.NeedToMigrationV12) foreach (var set in sky.bundleSet) TakeOutOfCounts(set.inSlotJewelryIndexes);
        sky.NeedToMigrationV12 = false;
        if (!_jewels.NeedToMigrationV12) return;
        // Each counted piece becomes a jewel with its own number: an amount of 3 gives three. The
        // old amount stays in the save, so the flag cleared below is what keeps the next load from
        // handing them out again.
        foreach (var set in _jewels.bundleSet.Where(set => IsTopMost(set.index)))
            for (var left = set.amount; left > 0; left--) Update(new ConstellationJewelryObtainDto(set.index));
        _jewels.NeedToMigrationV12 = false;
    }

    /// <summary>
    /// Leaves the top grade out, since those jewels are read one by one through
    /// ReadAllTopMostGrade.
    /// </summary>
    public IEnumerable<ConstellationJewelryDao> ReadAll() =>
        _jewels.bundleSet.Select(Read).Where(jewel => jewel.ConstellationJewelry.Grade != ConstellationHelper.TopMostGrade);

    public ConstellationJewelryDao Read(ConstellationjewelryBundleSet set) =>
        new(ConstellationJewelry.Manager.GetItemByIndex(set.index), set);

    public IEnumerable<ConstellationJewelryUniqueDao> ReadAllTopMostGrade() => _jewels.uniqueBundleSet.Select(ReadTopMostGrade);

    public ConstellationJewelryUniqueDao ReadTopMostGrade(UniqueConstellationJewelryBundleSet set) =>
        new(ConstellationJewelry.Manager.GetItemByIndex(set.jewelryIndex), set);

    public void Update(ConstellationJewelryDto dto)
    {
        var set = _jewels.Load(dto.Index);
        // The amount is the new total, not a difference.
        set.amount = dto.Amount;
        _jewels.Save(set);
    }

    public void Update(ConstellationUniqueJewelryDeleteDto dto) => _jewels.Delete(dto.UniqueIndex);

    /// <summary>One more single jewel; the result is its number.</summary>
    public int Update(ConstellationJewelryObtainDto dto)
    {
        // Taken once and kept, because reading the property again would use up another number.
        var uniqueIndex = GetNewUniqueIndex;
        _jewels.Save(ConstellationJewelryBundle.New(dto.JewelryIndex, uniqueIndex));
        return uniqueIndex;
    }

    public void Update(ConstellationJewelryAddExpDto dto)
    {
        // A number that isn't in the save is passed over silently.
        if (_jewels.LoadUnique(dto.JewelryUniqueIndex) is { } jewel) jewel.exp = dto.Exp;
    }

    public void Update(ConstellationJewelryEnhanceDto dto)
    {
        if (_jewels.LoadUnique(dto.JewelryUniqueIndex) is { } jewel)
            (jewel.level, jewel.exp, jewel.desirePoint) = (dto.Level, dto.Exp, dto.DesirePoint);
    }

    /// <summary>A slot that names the row of a jewel of the top grade gets one of its own.</summary>
    void TakeOutOfCounts(int[] slots)
    {
        // Works on the saved array itself, replacing the row index in the slot with the new
        // jewel's number.
        for (var i = 0; i < slots.Length; i++)
            if (IsTopMost(slots[i])) slots[i] = Update(new ConstellationJewelryObtainDto(slots[i]));
    }

    /// <summary>
    /// A number without a row in the table isn't top grade, so such a slot is left as it is.
    /// </summary>
    static bool IsTopMost(int row) => ConstellationJewelry.Manager.TryGetItemByIndex(row, out var jewel) && jewel.Grade == ConstellationHelper.TopMostGrade;
}

public readonly record struct ConstellationJewelryDao(ConstellationJewelry ConstellationJewelry, ConstellationjewelryBundleSet ConstellationJewelryBundleSet);

public readonly record struct ConstellationJewelryUniqueDao(
    ConstellationJewelry ConstellationJewelry, UniqueConstellationJewelryBundleSet ConstellationJewelryBundleSet);

public readonly record struct ConstellationJewelryDto(int Index, double Amount);

public readonly record struct ConstellationJewelryObtainDto(int JewelryIndex);

public readonly record struct ConstellationUniqueJewelryDeleteDto(int UniqueIndex);

/// <summary>Exp is the new total.</summary>
public readonly record struct ConstellationJewelryAddExpDto(int JewelryUniqueIndex, int Exp);

public readonly record struct ConstellationJewelryEnhanceDto(int JewelryUniqueIndex, int Level, int Exp, int DesirePoint);
