using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>The harbour's postwoman, with her feet at this object's upper left corner.</summary>
public sealed class PerchedGull : UiObject
{
    PostGull? _gull;

    /// <summary>A third of her, about.</summary>
    public float Unit { get; init; } = 35;

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha < 0.5f) return;
        canvas.Save();
        canvas.Scale(Unit);
        (_gull ??= new PostGull()).Draw(canvas, (float)GameLoop.Current.Clock.UnscaledTime);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _gull?.Dispose();
}
