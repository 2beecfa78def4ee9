using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Effects;

/// <summary>A ripple wherever the player touches the screen.</summary>
public sealed class GlobalTouchEffectController : UiObject
{
    /// <summary>More can't be seen at once: they die sooner than a hand is quick.</summary>
    readonly (SKPoint At, double Since)[] _ripples = new (SKPoint, double)[6];
    int _next;

    public GlobalTouchEffectController()
    {
        Anchor = Anchor.Fill;
        Array.Fill(_ripples, (default, double.MinValue));
    }

    protected override void OnUpdate()
    {
        var pointer = GameLoop.Current.Pointer;
        if (!pointer.WentDown) return;
        _ripples[_next] = (FromScreen(pointer.Position), GameLoop.Current.Clock.UnscaledTime);
        _next = (_next + 1) % _ripples.Length;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var now = GameLoop.Current.Clock.UnscaledTime;
        foreach (var (at, since) in _ripples)
            if (now - since < TouchRipple.Life) TouchRipple.Draw(canvas, at, (float)(now - since));
    }
}
