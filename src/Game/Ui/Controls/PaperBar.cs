/*
 * Keeps three lengths from 0 to 1: the value asked for, the bar as shown, and the trail. Setting
 * Value starts one tween for each of the two drawn lengths, and Draw paints whatever they have
 * reached. Set ends both at once.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>Shows how much there is. A change runs to its new length; after a loss a pale trail follows.</summary>
public sealed class PaperBar : UiObject
{
    const float RunSeconds = 0.25f, TrailDelay = 0.1f;

    static readonly SKPaint Faded = new();

    readonly Label _label;
    float _value, _shown, _trail;
    bool _dark;

    public PaperBar()
    {
        SizeDelta = new(320, 30);
        AddChild(_label = new Label
        {
            Anchor = Anchor.Fill,
            Align = Alignment.MiddleCenter, Weight = Weight.Figures, Color = Bar.InkOn(dark: false), Outline = Bar.EdgeOn(dark: false), OutlineWidth = 2,
        });
    }

    public SKColor Color { get; set; } = Theme.Leaf;

    /// <summary>On the moving picture; otherwise on paper.</summary>
    public bool Dark
    {
        get => _dark;
        set => (_dark, _label.Color, _label.Outline) = (value, Bar.InkOn(value), Bar.EdgeOn(value));
    }

    public string Text { get => _label.Text; set => _label.Text = value; }

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => _value;
        set
        {
            // NaN needs its own case, since Clamp would let it through.
            value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            if (value == _value) return;
            _value = value;
            // Off the stage no tween is started; both lengths take the value directly.
            if (Stage is null)
            {
                _shown = _trail = value;
                return;
            }
            // From 0.8 to 0.3 the bar starts at once and the trail 0.1 seconds later, so the gap
            // between them shows the loss.
            var (shown, trail) = (_shown, MathF.Max(_trail, _shown));
            Tweens.Run(RunSeconds, t => _shown = shown + (value - shown) * t).On(this, "value");
            Tweens.Run(RunSeconds, t => _trail = trail + (value - trail) * t).After(TrailDelay).On(this, "trail");
        }
    }

    /// <summary>Shows a value at once, without the run.</summary>
    public void Set(float value)
    {
        Value = value;
        // The setter above may just have started both runs; left alive, they would overwrite the
        // lengths set next.
        if (Stage is not null) Engine.Loop.GameLoop.Current.Tweens.Kill(this);
        _shown = _trail = _value;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var whole = alpha >= 0.99f;
        if (!whole)
        {
            Faded.Color = SKColors.White.Fade(alpha);
            // The layer fades bar and trail as one picture, and needs the Restore below.
            canvas.SaveLayer(Bounds, Faded);
        }
        // A height of 30 gives 21.6; 20 is the least.
        _label.Size = MathF.Max(20, Height * 0.72f);
        Bar.Draw(canvas, Bounds, _shown, Color, _trail, dark: Dark);
        if (!whole) canvas.Restore();
    }
}
