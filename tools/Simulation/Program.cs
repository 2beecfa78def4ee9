using System.Diagnostics;
using System.Globalization;
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Simulation;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

// dotnet run --project tools/Simulation -c Release -- [days] [seed]                   all players, side by side
// dotnet run --project tools/Simulation -c Release -- diligent|casual|daily|clipless [days] [seed]
// dotnet run --project tools/Simulation -c Release -- soak [hours] [seed]
// dotnet run --project tools/Simulation -c Release -- monsters [trips to each] [seed]
// dotnet run --project tools/Simulation -c Release -- trips GoldenFishery [number] [seed]
// dotnet run --project tools/Simulation -c Release -- kills monster|tanks [kills]
if (args is [DarkVisit.Word, var place, var darkFolder, .. var rest])
{
    DarkVisit.Play(place, darkFolder, int.Parse(rest[0]), double.Parse(rest[1]));
    return 0;
}
if (args is ["kills", var where, .. var times]) return new PowerCuts(where, Console.Out).Run(times.Length > 0 ? int.Parse(times[0]) : 100) ? 0 : 1;
var word = args.FirstOrDefault(static arg => !char.IsDigit(arg[0]));
var numbers = args.Where(static arg => char.IsDigit(arg[0])).Select(int.Parse).ToArray();
var (length, seed) = (numbers.ElementAtOrDefault(0), numbers.Length > 1 ? numbers[1] : 1);
if (word is null) return await PlaySideBySideAsync();
if (Habit.All.Append(Habit.Clipless).FirstOrDefault(habit => habit.Name == word) is { } habit)
{
    var folder = DataFolder.Root = Directory.CreateTempSubdirectory("quellor-month").FullName;
    new Month(habit, seed, folder, Console.Out).Run(length > 0 ? length : 28);
    Directory.Delete(folder, recursive: true);
    return 0;
}

using var game = new SimulatedGame(seed);
return word switch
{
    "soak" => new Soak(game, Console.Out).Run(length > 0 ? length : 24),
    "monsters" => new MonsterTrips(game, Console.Out).Run(length > 0 ? length : 100),
    "trips" => new TripMarathon(game, Console.Out).Run(Enum.Parse<GameMode>(args[1]), length > 0 ? length : 1000),
    _ => throw new ArgumentException($"Nobody knows how to play \"{word}\"."),
} ? 0 : 1;

// The game's clock, tables and save are one for each process.
async Task<int> PlaySideBySideAsync()
{
    var players = Habit.All.Select(player =>
    {
        var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [player.Name, .. args]) { RedirectStandardOutput = true })!;
        return (process, Report: process.StandardOutput.ReadToEndAsync());
    }).ToArray();
    foreach (var (process, report) in players)
    {
        Console.Write(await report);
        await process.WaitForExitAsync();
    }
    return players.Max(player => player.process.ExitCode);
}
