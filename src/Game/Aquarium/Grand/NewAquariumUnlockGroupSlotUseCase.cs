/*
 * Sells the next group of places in an open tank: checks, takes the price, raises the number of
 * groups and saves at the end, so that payment and places are stored together.
 */
using Quellor.Game.App;
using Quellor.Game.Player.Items;
using Quellor.Game.Save;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>Buys the next six places in a tank.</summary>
public sealed class NewAquariumUnlockGroupSlotUseCase(ICurrencyManageable purse, NewAquariumRepository repository, NewAquariumViewModel aquariums, NewAquariumSetting setting) : IUseCase
{
    public bool Execute(NewAquariumModel tank)
    {
        // Also keeps the index below within the four groups. With one group open, the price at
        // index 1 is due.
        if (!tank.IsOpen || tank.OpenGroups >= NewAquariumModel.Groups) return false;
        var (currency, price) = (setting.CurrencyTypeForUnlockSlotGroup, setting.CurrencyAmountForUnlockSlotGroup[tank.OpenGroups]);
        if (!purse.EnoughCurrency(currency, price)) return false;
        purse.VariateCurrency(currency, -price);
        aquariums.Change(tank, () => repository.Update(new NewAquariumUnlockSlotGroupDto(tank.Index)));
        BundleHelper.SaveToLocal(true);
        return true;
    }
}
