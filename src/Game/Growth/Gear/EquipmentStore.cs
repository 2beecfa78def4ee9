
/*
 * Writes a model's state, levels and amount through the repository's Update, keyed by index.
 */
namespace Quellor.Game.Growth.Gear;

static class EquipmentStore
{
    public static void Save(this EquipmentRepository repository, EquipmentModel model) => repository.Update(
        new EquipmentDto(model.ItemIndex, model.EquipmentState, model.Level, model.TranscendenceLevel, model.Amount));
}
