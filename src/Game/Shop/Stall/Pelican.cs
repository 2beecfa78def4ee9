/*
 * Draws the market quay with unscaled time as its clock, shifted by the difference in height so
 * that it stands on the lower edge, and disposes of it when destroyed.
 */
using Quellor.Art.Market;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Shop.Stall;

/// <summary>Keeps the stall, and tastes what it sells.</summary>
sealed class Pelican : UiObject
{
    readonly MarketQuay _quay = new();

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        canvas.Save();
        canvas.Translate(0, Height - MarketQuay.View.Height);
        _quay.Draw(canvas, (float)GameLoop.Current.Clock.UnscaledTime);
        canvas.Restore();
    }

    protected override void OnDestroyed() => _quay.Dispose();
}
