using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.Foundation;

namespace Quellor.Game.Ui.Controls;

public enum FormatterType { None, Custom, Percent, Ratio, CustomRatio }

/// <summary>A bar that counts from 0 to a maximum and says so. What a rise brings beyond the maximum is told to whoever awaits it.</summary>
public sealed class ProgressBarController : UiObject
{
    const float Pace = 3.5f;

    readonly PaperBar _bar = new() { Anchor = Anchor.Fill, SizeDelta = default, Dark = true };
    float _value, _maxValue = 1;
    FormatterType _writer;

    public ProgressBarController()
    {
        SizeDelta = new(320, 30);
        AddChild(_bar);
    }

    public FormatterType FormatterType { get; private set; }

    /// <summary>{0} is the value, and in a ratio {1} the maximum.</summary>
    public string CustomFormatter { get; set; } = "{0}%";

    public float MaxValue
    {
        get => _maxValue;
        set
        {
            _maxValue = value;
            Value = _value;
        }
    }

    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, MaxValue);
            _bar.Set(MaxValue > 0 ? _value / MaxValue : 0);
            _bar.Text = Write();
        }
    }

    public string Text => _bar.Text;

    public bool IsProgressCompleted => Value >= MaxValue;

    public void SetInitializedValue(FormatterType formatterType, float max, float current, string formatString)
    {
        CustomFormatter = formatString;
        SetInitializedValue(formatterType, max, current);
    }

    public void SetInitializedValue(FormatterType formatterType, float max, float current = 0)
    {
        SetInitializedValue(max, current);
        ChangeDisplayFormat(formatterType);
    }

    public void SetInitializedValue(float max, float value)
    {
        _maxValue = max;
        Value = value;
    }

    /// <summary>Without words of its own the bar goes on as it wrote before.</summary>
    public void ChangeDisplayFormat(FormatterType formatterType)
    {
        FormatterType = formatterType;
        if (formatterType == FormatterType.None && CustomFormatter.Length == 0)
            Log.Error(nameof(ProgressBarController), $" : Attempts to create a delegate using an unacceptable {nameof(FormatterType)} ({formatterType})");
        else _writer = formatterType;
        _bar.Text = Write();
    }

    /// <returns>What passes the maximum; below zero the room that is left.</returns>
    public async Task<float> IncreaseProduction(float amount)
    {
        var sum = Value + amount;
        await MoveTo(sum, rises: true);
        return sum - MaxValue;
    }

    /// <summary>An empty bar is filled first.</summary>
    /// <param name="amount">Below zero.</param>
    /// <returns>What is left; below zero what was missing.</returns>
    public async Task<float> DecreaseProduction(float amount)
    {
        if (Value == 0) Value = MaxValue;
        var sum = Value + amount;
        await MoveTo(sum, rises: false);
        return sum;
    }

    /// <summary>The other way it jumps.</summary>
    Task MoveTo(float value, bool rises)
    {
        var (from, to) = (Value, Math.Clamp(value, 0, MaxValue));
        if (rises ? to <= from : to >= from)
        {
            Value = to;
            return Task.CompletedTask;
        }
        return Tweens.Run(1 / Pace, part => Value = from + (to - from) * part).With(Easing.Linear).On(this, "value").AsTask();
    }

    string Write() => _writer switch
    {
        FormatterType.Percent => Util.PartToPercent(MaxValue > 0 ? Value / MaxValue : 0),
        FormatterType.Ratio => string.Create(CultureInfo.InvariantCulture, $"{MathF.Truncate(Value):N0} / {MaxValue:N0}"),
        FormatterType.CustomRatio => string.Format(CultureInfo.InvariantCulture, CustomFormatter, Value, MaxValue),
        _ => string.Format(CultureInfo.InvariantCulture, CustomFormatter is { Length: > 0 } format ? format : "{0}", Value.ToString("N0", CultureInfo.InvariantCulture)),
    };
}
