/*
 * Measures a long list while it scrolls over new rows, then back over rows already shown, and last
 * a reload. Each frame moves the list, steps the loop and draws. The parts build on each other:
 * the way back relies on the distance covered before it.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Gallery;

namespace Quellor.Benchmarks;

/// <summary>The gallery's list of 10,000 rows, scrolled by a row and a half each frame.</summary>
static class LongList
{
    const int Frames = 600;

    public static void Run()
    {
        using var surface = Measure.Canvas();
        using var loop = new GameLoop();
        loop.Screen.Resize(Measure.Width, Measure.Height);
        SceneShelf.Open("Ui/Lists", loop);
        loop.Run(0.2);
        var list = loop.Stage.Find<RecyclingList>()!;
        // Scroll reads this variable at each call, so changing its sign below turns the direction.
        var step = 150;
        void Scroll()
        {
            list.Stop(list.Position + step);
            loop.Step(1 / 60.0);
            loop.Screen.Draw(surface.Canvas);
        }
        // These frames are left out of the times, so the costs of starting up don't count.
        for (var i = 0; i < 60; i++) Scroll();
        var times = new List<double>();
        for (var i = 0; i < Frames; i++) times.Add(Measure.Time(Scroll));
        Measure.Tell("list-frame-ms", Measure.Percentile(times, 0.5));
        Measure.Tell("list-frame-95-ms", Measure.Percentile(times, 0.95));
        Measure.Tell("list-new-rows-garbage-bytes", Measure.Garbage(200, Scroll));
        // Back over a thousand rows that were seen before.
        step = -step;
        // Garbage makes one extra call, so 601 steps of 150 go back 90,150, within the 861 * 150 =
        // 129,150 covered on the way down.
        Measure.Tell("list-known-rows-garbage-bytes", Measure.Garbage(600, Scroll));
        Measure.Tell("list-reload-ms", Measure.Time(() => list.ReloadData(0.5f)));
        Measure.Tell("list-living-cells", list.VisibleCells.Count);
    }
}
