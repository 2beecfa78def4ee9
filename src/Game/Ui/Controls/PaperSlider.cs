/*
 * Turns presses, drags and arrow keys into a number within a range. They all assign Value, which
 * passes through SetWithoutNotify for rounding and clamping and tells ValueChanged when the number
 * really differs. Part gives the painter the share of the way.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Input;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A float on a line that sets a value.</summary>
public sealed class PaperSlider : KitControl, IDragTarget
{
    const float End = 16;

    float _value, _min, _max = 1;
    bool _whole;

    public PaperSlider()
    {
        SizeDelta = new(320, 48);
        Sound = null;
    }

    /// <summary>Told of every change, by the player or by code.</summary>
    public Action<float>? ValueChanged { get; set; }

    public float Max
    {
        get => _max;
        set => SetRange(_min, value);
    }

    public bool WholeNumbers
    {
        get => _whole;
        set
        {
            _whole = value;
            // Assigned again so that a fraction is rounded at once, and told if it changes.
            Value = _value;
        }
    }

    public float Value
    {
        get => _value;
        set
        {
            if (SetWithoutNotify(value)) ValueChanged?.Invoke(_value);
        }
    }

    /// <summary>Part of the way from the lowest to the highest value.</summary>
    public float Part => _max > _min ? (_value - _min) / (_max - _min) : 0;

    /// <summary>
    /// Returns whether the value changed; NaN is refused. The upper bound is never below _min,
    /// since Clamp throws on crossed bounds.
    /// </summary>
    public bool SetWithoutNotify(float value)
    {
        if (float.IsNaN(value)) return false;
        value = Math.Clamp(_whole ? MathF.Round(value) : value, _min, MathF.Max(_min, _max));
        if (value == _value) return false;
        Show(ref _value, value);
        return true;
    }

    bool IDragTarget.WantsDrag(SKPoint from, SKPoint to) => IsUsable;

    void IDragTarget.DragStart(SKPoint at) { }

    void IDragTarget.Drag(SKPoint at) => Follow(at);

    void IDragTarget.DragEnd(SKPoint at) { }

    protected override void OnPointerDown(SKPoint at)
    {
        base.OnPointerDown(at);
        if (IsUsable) Follow(at);
    }

    protected override void OnKey(KeyPress press)
    {
        // Without whole numbers twenty steps cross the range: 0.05 each from 0 to 1.
        var step = _whole ? 1 : (_max - _min) / 20;
        if (press.Key is Key.Left or Key.Down) Value -= step;
        else if (press.Key is Key.Right or Key.Up) Value += step;
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Slider.Draw(canvas, area, Part, IsInteractable);
        if (IsFocused) Button.Focus(canvas, SKRect.Inflate(new(area.Left, area.MidY - 10, area.Right, area.MidY + 10), 0, 0), 10);
    }

    /// <summary>
    /// The track leaves End free on both sides: at width 320, x = 160 is (160 - 16) / 288 = 0.5, so
    /// a range of 0 to 10 gives 5.
    /// </summary>
    void Follow(SKPoint at) => Value = _min + (_max - _min) * Math.Clamp((FromScreen(at).X - End) / MathF.Max(1, Width - End * 2), 0, 1);

    void SetRange(float min, float max)
    {
        (_min, _max) = (min, max);
        // Brings the value into the new range. The refresh follows because Part can change while
        // the value stays.
        Value = _value;
        Refresh();
    }
}
