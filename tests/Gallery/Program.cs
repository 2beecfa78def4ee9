using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Gallery;
using SkiaSharp;

// gallery [NAME]               opens a window on a scene
// gallery --shoot DIR [NAME…]  writes scenes as pictures, 1920x1080 or SHOOT_SIZE=1280x720; no display needed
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
    var file = Path.Combine(folder, scene.Name.Replace('/', '-') + ".png");
    Directory.CreateDirectory(folder);
    using var image = surface.Snapshot();
    using var data = image.Encode(SKEncodedImageFormat.Png, 100);
    using var stream = File.Create(file);
    data.SaveTo(stream);
    Console.WriteLine(file);
}
