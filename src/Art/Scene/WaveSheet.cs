namespace Quellor.Art.Scene;

/// <summary>
/// A sheet of paper with a wavy upper edge that fades out below. It slides in seamless pieces; only the edge needs them, below it the
/// colours are the same all along.
/// </summary>
public sealed class WaveSheet : IDisposable
{
    /// <summary>Of one piece.</summary>
    public const float Width = 36;
    const float Density = 20;

    readonly Sprite _edge, _below;
    readonly int _waves;
    readonly float _amplitude, _phase;

    /// <param name="rim">Width of the light along the edge.</param>
    /// <param name="shadow">Strength of what it throws on the sheet behind.</param>
    public WaveSheet(int waves, float amplitude, float depth, SKColor top, SKColor bottom, float rim, int seed, float shadow)
    {
        (_waves, _amplitude, _phase) = (waves, amplitude, new Dice(seed).Next(0, 6));
        var seam = MathF.Ceiling((amplitude * 1.4f + rim) * Density) / Density;
        using var colors = Paper.Vertical(-amplitude, depth, top, bottom);
        _edge = new Sprite(new SKRect(0, -amplitude * 2.4f - 1, Width, seam), Density, canvas => PaintEdge(canvas, colors, seam + 1, rim, shadow));
        _below = new Sprite(new SKRect(0, seam, 1 / Density, depth), Density, canvas =>
        {
            using var paint = new SKPaint { Shader = colors };
            canvas.DrawPaint(paint);
        });
    }

    /// <param name="height">Of the edge, in the mean.</param>
    /// <param name="shift">How far it has slid to the left.</param>
    public void Draw(SKCanvas canvas, Camera camera, float height, float shift, float size = 1, float alpha = 1)
    {
        var (width, y) = (Width * size, -height);
        for (var x = camera.FirstInRow(width, shift); x < camera.Right; x += width) Brush.Put(canvas, _edge, x, y, size, 0, alpha);
        Brush.Wash(canvas, _below, new SKRect(camera.Left, y + _below.Bounds.Top * size, camera.Right, y + _below.Bounds.Bottom * size), alpha);
    }

    /// <summary>Cut waves: round hollows, narrower crests.</summary>
    float EdgeAt(float x)
    {
        var a = x / Width * MathF.Tau;
        var crest = 1 - MathF.Abs(MathF.Sin(a * _waves / 2 + 0.35f * MathF.Sin(a + _phase)));
        return _amplitude * (0.9f - 1.8f * MathF.Pow(crest, 1.25f) + 0.5f * MathF.Sin(a + _phase));
    }

    void PaintEdge(SKCanvas canvas, SKShader colors, float depth, float rim, float shadow)
    {
        var points = new List<SKPoint> { new(-2, depth) };
        for (var x = -2f; x <= Width + 2; x += 0.5f) points.Add(new(x, EdgeAt(x)));
        points.Add(new(Width + 2, depth));
        using var sheet = Curve.Polygon([.. points]);
        if (shadow > 0)
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.35f);
            using var dark = new SKPaint { Color = Paper.Shade.Fade(shadow), MaskFilter = blur, Style = SKPaintStyle.Stroke, StrokeWidth = 0.55f };
            canvas.Save();
            canvas.ClipPath(sheet, SKClipOperation.Difference, true);
            using var edge = Curve.Open([.. points.Skip(1).SkipLast(1)]);
            canvas.DrawPath(edge, dark);
            canvas.Restore();
        }
        Paper.Fill(canvas, sheet, colors);
        Paper.Edge(canvas, sheet, Paper.Glow.Fade(0.42f), 0, -rim, 0);
    }

    public void Dispose()
    {
        _edge.Dispose();
        _below.Dispose();
    }
}
