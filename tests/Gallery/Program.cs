using System.Globalization;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Gallery;
using SkiaSharp;

// gallery [NAME]               opens a window on a scene
// gallery --shoot DIR [NAME…]  writes scenes as pictures, 1920x1080 or SHOOT_SIZE=1280x720; no display needed
// gallery --strip FILE NAME [FROM [STEP]]  twelve frames of one scene side by side, to judge movement
// gallery --time NAME [SECONDS]            how long its frames take in a window of 1280x720, and what they leave behind
var scenes = typeof(GalleryScene).Assembly.GetTypes()
    .Where(t => t.IsSubclassOf(typeof(GalleryScene)) && !t.IsAbstract)
    .Select(t => (GalleryScene)Activator.CreateInstance(t)!)
    .OrderBy(s => s.Name, StringComparer.Ordinal).ToList();

if (args is ["--list"])
{
    foreach (var scene in scenes) Console.WriteLine(scene.Name);
    return;
}
if (args is ["--shoot", var folder, .. var names])
{
    var size = (Environment.GetEnvironmentVariable("SHOOT_SIZE") ?? "1920x1080").Split('x').Select(int.Parse).ToArray();
    foreach (var scene in scenes.Where(s => names.Length == 0 || names.Any(n => s.Name.Contains(n, StringComparison.OrdinalIgnoreCase))))
        Shoot(scene, folder, size[0], size[1]);
    return;
}

if (args is ["--strip", var strip, var moving, .. var times])
{
    var seconds = times.Select(t => double.Parse(t, CultureInfo.InvariantCulture)).ToArray();
    Strip(scenes.First(s => s.Name.Contains(moving, StringComparison.OrdinalIgnoreCase)), strip, seconds.ElementAtOrDefault(0), seconds.Length > 1 ? seconds[1] : 0.1);
    return;
}

if (args is ["--time", var timed, .. var length])
{
    Time(scenes.First(s => s.Name.Contains(timed, StringComparison.OrdinalIgnoreCase)), length.Length > 0 ? double.Parse(length[0], CultureInfo.InvariantCulture) : 15);
    return;
}

using var loop = new GameLoop();
using var window = new GameWindow(loop, "Quellor gallery");
Open(scenes.Find(s => args.Length > 0 && s.Name.Contains(args[0], StringComparison.OrdinalIgnoreCase)) ?? scenes[0], loop);
window.Run();

static void Open(GalleryScene scene, GameLoop loop)
{
    var root = loop.Stage.Add(new UiObject("Gallery") { Anchor = Anchor.Fill });
    scene.Build(root, loop);
}

static void Shoot(GalleryScene scene, string folder, int width, int height)
{
    using var loop = new GameLoop();
    loop.Screen.Resize(width, height);
    Open(scene, loop);
    loop.Run(scene.ShootAt);
    using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
    loop.Screen.Draw(surface.Canvas);
    Save(surface, Path.Combine(folder, scene.Name.Replace('/', '-') + ".png"));
}

static void Strip(GalleryScene scene, string file, double from, double step)
{
    const int columns = 3, rows = 4, width = 640, height = 360;
    using var loop = new GameLoop();
    loop.Screen.Resize(width, height);
    Open(scene, loop);
    using var sheet = SKSurface.Create(new SKImageInfo(columns * width, rows * height, SKColorType.Rgba8888, SKAlphaType.Premul));
    using var frame = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
    // What follows the picture's own pace needs its frames, also before the first one that is kept.
    var steps = (int)Math.Round(step * 60);
    for (var left = (int)(from * 60); left > 0; left--)
    {
        loop.Step(1 / 60.0);
        if (left % 4 == 0) loop.Screen.Draw(frame.Canvas);
    }
    for (var i = 0; i < columns * rows; i++)
    {
        for (var j = 0; j < steps; j++)
        {
            loop.Step(1 / 60.0);
            loop.Screen.Draw(frame.Canvas);
        }
        sheet.Canvas.DrawSurface(frame, i % columns * width, i / columns * height);
    }
    Save(sheet, file);
}

static void Time(GalleryScene scene, double seconds)
{
    using var loop = new GameLoop();
    using var window = new GameWindow(loop, "Quellor gallery");
    Open(scene, loop);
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
    var times = frames.Select(f => f.Milliseconds).Order().ToArray();
    var garbage = frames.Select(f => f.Bytes).Order().ToArray();
    Console.WriteLine($"{scene.Name}: {times.Length} frames, median {times[times.Length / 2]:0.0} ms, 95% {times[times.Length * 95 / 100]:0.0} ms, longest {times[^1]:0} ms; "
        + $"bytes a frame: median {garbage[garbage.Length / 2]}, 95% {garbage[garbage.Length * 95 / 100]}");
    foreach (var (took, index) in frames.Select((f, i) => (f.Milliseconds, i)).OrderByDescending(f => f.Milliseconds).Take(8)) Console.Write($"#{index}: {took:0} ms  ");
    Console.WriteLine();
}

static void Save(SKSurface surface, string file)
{
    Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
    using var image = surface.Snapshot();
    using var data = image.Encode(SKEncodedImageFormat.Png, 100);
    using var stream = File.Create(file);
    data.SaveTo(stream);
    Console.WriteLine(file);
}
