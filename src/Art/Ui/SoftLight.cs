namespace Quellor.Art.Ui;

/// <summary>A warm light that breathes around a control. It lies at its edge, so that no word and no picture is covered.</summary>
public sealed class SoftLight : IDisposable
{
    const float Breath = 1.9f;

    readonly SKPaint _pen = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    readonly SKRoundRect _edge = new();
    SKRect _around;

    /// <param name="shown">0 to 1 while it comes or goes.</param>
    public void Draw(SKCanvas canvas, SKRect around, float radius, float time, float shown)
    {
        if (around != _around) _edge.SetRect(_around = around, radius, radius);
        var breath = 0.5f + 0.5f * Ease.Wave(time, Breath);
        for (var i = 4; i > 0; i--) Ring(canvas, 4 + i * (3.5f + 2.5f * breath), Theme.Honey.Lift(0.15f).Fade((0.1f + 0.08f * breath) * shown));
        Ring(canvas, 4, Theme.Honey.Lift(0.1f + 0.25f * breath).Fade((0.8f + 0.2f * breath) * shown));
    }

    void Ring(SKCanvas canvas, float width, SKColor color)
    {
        (_pen.StrokeWidth, _pen.Color) = (width, color);
        canvas.DrawRoundRect(_edge, _pen);
    }

    public void Dispose()
    {
        _pen.Dispose();
        _edge.Dispose();
    }
}
