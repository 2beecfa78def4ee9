/*
 * Paints a rounded, shadowed frame filled with a gradient, lays the named picture over it if one
 * can be read, and sets three signs and a light edge on top. The gradient is painted in any case,
 * so a missing picture still leaves a complete banner. Of gives the picture name for an activity,
 * and Draw compares that name again to choose between shop and bottle signs.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.Shop.Activities;

/// <summary>One of the game's still scenes as a wide picture with round corners.</summary>
static class ActivityPicture
{
    static readonly SKColor Shallow = Tint.Hex("#A8E6DC"), Deep = Tint.Hex("#2F86A0");

    /// <param name="name">Sunlit water when there is no such picture.</param>
    public static void Draw(SKCanvas canvas, SKRect area, string name)
    {
        using var frame = Curve.Round(area, 22);
        Paper.Shadow(canvas, frame, 6, 0.2f);
        Paper.Fill(canvas, frame, Shallow, Deep);
        // Never a path: the name comes from outside.
        using var image = ContentPictures.Read(Path.GetFileName(name));
        if (image is not null)
        {
            canvas.Save();
            canvas.ClipPath(frame, SKClipOperation.Intersect, true);
            // Cuts a strip of the area's proportions from the full width of the picture, a little
            // above its middle. A picture of 1000 x 800 in an area of 500 x 200 gives high = 400
            // and top = 144, so rows 144 to 544 are shown.
            var high = image.Width * area.Height / area.Width;
            var top = (image.Height - high) * 0.36f;
            canvas.DrawImage(image, new SKRect(0, top, image.Width, top + high), area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
            canvas.Restore();
        }
        var (sign, size) = (name == "market" ? MenuIcons.Shop : MenuIcons.Bottle, area.Height * 0.56f);
        sign.At(canvas, area.MidX + size * 0.5f, area.MidY + size * 0.16f, size);
        sign.At(canvas, area.MidX + size * 1.5f, area.MidY + size * 0.4f, size * 0.62f);
        sign.At(canvas, area.MidX - size * 0.42f, area.MidY + size * 0.34f, size * 0.7f);
        Paper.Edge(canvas, frame, SKColors.White.Fade(0.8f), -2, -2, 0);
    }

    public static string Of(Wire.ActivitiesType activity) => activity == Wire.ActivitiesType.NiuDan ? "bottles" : "market";
}
