using Quellor.Game.Fishing.Progress;
using Quellor.Simulation;

using var game = new SimulatedGame();
game.StartFishing();
var watch = System.Diagnostics.Stopwatch.StartNew();
for (var minute = 1; minute <= 10; minute++)
{
    game.Run(60);
    Console.WriteLine($"{minute} min: {game.Get<ProgressViewModel>().CurrentProgressData} {watch.ElapsedMilliseconds} ms");
}
