namespace Quellor.Benchmarks;

/// <summary>What each frame took: by the clock, and of all processors together, which other programs disturb far less.</summary>
sealed class FrameLog
{
    readonly List<double> _wall = new(1000), _processor = new(1000);
    double _used = Used;

    public int Count => _wall.Count;

    static double Used => Environment.CpuUsage.TotalTime.TotalMilliseconds;

    public void Add(double milliseconds)
    {
        var used = Used;
        _wall.Add(milliseconds);
        // Before the first frame lies whatever led up to it.
        if (_wall.Count > 1) _processor.Add(used - _used);
        _used = used;
    }

    public void Tell(string name)
    {
        Measure.Tell(name + "-frame-ms", Measure.Percentile(_wall, 0.5));
        Measure.Tell(name + "-frame-95-ms", Measure.Percentile(_wall, 0.95));
        Measure.Tell(name + "-frame-processor-ms", Measure.Percentile(_processor, 0.5));
        Measure.Tell(name + "-frame-processor-95-ms", Measure.Percentile(_processor, 0.95));
    }
}
