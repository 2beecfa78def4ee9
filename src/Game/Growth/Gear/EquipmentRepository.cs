/*
 * Reads and writes the saved state of equipment, keyed by the table index. Initialize must run
 * first, as every other member uses the bundle it loads. Reading joins a table row with its saved
 * set into a Dao; writing goes through Update, which Save calls with the values of a model.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Gear;

public sealed class EquipmentRepository : IRepository
{
    EquipmentBundle _equipment = null!;

    /// <summary>The names of the recommended types in order, and the grade recommended for each type.</summary>
    public (string Order, List<int> Grades) ReadRecommendEquipmentTypeOrder => _equipment.LoadRecommendedInfo;

    public void Initialize() => _equipment = Loaded.Bundle<EquipmentBundle>();

    /// <summary>
    /// Evaluated lazily: each row is read from the bundle when the result is enumerated, and again
    /// on a second pass.
    /// </summary>
    public IEnumerable<EquipmentDao> ReadAll() => Equipment.Manager.Select(Read);

    public EquipmentDao Read(Equipment row)
    {
        var set = _equipment.Load(row.Index);
        return new EquipmentDao(row, set.equipmentState, set.levelValue, set.transLevelValue, set.amountValue);
    }

    /// <summary>
    /// Loads the set first and overwrites its four values, then hands it back to the bundle.
    /// </summary>
    public void Update(EquipmentDto dto)
    {
        var set = _equipment.Load(dto.Index);
        (set.equipmentState, set.levelValue, set.transLevelValue, set.amountValue) = (dto.EquipmentState, dto.Level, dto.TransLevel, dto.Amount);
        _equipment.Save(set);
    }

    public void Save(EquipmentModel model) =>
        Update(new EquipmentDto(model.ItemIndex, model.EquipmentState, model.Level, model.TranscendenceLevel, model.Amount));

    public void UpdateRecommendedEquipment(string order, List<int> grades) => _equipment.SaveRecommendedInfo(order, grades);
}

public readonly record struct EquipmentDao(Equipment TableData, EquipmentState EquipmentState, int Level, int TransLevel, double Amount);

public readonly record struct EquipmentDto(int Index, EquipmentState EquipmentState, int Level, int TransLevel, double Amount);
