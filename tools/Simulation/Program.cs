using System.Globalization;
using Quellor.Game.MasterData;
using Quellor.Simulation;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

// dotnet run --project tools/Simulation -c Release -- [soak] [hours] [seed]
// dotnet run --project tools/Simulation -c Release -- monsters [trips to each] [seed]
// dotnet run --project tools/Simulation -c Release -- trips GoldenFishery [number] [seed]
if (args is ["trips", var mode, .. var rest])
{
    using var trips = new SimulatedGame(rest.Length > 1 ? int.Parse(rest[1]) : 1);
    return new TripMarathon(trips, Console.Out).Run(Enum.Parse<GameMode>(mode), rest.Length > 0 ? int.Parse(rest[0]) : 1000) ? 0 : 1;
}

var isSoak = args is ["soak", ..];
var isMonsters = args is ["monsters", ..];
var numbers = args.Skip(isSoak || isMonsters ? 1 : 0).Select(double.Parse).ToArray();
var hours = numbers.ElementAtOrDefault(0) is > 0 and var asked ? asked : isSoak ? 24 : 1;
using var game = new SimulatedGame((int)numbers.ElementAtOrDefault(1));
if (isMonsters) return new MonsterTrips(game, Console.Out).Run((int)hours) ? 0 : 1;
if (isSoak) return new Soak(game, Console.Out).Run(hours) ? 0 : 1;

new BalanceReport(game, Console.Out).Run(hours);
return 0;
