using Quellor.Art.Core;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>An evening red that comes in from the edges of the screen, with every second a little further.</summary>
sealed class HurryLight : IDisposable
{
    // A few pixels suffice for something so soft.
    const int Across = 96, Down = 54;

    static readonly SKSamplingOptions Soft = new(SKFilterMode.Linear);

    readonly SKPaint _paint = new();
    readonly SKImage _picture = Paint();

    /// <param name="strength">0 to 1.</param>
    public void Draw(SKCanvas canvas, SKRect area, float time, float strength)
    {
        var beat = 0.5f + 0.5f * MathF.Cos(time * MathF.Tau);
        _paint.Color = SKColors.White.Fade((0.45f + 0.55f * strength) * (0.6f + 0.4f * beat));
        canvas.DrawImage(_picture, area, Soft, _paint);
    }

    public void Dispose()
    {
        _paint.Dispose();
        _picture.Dispose();
    }

    static SKImage Paint()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Across, Down, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(Across / 2f, Down / 2f);
        var color = Theme.Alarm.Mix(Theme.Honey, 0.2f);
        using var shader = SKShader.CreateRadialGradient(new(1, 1), 1.42f, [color.Fade(0), color.Fade(0), color.Fade(0.3f), color.Fade(0.75f)], [0, 0.55f, 0.82f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawRect(0, 0, 2, 2, paint);
        return surface.Snapshot();
    }
}
