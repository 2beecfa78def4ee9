/*
 * Runs each change of a currency through three steps: the model, the save, then the tracking.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Player.Items;

/// <summary>Changes, saves and counts an amount of money.</summary>
public sealed class VariateCurrencyUseCase(CurrencyRepository repository, ITrackingManageable tracking) : IUseCase
{
    public void Execute(CurrencyModel currency, double amount)
    {
        currency.VariateItemAmount(amount);
        // Must follow the change, since it saves the total after clamping.
        repository.Update(new CurrencyDto(currency.CurrencyTableData.CurrencyType, currency.Amount));
        // Passes on the requested amount with its sign, not the clamped difference; 0 counts as an
        // increase.
        tracking.AddBehaviourValue(amount >= 0 ? TrackingType.IncreaseCurrency : TrackingType.DecreaseCurrency, currency, amount);
    }
}
