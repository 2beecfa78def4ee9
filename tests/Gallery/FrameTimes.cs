using System.Diagnostics;
using Quellor.Engine.Loop;
using Quellor.Engine.Window;

namespace Quellor.Gallery;

/// <summary>
/// How long the frames of a scene take in a window of 1280x720, and what they leave behind. Without a graphics card each noted picture
/// has a handle of 104 bytes: that makes 104 for an empty scene and 208 with a sea, whose ground is noted apart. What is more is ours.
/// </summary>
static class FrameTimes
{
    public static void Measure(string name, double seconds)
    {
        using var loop = new GameLoop();
        using var window = new GameWindow(loop, "Quellor gallery");
        SceneShelf.Open(name, loop);
        var frames = new List<(double Milliseconds, long Bytes)>(100_000);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        window.FrameDone += took =>
        {
            var now = GC.GetAllocatedBytesForCurrentThread();
            frames.Add((took * 1000, now - bytes));
            bytes = now;
            if (loop.Clock.Time >= seconds) window.Close();
        };
        window.Run();
        double[] times = [.. frames.Select(f => f.Milliseconds).Order()];
        long[] garbage = [.. frames.Select(f => f.Bytes).Order()];
        Console.WriteLine($"{name}: {times.Length} frames, median {times[times.Length / 2]:0.0} ms, 95% {times[times.Length * 95 / 100]:0.0} ms; "
            + $"bytes a frame: median {garbage[garbage.Length / 2]}, 95% {garbage[garbage.Length * 95 / 100]}");
        Console.WriteLine($"processor: {Process.GetCurrentProcess().TotalProcessorTime.TotalMilliseconds / times.Length:0.0} ms a frame on all threads, start included");
        Console.WriteLine("longest: " + string.Join(", ", frames.Index().OrderByDescending(f => f.Item.Milliseconds).Take(8).Select(f => $"#{f.Index} {f.Item.Milliseconds:0} ms")));
    }
}
