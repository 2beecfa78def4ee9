using Quellor.Engine.Loop;
using Quellor.Engine.Window;
using Quellor.Gallery;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Start;

namespace Quellor.Benchmarks;

/// <summary>
/// The whole game as it is played, with status bar, deck and server: in a window where there is a display, else in main memory.
/// Once in its first sea, once in the one with most in its sky.
/// </summary>
static class FishingFrames
{
    const int Frames = 900;
    /// <summary>Until the ship has arrived and fishes.</summary>
    const double ArrivalSeconds = 8;

    static readonly (int Width, int Height)[] Sizes = [(Measure.Width, Measure.Height), (1920, 1080)];

    public static void Run()
    {
        Console.WriteLine($"fishing-drawn-by: {(HasDisplay ? "window" : "memory")}");
        foreach (var (width, height) in Sizes)
        {
            Time($"fishing-{height}", "Amber Shallows", width, height);
            Time($"fishing-{height}-northglow", "Northglow Fjord", width, height);
        }
    }

    static bool HasDisplay => !OperatingSystem.IsLinux() ||
        Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    static void Time(string name, string sea, int width, int height)
    {
        // Without a brake, so that only the work is counted.
        using var loop = new GameLoop { FrameRate = 10_000 };
        var times = HasDisplay ? InWindow(loop, sea, width, height) : InMemory(loop, sea, width, height);
        times.Tell(name);
    }

    static FrameLog InMemory(GameLoop loop, string sea, int width, int height)
    {
        using var surface = Measure.Canvas(width, height);
        loop.Screen.Resize(width, height);
        Visit(loop, sea);
        var log = new FrameLog();
        var begun = loop.Clock.Time;
        while (log.Count < Frames)
        {
            var took = Measure.Time(() =>
            {
                loop.Step(1 / 60.0);
                loop.Screen.Draw(surface.Canvas);
            });
            if (loop.Clock.Time > begun + ArrivalSeconds) log.Add(took);
        }
        return log;
    }

    static FrameLog InWindow(GameLoop loop, string sea, int width, int height)
    {
        using var window = new GameWindow(loop, "Quellor benchmark", width, height);
        Visit(loop, sea);
        var log = new FrameLog();
        var begun = loop.Clock.Time;
        window.FrameDone += seconds =>
        {
            if (loop.Clock.Time > begun + ArrivalSeconds) log.Add(seconds * 1000);
            if (log.Count >= Frames) window.Close();
        };
        window.Run();
        return log;
    }

    /// <summary>Sails to the sea; frames before the arrival there don't count.</summary>
    static void Visit(GameLoop loop, string sea)
    {
        SceneShelf.Open("App/Visit", loop);
        var environment = loop.Stage.Find<GameEnvironmentViewController>()!;
        if (environment.Sea?.Name == sea) return;
        loop.Run(3); // The lobby opens first.
        var map = Map.Manager.First(map => map.ResourcesIndex == sea).Index;
        GameSceneController.Instance.Container.Resolve<GameManager>().ForceMapChangeAsync(map, 1).Forget();
        // A worker paints it.
        for (var steps = 0; environment.Sea?.Name != sea && steps < 4000; steps++, Thread.Sleep(5)) loop.Step(0.02);
        if (environment.Sea?.Name != sea) throw new InvalidOperationException($"The ship didn't get to {sea}");
    }
}
