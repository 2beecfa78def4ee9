using Quellor.Game.App;

namespace Quellor.Game.Growth.Constellations;

/// <summary>Sets a jewel into an open star. What lay there is lost.</summary>
public sealed class ConstellationEquipUseCase(
    ConstellationRepository constellations, ConstellationJewelryRepository jewels, ConstellationAbilities abilities) : IUseCase
{
    /// <returns>False, and nothing has changed, when the star is closed or the jewel isn't free.</returns>
    public bool Execute(ConstellationSlotModel slot, ConstellationModel board, ConstellationJewelryModelBase jewelry)
    {
        if (!board.Unlocked || !slot.UnlockState || !jewelry.Replacable) return false;
        var wasComplete = board.Complete;
        if (slot.JewelryModelBase is { } old)
        {
            abilities.Remove(old);
            if (old is ConstellationJewelryUniqueModel gone) jewels.Update(new ConstellationUniqueJewelryDeleteDto(gone.UniqueIndex));
        }

        slot.JewelryModelBase = jewelry;
        constellations.Update(new ConstellationDto(board.TableData.SlotGroup, slot.ArrayIndex, true, jewelry.BundleIndex));
        abilities.Add(jewelry);
        if (jewelry is ConstellationJewelryUniqueModel unique) unique.InSlot = true;
        else
        {
            jewelry.VariateItemAmount(-1);
            jewels.Update(new ConstellationJewelryDto(jewelry.BundleIndex, jewelry.Amount));
        }
        // A full figure stays full: a jewel can only give way to another one.
        if (!wasComplete && board.Complete) abilities.AddCompletion(board);
        return true;
    }
}
