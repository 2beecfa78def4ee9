using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Player.Items;

/// <summary>The player's purse.</summary>
public interface ICurrencyManageable
{
    bool EnoughCurrency(CurrencyType currencyType, double requireAmount);

    double GetCurrencyAmount(CurrencyType currencyType);

    /// <summary>Adds, or takes away when negative; the purse never goes below 0. Returns what is held now.</summary>
    double VariateCurrency(CurrencyType currencyType, double amount);

    /// <summary>Tells every write, also one that changes nothing.</summary>
    ReadOnlyReactiveProperty<double> GetReactiveCurrencyAmount(CurrencyType currencyType);
}
