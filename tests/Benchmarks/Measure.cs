/*
 * Gives the benchmarks their shared surface, clock, allocation count, percentiles and output, one
 * "name: value" line per figure.
 */
using System.Diagnostics;
using System.Globalization;
using SkiaSharp;

namespace Quellor.Benchmarks;

static class Measure
{
    public const int Width = 1280, Height = 720;

    public static SKSurface Canvas(int width = Width, int height = Height) => SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));

    public static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Bytes a call leaves for the garbage collector, on average.</summary>
    public static double Garbage(int times, Action work)
    {
        // One call goes uncounted, so that what is allocated only the first time stays out of the
        // average. Only this thread's allocations are seen.
        work();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < times; i++) work();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)times;
    }

    /// <param name="part">0.5 for the median, 0.95 for what all but the slowest stay below.</param>
    public static double Percentile(List<double> times, double part)
    {
        // Sorts the caller's own list, so its order in time is lost. It needs at least one entry.
        times.Sort();
        // With 210 times, 0.95 gives 199.5, cut to index 199; the minimum keeps a part of 1 on the
        // last entry.
        return times[(int)Math.Min(times.Count - 1, times.Count * part)];
    }

    public static void Tell(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}: {value:0.###}"));
}
