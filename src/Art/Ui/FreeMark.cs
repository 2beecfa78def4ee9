namespace Quellor.Art.Ui;

/// <summary>A luggage tag tied to a button that costs nothing this once.</summary>
public sealed class FreeMark(string word) : IDisposable
{
    readonly Sprite _tag = new(new SKRect(-90, -14, 90, 78), 1.5f, canvas =>
    {
        var half = MathF.Min(80, Lettering.Measure(word, 24, Weight.Heavy) / 2 + 20);
        using (var cord = Curve.Parse("M0 -8C-8 0 -6 10 0 16C6 10 8 0 0 -8Z")) Paper.Stroke(canvas, cord, Theme.Wood, 3);
        using var tag = Curve.Polygon(new(-16, 8), new(16, 8), new(half, 24), new(half, 62), new(-half, 62), new(-half, 24));
        using var round = new SKPaint { PathEffect = SKPathEffect.CreateCorner(9) };
        Paper.Shadow(canvas, tag, 7, 0.4f);
        using (var shader = Paper.Vertical(8, 62, Theme.Leaf.Lift(0.25f), Theme.Leaf.Sink(0.04f)))
        {
            round.Shader = shader;
            round.IsAntialias = true;
            canvas.DrawPath(tag, round);
        }
        using (var hole = Curve.Circle(0, 16, 4.5f)) Paper.Fill(canvas, hole, Theme.Cloud);
        Lettering.Draw(canvas, word, 0, 43, 24, Theme.Cloud, Weight.Heavy, SKTextAlign.Center);
    });

    /// <summary>The cord is tied at the given point; the tag swings from it.</summary>
    public void Draw(SKCanvas canvas, float x, float y, float time) => Brush.Put(canvas, _tag, x, y, 1, 7 * Ease.Wave(time, 1.9f));

    public void Dispose() => _tag.Dispose();
}
