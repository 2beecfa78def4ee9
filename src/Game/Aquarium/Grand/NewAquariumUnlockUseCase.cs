/*
 * Sells a tank that isn't open yet: takes the price, creates the entry with its first group, opens
 * the model and saves.
 */
using Quellor.Game.App;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Buys a tank. Its first places come with it.</summary>
public sealed class NewAquariumUnlockUseCase(ICurrencyManageable purse, NewAquariumRepository repository, NewAquariumViewModel aquariums) : IUseCase
{
    public bool Execute(NewAquariumModel tank)
    {
        var (currency, price) = (tank.TableData.CurrencyTypeForUnlock, tank.TableData.CurrencyAmountForUnlock);
        if (tank.IsOpen || !purse.EnoughCurrency(currency, price)) return false;
        purse.VariateCurrency(currency, -price);
        repository.Update(new NewAquariumUnlockDto(tank.Index));
        repository.Update(new NewAquariumUnlockSlotGroupDto(tank.Index));
        // Only after both updates: the model counts its places from the stored number of groups.
        aquariums.Open(tank);
        BundleHelper.SaveToLocal(true);
        return true;
    }
}
