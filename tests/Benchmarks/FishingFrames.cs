using System.Diagnostics;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Engine.Window;
using Quellor.Gallery;

namespace Quellor.Benchmarks;

/// <summary>The fishing as it is played, in a window where there is a display, else in main memory.</summary>
static class FishingFrames
{
    const int Frames = 600, Warm = 60;

    public static void Run()
    {
        var name = SceneShelf.Named("Fishing/").First();
        var times = HasDisplay() ? InWindow(name) : InMemory(name);
        Console.WriteLine($"fishing-drawn-by: {(HasDisplay() ? "window" : "memory")}");
        Measure.Tell("fishing-frame-ms", Measure.Percentile(times, 0.5));
        Measure.Tell("fishing-frame-95-ms", Measure.Percentile(times, 0.95));
    }

    static bool HasDisplay() => !OperatingSystem.IsLinux() ||
        Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    static List<double> InMemory(string name)
    {
        using var surface = Measure.Canvas();
        using var loop = new GameLoop();
        loop.Screen.Resize(Measure.Width, Measure.Height);
        SceneShelf.Open(name, loop);
        var times = new List<double>();
        for (var i = 0; i < Frames + Warm; i++)
        {
            var time = Measure.Time(() =>
            {
                loop.Step(1 / 60.0);
                loop.Screen.Draw(surface.Canvas);
            });
            if (i >= Warm) times.Add(time);
        }
        return times;
    }

    static List<double> InWindow(string name)
    {
        // Without a brake, so that only the work is counted.
        using var loop = new GameLoop { FrameRate = 10_000 };
        using var window = new GameWindow(loop, "Quellor benchmark", Measure.Width, Measure.Height);
        SceneShelf.Open(name, loop);
        var watch = new Watch(window);
        loop.Stage.Add(new SceneObject { Components = [watch] });
        window.Run();
        return watch.Times;
    }

    /// <summary>Notes how long each frame took, until there are enough.</summary>
    sealed class Watch(GameWindow window) : Component
    {
        long _last;
        int _frames;

        public List<double> Times { get; } = [];

        protected override void OnUpdate()
        {
            if (++_frames > Warm) Times.Add(Stopwatch.GetElapsedTime(_last).TotalMilliseconds);
            _last = Stopwatch.GetTimestamp();
            if (Times.Count >= Frames) window.Close();
        }
    }
}
