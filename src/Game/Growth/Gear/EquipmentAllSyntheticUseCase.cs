/*
 * Turns spare gear into the pieces named by its table rows, in one pass over the given pieces. For
 * each one it works out the number of fusions, takes the cost, adds the product, and saves and
 * logs both sides. Skill notices and the total are handled once after the loop, and the products
 * owned for the first time are returned.
 */
using Quellor.Game.App;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Growth.Gear;

/// <summary>Fuses whatever can be fused, from the lowest grade up: what one grade yields counts for the next.</summary>
public sealed class EquipmentAllSyntheticUseCase(
    EquipmentRepository repository, EquipmentViewModel equipments, CharacterSkillViewModel skills, ITrackingManageable tracking) : IUseCase
{
    /// <summary>The pieces that are the first of their kind.</summary>
    public List<EquipmentModel> Execute(IEnumerable<EquipmentModel> pieces, EquipmentType equipmentType)
    {
        var isNew = new List<EquipmentModel>();
        var total = 0;
        foreach (var piece in pieces.OrderBy(piece => piece.EquipmentTableData.ItemGrade))
        {
            if (equipments.CanSyntheticEquipment(piece) != EquipmentSystheticState.Avail) continue;
            // Pieces reserved for a skill are left out, and a reserve larger than the stock counts
            // as no spares instead of a negative number.
            var spare = Math.Max(piece.Amount - skills.GetAmountReservedForSkill(piece.GlobalIndex), 0);
            // Incomplete sets are dropped: with 10 spares and a price of 4, two fusions would use
            // 8. The cap keeps count times the price within an int.
            var count = (int)Math.Min(spare / ItemDefines.RequireAmountForEquipmentSynthetic, int.MaxValue / ItemDefines.RequireAmountForEquipmentSynthetic);
            if (count == 0) continue;

            var used = count * ItemDefines.RequireAmountForEquipmentSynthetic;
            piece.VariateItemAmount(-used);
            repository.Save(piece);
            equipments.TryToWriteEquipmentLog(piece, -used, EquipmentBehaviourType.ConsumeToSynthetic);
            total += count;

            var product = equipments.GetEquipmentModelByIndex(piece.EquipmentTableData.SyntheticEquipmentIndex);
            if (product.GetItem(count)) isNew.Add(product);
            repository.Save(product);
            tracking.AddBehaviourValue(TrackingType.GetEquipment, $"{product.EquipmentType}", count);
            equipments.TryToWriteEquipmentLog(product, count, EquipmentBehaviourType.ObtainFromSynthetic);
        }
        skills.CheckNoticeStateCharacterSkill();
        tracking.AddBehaviourValue(TrackingType.SyntheticEquipment, $"{equipmentType}", total);
        return isNew;
    }
}
