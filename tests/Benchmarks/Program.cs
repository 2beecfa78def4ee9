using Quellor.Benchmarks;
using Quellor.Engine;

// benchmarks [NAME…]  prints "name: value" lines, of all or of those named. Times are in milliseconds, best taken on a quiet machine with
//             dotnet run -c Release --project tests/Benchmarks
//             With a display, or a virtual one, the fishing is timed in a real window.

// What is played here must not reach the player's own game.
var folder = DataFolder.Root = Directory.CreateTempSubdirectory("quellor-bench-").FullName;
(string Name, Action Run)[] all =
[
    ("keeping", Keeping.Run),
    ("busy", BusyScreen.Run),
    ("list", LongList.Run),
    ("push", PagePush.Run),
    ("fishing", FishingFrames.Run),
];
foreach (var (name, run) in all)
    if (args.Length == 0 || args.Contains(name)) run();
Directory.Delete(folder, recursive: true);
