using Quellor.Art.Core;
using Quellor.Art.Market;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using SkiaSharp;

namespace Quellor.Game.Shop.Cards;

/// <summary>The savings pig on its cushion of light. It tells by its face how much it has eaten.</summary>
sealed class PigView(int kind) : UiObject
{
    const float Pixels = 420, HalfWidth = 176, Fed = 9;

    static readonly SKColor Hungry = Theme.Aqua.Lift(0.2f).Fade(0.8f), Full = Theme.Honey.Fade(0.8f);

    readonly SavingPig _pig = new(kind, Pixels);
    double _fed = double.MaxValue;

    /// <summary>0 to 1.</summary>
    public float Fill { get; set; }

    /// <summary>A coin falls in.</summary>
    public void Feed()
    {
        _fed = GameLoop.Current.Clock.UnscaledTime;
        AudioHelper.Play(Fx.EFFECT_MARKET_PIG_COIN);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var now = GameLoop.Current.Clock.UnscaledTime;
        Brush.Glow(canvas, Width / 2, Height / 2 + 4, 400, 200, Fill >= 1 ? Full : Hungry);
        _pig.Draw(canvas, Width / 2, Height / 2, HalfWidth, Fill, (float)now, now < _fed ? Fed : (float)(now - _fed));
    }

    protected override void OnDestroyed() => _pig.Dispose();
}
