namespace Quellor.Art.Ui;

/// <summary>Darkens everything except one control, which gets a ring of light.</summary>
public sealed class Spotlight : IDisposable
{
    static readonly SKColor Dark = Tint.Hex("#1B1F3F");

    readonly SKPaint _fill = new() { IsAntialias = true }, _pen = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    SKPath? _cover;
    SKRoundRect? _lit;

    /// <summary>Chooses the control; only then something new is made.</summary>
    public void Aim(SKRect view, SKRect control, float radius)
    {
        Clear();
        _lit = new(SKRect.Inflate(control, 10, 10), radius + 10);
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        builder.AddRect(view);
        builder.AddRoundRect(_lit);
        _cover = builder.Detach();
        _cover.FillType = SKPathFillType.EvenOdd;
    }

    /// <param name="shown">0 to 1 while it comes or goes.</param>
    public void Draw(SKCanvas canvas, float time, float shown = 1)
    {
        if (_cover is null || _lit is null) return;
        _fill.Color = Dark.Fade(0.66f * shown);
        canvas.DrawPath(_cover, _fill);
        var breath = 0.5f + 0.5f * Ease.Wave(time, 1.4f);
        for (var i = 3; i > 0; i--) Ring(canvas, 8 + i * (9 + 3 * breath), Theme.Honey.Lift(0.3f).Fade(0.16f * shown));
        Ring(canvas, 6, Theme.Honey.Lift(0.25f).Fade(shown));
    }

    void Ring(SKCanvas canvas, float width, SKColor color)
    {
        _pen.StrokeWidth = width;
        _pen.Color = color;
        canvas.DrawRoundRect(_lit, _pen);
    }

    void Clear()
    {
        _cover?.Dispose();
        _lit?.Dispose();
    }

    public void Dispose()
    {
        Clear();
        _fill.Dispose();
        _pen.Dispose();
    }
}
