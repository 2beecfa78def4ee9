using Quellor.Benchmarks;

// benchmarks  prints "name: value" lines. Times are in milliseconds, best taken on a quiet machine with
//             dotnet run -c Release --project tests/Benchmarks
//             With a display, or a virtual one, the fishing is timed in a real window.
Keeping.Run();
BusyScreen.Run();
LongList.Run();
PagePush.Run();
FishingFrames.Run();
