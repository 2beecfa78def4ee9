/*
 * Holds the amounts of the currencies, found by type. Initialize binds the lookup and adds the
 * types an older save lacks, with the first amount from GetInitializedAmount: a save without
 * KrakenTicket, say, gets 3.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class CurrencyBundle : VersionedBundle
{
    public List<CurrencyBundleSet> currencyData = [];

    readonly KeyedList<CurrencyType, CurrencyBundleSet> _byType = new(
        set => set.currencyType,
        type => new CurrencyBundleSet { currencyType = type, amountValue = GetInitializedAmount(type) });

    /// <summary>Every currency has an entry; one that is new to the game starts with its first amount.</summary>
    public override void Initialize()
    {
        _byType.Bind(currencyData);
        _byType.AddMissing(Enum.GetValues<CurrencyType>());
    }

    /// <summary>
    /// Null when the type has no entry, which Initialize prevents for the types in the enum.
    /// </summary>
    public CurrencyBundleSet? Load(CurrencyType type) => _byType.Find(type);

    public void Save(CurrencyBundleSet set) => _byType.Save(set);

    /// <summary>
    /// A type not named here begins at 0, so a new currency needs an arm only if the player is to
    /// start with some.
    /// </summary>
    public static double GetInitializedAmount(CurrencyType type) => type switch
    {
        CurrencyType.EnergyOfSea => 300,
        CurrencyType.KrakenTicket or CurrencyType.LeviathanTicket or CurrencyType.HydraTicket => 3,
        CurrencyType.KrakoonTicket or CurrencyType.LeviakhanTicket or CurrencyType.HydraArcReactorTicket => 1,
        _ => 0,
    };
}

public sealed class CurrencyBundleSet
{
    public CurrencyType currencyType;
    public double amountValue;
}
