using Quellor.Game.App;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Constellations;

/// <summary>Pays for a star and opens it.</summary>
public sealed class ConstellationUnlockSlotUseCase(ConstellationRepository repository, ICurrencyManageable purse) : IUseCase
{
    /// <returns>False, and nothing has changed, when it is open already or can't be paid.</returns>
    public bool Execute(ConstellationSlotModel slot, ConstellationModel board)
    {
        var (currency, price) = (slot.TableData.OpenCurrencyType, slot.TableData.OpenCurrencyAmount);
        if (!board.Unlocked || slot.UnlockState || !purse.EnoughCurrency(currency, price)) return false;
        purse.VariateCurrency(currency, -price);
        slot.UnlockState = true;
        repository.Update(new ConstellationDto(board.TableData.SlotGroup, slot.ArrayIndex, true, ConstellationHelper.NoJewelry));
        return true;
    }
}
