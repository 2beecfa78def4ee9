/*
 * Runs scenes in a GameLoop without a window and saves what they draw. Shoot writes one picture,
 * Strip a sheet of twelve moments and Play the picture left after a Child has pressed around;
 * these three share Save. Postcards and Films need no scene, as they write painted pictures and an
 * animation straight to WebP. Game time moves just when Run or Step is called, so the frames don't
 * depend on how fast the machine is.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Foundation;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>Writes scenes as pictures; needs no display.</summary>
static class Camera
{
    /// <summary>
    /// Text such as 1920x1080 gives width and height. Any other count of numbers gives an empty
    /// size, and a part that is no whole number throws.
    /// </summary>
    public static SKSizeI Size => (Environment.GetEnvironmentVariable("SHOOT_SIZE") ?? "1920x1080").Split('x').Select(int.Parse).ToArray() is [var width, var height] ? new(width, height) : default;

    public static void Shoot(string name, string folder, int width, int height)
    {
        // Set before the scene is opened, so that work the scene hands to a worker is covered too.
        Worker.WorksAtOnce = true;
        using var loop = new GameLoop();
        loop.Screen.Resize(width, height);
        // Else it would rest on whatever lies in the corner.
        var pointer = (Environment.GetEnvironmentVariable("SHOOT_POINTER") ?? "-100,-100").Split(',').Select(int.Parse).ToArray();
        loop.Pointer.Move(pointer[0], pointer[1]);
        var scene = SceneShelf.Open(name, loop);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        // SHOOT_AT replaces the scene's own moment when it can be read as a number; unset or
        // unreadable, it leaves ShootAt in force.
        var seconds = double.TryParse(Environment.GetEnvironmentVariable("SHOOT_AT"), out var at) ? at : scene.ShootAt;
        // A camera that glides does so from one picture to the next.
        const double drawn = 1.5;
        loop.Run(seconds - drawn);
        // The last 1.5 seconds go in steps of 0.1 with a drawing after each. For a picture at 5
        // seconds, 3.5 run undrawn and about fifteen steps follow; Math.Min keeps the last step
        // from going past the end.
        for (var left = Math.Min(seconds, drawn); left > 0; left -= 0.1)
        {
            loop.Run(Math.Min(left, 0.1));
            if (seconds > drawn) loop.Screen.Draw(surface.Canvas);
        }
        loop.Screen.Draw(surface.Canvas);
        // Scene names contain a slash, which would otherwise be taken for a folder: App/Visit
        // becomes App-Visit.png.
        Save(surface, Path.Combine(folder, name.Replace('/', '-') + ".png"));
    }

    public static void Strip(string name, string file, double from, double step)
    {
        Worker.WorksAtOnce = true;
        const int columns = 3, rows = 4, width = 640, height = 360;
        using var loop = new GameLoop();
        loop.Screen.Resize(width, height);
        loop.Pointer.Move(-100, -100);
        SceneShelf.Open(name, loop);
        using var sheet = SKSurface.Create(new SKImageInfo(columns * width, rows * height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using var frame = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        // What follows the picture's own pace needs its frames, also before the first one that is kept.
        var steps = (int)Math.Round(step * 60);
        // Up to the start, drawing every fourth frame is enough to keep such things moving.
        for (var left = (int)(from * 60); left > 0; left--)
        {
            loop.Step(1 / 60.0);
            if (left % 4 == 0) loop.Screen.Draw(frame.Canvas);
        }
        for (var i = 0; i < columns * rows; i++)
        {
            // A step of 0.25 seconds makes 15 frames, each of them drawn, and the last is kept.
            // The first picture therefore shows the moment from + step.
            for (var j = 0; j < steps; j++)
            {
                loop.Step(1 / 60.0);
                loop.Screen.Draw(frame.Canvas);
            }
            // Fills the sheet row by row: i = 7 lands in column 1 of row 2, at (640, 720).
            sheet.Canvas.DrawSurface(frame, i % columns * width, i / columns * height);
        }
        Save(sheet, file);
    }

    public static void Postcards(string folder)
    {
        foreach (var (name, paint) in PaintedPictures.All())
        {
            using var picture = paint();
            using var data = picture.Image.Encode(SKEncodedImageFormat.Webp, 88);
            var file = Path.Combine(folder, name + ".webp");
            // A picture's name may contain folders, which have to exist before the file is
            // created.
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            using var stream = File.Create(file);
            data.SaveTo(stream);
        }
    }

    public static void Films(string folder)
    {
        using var errand = new GullsErrand();
        // ToArray draws every shot once and in order. Left lazy, the query would paint new bitmaps
        // when it is walked again, and the loop at the end would dispose of the wrong ones.
        var shots = Enumerable.Range(0, (int)(GullsErrand.Seconds * GullsErrand.FrameRate)).Select(i =>
        {
            var shot = new SKBitmap((int)GullsErrand.Width, (int)GullsErrand.Height);
            using var canvas = new SKCanvas(shot);
            errand.Draw(canvas, i / GullsErrand.FrameRate);
            return shot;
        }).ToArray();
        var frames = shots.Select(shot => new SKWebpEncoderFrame(shot, TimeSpan.FromSeconds(1 / GullsErrand.FrameRate))).ToArray();
        using var stream = File.Create(Path.Combine(Directory.CreateDirectory(folder).FullName, "gulls-gift.webp"));
        SKWebpEncoder.EncodeAnimated(stream, frames, new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 76));
        // The frames refer to these bitmaps, so they may go only after the encoding.
        foreach (var shot in shots) shot.Dispose();
    }

    public static void Play(string name, int presses, int number)
    {
        using var loop = new GameLoop();
        loop.Screen.Resize(1280, 720);
        var scene = SceneShelf.Open(name, loop);
        using var child = new Child(loop, number);
        loop.Run(scene.ShootAt);
        // Ends early once the child has been stuck for 60, since more presses would hardly find a
        // way out.
        for (var i = 0; i < presses && child.Stuck < 60; i++)
        {
            child.Press();
            foreach (var error in child.Errors) Console.WriteLine($"{i}: {error}");
            // Cleared after printing, so each error appears once, beside the number of the press
            // that led to it.
            child.Errors.Clear();
        }
        Console.WriteLine(child.Stuck > 0 ? $"Nothing could be reached in the end, after {child.LastPress}" : $"Played; {child.LastPress} was last");
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        loop.Screen.Draw(surface.Canvas);
        Save(surface, Path.Combine(Path.GetTempPath(), "quellor-played.png"));
    }

    public static void Save(SKSurface surface, string file)
    {
        // The full path gives even a bare file name a folder; without it, the folder would be
        // empty and creating it would throw.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
        Console.WriteLine(file);
    }
}
