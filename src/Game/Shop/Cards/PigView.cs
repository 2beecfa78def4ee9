using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Shop.Cards;

/// <summary>The savings pig on its cushion of light. It tells by its face how much it has eaten.</summary>
sealed class PigView(int kind) : UiObject
{
    const float Pixels = 420, HalfWidth = 176;

    static readonly SKColor Hungry = Theme.Aqua.Lift(0.2f).Fade(0.8f), Full = Theme.Honey.Fade(0.8f);

    readonly SavingPig _pig = new(kind, Pixels);

    /// <summary>0 to 1.</summary>
    public float Fill { get; set; }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        Brush.Glow(canvas, Width / 2, Height / 2 + 4, 400, 200, Fill >= 1 ? Full : Hungry);
        _pig.Draw(canvas, Width / 2, Height / 2, HalfWidth, Fill, (float)GameLoop.Current.Clock.UnscaledTime);
    }

    protected override void OnDestroyed() => _pig.Dispose();
}
