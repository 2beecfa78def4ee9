using Quellor.Art.Core;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>Darkens the game behind a popup, and takes the touches that miss it.</summary>
public sealed class Scrim : Selectable
{
    static readonly SKColor Middle = Art.Core.Tint.Hex("#3A2F55").Fade(0.5f), Edge = Art.Core.Tint.Hex("#1B1F3F").Fade(0.82f), Light = Art.Core.Tint.Hex("#FFC978");

    readonly SKPaint _paint = new();
    SKSize _size;

    public Scrim() => Anchor = Anchor.Fill;

    /// <summary>Of the light around the sheet.</summary>
    public float GlowRadius { get; set; }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_size != Bounds.Size)
        {
            _size = Bounds.Size;
            _paint.Shader?.Dispose();
            _paint.Shader = SKShader.CreateRadialGradient(new(Bounds.MidX, Bounds.MidY), Width * 0.6f,
                [Middle, Edge], SKShaderTileMode.Clamp);
        }
        _paint.Color = SKColors.White.Fade(alpha);
        canvas.DrawRect(Bounds, _paint);
        Brush.Glow(canvas, Bounds.MidX, Bounds.MidY, GlowRadius, Light.Fade(0.4f * alpha));
    }

    protected override void Paint(SKCanvas canvas, SKRect area) { }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _paint.Shader?.Dispose();
        _paint.Dispose();
    }
}
