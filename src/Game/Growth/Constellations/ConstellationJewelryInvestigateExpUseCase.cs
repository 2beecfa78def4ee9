using Quellor.Game.App;
using Quellor.Game.Player.Items;

namespace Quellor.Game.Growth.Constellations;

/// <summary>Feeds currencies to a shining jewel.</summary>
public sealed class ConstellationJewelryInvestigateExpUseCase(ConstellationJewelryRepository repository, ICurrencyManageable purse) : IUseCase
{
    /// <returns>False, and nothing has changed, when the purse no longer holds all of it.</returns>
    public bool Execute(ConstellationJewelryUniqueModel jewelry, TemporaryInvestmentData investment)
    {
        foreach (var (currency, count) in investment.InvestedCurrencyCountDict)
            if (!purse.EnoughCurrency(currency, count)) return false;
        foreach (var (currency, count) in investment.InvestedCurrencyCountDict)
            if (count > 0) purse.VariateCurrency(currency, -count);
        jewelry.Exp += investment.InvestedExp;
        repository.Update(new ConstellationJewelryAddExpDto(jewelry.UniqueIndex, (int)jewelry.Exp));
        return true;
    }
}
