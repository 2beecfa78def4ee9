using Quellor.Art.Core;
using Quellor.Art.Maps;
using Quellor.Art.Scene;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Shop.Draws;

/// <summary>The sea at night from which the bottles come. Painting it takes half a second, so the game brings it as a picture.</summary>
public sealed class NightSea : UiObject
{
    public const string PictureName = "bottles";

    const float Across = 1920, Down = 1080;

    static readonly SharedImage Picture = new((canvas, area) =>
    {
        // Fills screens of any shape.
        canvas.Scale(MathF.Max(area.Width / Across, area.Height / Down));
        using var image = SKImage.FromEncodedData(Path.Combine(Resources.Folder, "pictures", PictureName + ".webp"));
        if (image is null) Paint(canvas);
        else canvas.DrawImage(image, new SKRect(0, 0, Across, Down), new SKSamplingOptions(SKFilterMode.Linear), null);
    });

    public NightSea() => Anchor = Anchor.Fill;

    public static Sprite Paint() => new(new SKRect(0, 0, Across, Down), 1, Paint);

    public static void Prepare() => Picture.Prepare();

    protected override void Draw(SKCanvas canvas, float alpha) => Picture.Draw(canvas, Bounds, alpha);

    static void Paint(SKCanvas canvas)
    {
        using var waters = new Waters(SeaMaps.Amber with { Light = Hours.Night with { SunX = 0.62f, SunHeight = 3.4f } });
        waters.DrawBehind(canvas, new Camera(10, 31.8f, 19, Across, Down), 30);
    }
}
