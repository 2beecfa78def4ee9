using Quellor.Art.Core;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>The ship's cat on her shelf, for places with nothing else to show. The board's upper edge is this object's upper left corner.</summary>
public sealed class SleepingCat : UiObject
{
    readonly float _unit;
    NappingCat? _cat;

    /// <param name="unit">She is ten of these long.</param>
    public SleepingCat(float unit)
    {
        _unit = unit;
        Children =
        [
            new Picture((canvas, _) =>
            {
                canvas.Scale(unit);
                NappingCat.Shelf(canvas);
            }) { Anchor = Anchor.TopLeft, SizeDelta = new(1, 1), Bleed = unit * 6 },
        ];
    }

    protected override void DrawOver(SKCanvas canvas, float alpha)
    {
        if (alpha < 0.5f) return;
        canvas.Save();
        canvas.Scale(_unit);
        (_cat ??= new NappingCat()).Draw(canvas, (float)GameLoop.Current.Clock.UnscaledTime, Theme.InkSoft);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _cat?.Dispose();
}
