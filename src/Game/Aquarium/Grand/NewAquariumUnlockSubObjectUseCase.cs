/*
 * Sells one ornament of an open tank, once only; a refusal returns false and changes nothing. The
 * save comes last, so that it holds both the payment and the ornament.
 */
using Quellor.Game.App;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Buys an ornament.</summary>
public sealed class NewAquariumUnlockSubObjectUseCase(ICurrencyManageable purse, NewAquariumRepository repository, NewAquariumViewModel aquariums) : IUseCase
{
    public bool Execute(NewAquariumModel tank, int place)
    {
        // Read before any check, so place must be a valid index into SubObjects.
        var (currency, price) = (tank.SubObjects[place].CurrencyTypeForUnlock, tank.SubObjects[place].CurrencyAmountForUnlock);
        if (!tank.IsOpen || tank.HasSubObject(place) || !purse.EnoughCurrency(currency, price)) return false;
        purse.VariateCurrency(currency, -price);
        aquariums.Change(tank, () => repository.Update(new NewAquariumUnlockSubObjectDto(tank.Index, place)));
        BundleHelper.SaveToLocal(true);
        return true;
    }
}
