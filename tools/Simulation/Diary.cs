using System.Globalization;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;

namespace Quellor.Simulation;

/// <summary>What somebody has earned, spent and done, over all their visits to the game.</summary>
public sealed class Diary
{
    const string AtSea = "sea";

    readonly Dictionary<CurrencyType, double> _held = [];
    string _doing = AtSea;

    /// <summary>What came in and went out, by what it came from and went for.</summary>
    public Dictionary<CurrencyType, Flow> Flows { get; } = Enum.GetValues<CurrencyType>().Distinct().ToDictionary(type => type, _ => new Flow());

    /// <summary>What was bought, and how often, since somebody last asked.</summary>
    public SortedDictionary<string, int> Bought { get; } = [];

    /// <summary>Purchases of all times that make the angler stronger.</summary>
    public int Growths { get; private set; }

    /// <summary>Goals of the main quest and lasting achievements that were claimed.</summary>
    public int Goals { get; set; }

    /// <summary>Fish lost since the last look.</summary>
    public int Losses { get; set; }

    /// <summary>Coins put aside for something larger than bottles.</summary>
    public double Savings { get; set; }

    /// <summary>Earned until the last look at the savings.</summary>
    public double CoinsSeen { get; set; }

    /// <summary>The angler's strength on the last trip to each place.</summary>
    public Dictionary<string, double> LastTrips { get; } = [];

    /// <summary>Follows the purse of a visit. What has changed since the last one came with the time between.</summary>
    public void Open(SimulatedGame game)
    {
        foreach (var (type, currency) in game.Get<ItemViewModel>().Currencies)
            if (currency.Amount != _held.GetValueOrDefault(type)) Flows[type].Add("time", currency.Amount - _held.GetValueOrDefault(type));
        game.Get<BehaviourTrackingManager>().OnBehaviourValueAdded += counted =>
        {
            if (counted.TrackingType is TrackingType.IncreaseCurrency or TrackingType.DecreaseCurrency && int.TryParse(counted.CustomIdentifierType, CultureInfo.InvariantCulture, out var item))
                Flows[(CurrencyType)item].Add(_doing, counted.Value);
        };
    }

    public void Close(SimulatedGame game)
    {
        foreach (var (type, currency) in game.Get<ItemViewModel>().Currencies) _held[type] = currency.Amount;
    }

    /// <summary>Whatever the purse gains or loses meanwhile is written down under this name.</summary>
    public void Do(string what, Action action)
    {
        var before = _doing;
        _doing = what;
        action();
        _doing = before;
    }

    public void Note(string what, bool grows = true)
    {
        Bought[what] = Bought.GetValueOrDefault(what) + 1;
        if (grows) Growths++;
    }

    public sealed class Flow
    {
        public double In { get; private set; }
        public double Out { get; private set; }
        public Dictionary<string, double> Sources { get; } = [];
        public Dictionary<string, double> Uses { get; } = [];

        public void Add(string what, double amount)
        {
            var (side, size) = (amount >= 0 ? Sources : Uses, Math.Abs(amount));
            side[what] = side.GetValueOrDefault(what) + size;
            if (amount >= 0) In += size;
            else Out += size;
        }
    }
}
