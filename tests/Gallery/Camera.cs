using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>Writes scenes as pictures; needs no display.</summary>
static class Camera
{
    public static void Shoot(string name, string folder, int width, int height)
    {
        using var loop = new GameLoop();
        loop.Screen.Resize(width, height);
        loop.Run(SceneShelf.Open(name, loop).ShootAt);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        loop.Screen.Draw(surface.Canvas);
        Directory.CreateDirectory(folder);
        var file = Path.Combine(folder, name.Replace('/', '-') + ".png");
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
        Console.WriteLine(file);
    }
}
