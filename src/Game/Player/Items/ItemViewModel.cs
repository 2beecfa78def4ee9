/*
 * Keeps one CurrencyModel per currency in memory and is the way to read, spend and watch them.
 * Initialize must run first: it fills the dictionary from the repository, and until then every
 * lookup by type throws. Ordinary changes go through VariateCurrency, whose use case alters the
 * model, saves it and tells the tracking. Items handed over as rewards and the daily tickets take
 * that same path, while the tickets of a first run go around the tracking.
 */
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Player.Items;

/// <summary>The purse.</summary>
public sealed class ItemViewModel : ViewModelBase, ICurrencyManageable, IItemManageable, IRefreshable
{
    static readonly CurrencyType[] WelcomeTickets =
        [CurrencyType.GoldenSeaAreaTicket, CurrencyType.ConquerorOfSeaTicket, CurrencyType.WorldFishingContestTicket];

    static readonly CurrencyType[] DailyTickets = [CurrencyType.KrakoonTicket, CurrencyType.LeviakhanTicket];

    [Inject] readonly CurrencyRepository _currencyRepository = null!;
    [Inject] readonly VariateCurrencyUseCase _variateCurrencyUseCase = null!;

    public Dictionary<CurrencyType, CurrencyModel> Currencies { get; private set; } = [];

    public override void Initialize()
    {
        // One model for each row of the currency table, also for those that read as 0, so a lookup
        // by a listed type finds its entry.
        Currencies = _currencyRepository.ReadAll().ToDictionary(
            currency => currency.TableData.CurrencyType, currency => new CurrencyModel(currency.TableData, currency.Amount));
        if (!ConfigHelper.AccountFirstRun) return;

        // A present isn't an income: it is saved, but no goal counts it.
        foreach (var ticket in WelcomeTickets)
        {
            Currencies[ticket].VariateItemAmount(1);
            // Saved by hand, because changing the model alone writes nothing to the repository.
            _currencyRepository.Update(new CurrencyDto(ticket, Currencies[ticket].Amount));
        }
    }

    public override void Dispose()
    {
        foreach (var currency in Currencies.Values) currency.Dispose();
    }

    public bool EnoughCurrency(CurrencyType currencyType, double requireAmount) => GetCurrencyAmount(currencyType) >= requireAmount;

    public double GetCurrencyAmount(CurrencyType currencyType) => Currencies[currencyType].Amount;

    public double VariateCurrency(CurrencyType currencyType, double amount)
    {
        var currency = Currencies[currencyType];
        // The model may clamp the result, so the amount to return is read from it afterwards:
        // holding 3 and asking for -5 returns 0.
        _variateCurrencyUseCase.Execute(currency, amount);
        if (Log.Level <= LogLevel.Verbose)
            Log.Verbose("VariateCurrency", $"扣除货币. CurrencyType: {currencyType}, 变更数量: {amount}, 变更后数量: {currency.Amount}");
        return currency.Amount;
    }

    /// <summary>
    /// Repeated calls give the same property, which lives until Dispose.
    /// </summary>
    public ReadOnlyReactiveProperty<double> GetReactiveCurrencyAmount(CurrencyType currencyType) =>
        Currencies[currencyType].AmountChangedAsObservable();

    public TableName GetTableName() => TableName.Currency;

    /// <summary>
    /// The cast relies on a currency's global index being the number of its CurrencyType.
    /// </summary>
    public void VariateItem(ItemBase item) => VariateCurrency((CurrencyType)item.ItemGlobalIndex, item.ItemAmount);

    public void Refresh(RefreshDurationType durationType)
    {
        // Tops up only what is used up: 0 becomes 1, while 1 or 2 stay as they are, so unused
        // tickets don't pile up day by day.
        if (durationType != RefreshDurationType.Daily) return;
        foreach (var ticket in DailyTickets)
            if (GetCurrencyAmount(ticket) == 0) VariateCurrency(ticket, 1);
    }
}
