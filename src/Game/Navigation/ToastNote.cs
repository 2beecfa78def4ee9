using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>A line of text on a paper pill that is as wide as its words.</summary>
public sealed class ToastNote : Painted
{
    const float Edge = 34, TextSize = 26, LineHeight = TextSize * 1.32f, Widest = 900;

    /// <summary>The pill is light, so its letters are dark.</summary>
    public static readonly SKColor DefaultTextColor = Theme.Ink;

    string _text = "";
    SKColor _textColor = DefaultTextColor, _backgroundColor = Theme.Cream;

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            var width = MathF.Min(Widest, Lettering.Measure(value.Replace("*", ""), TextSize) + 1);
            SizeDelta = new(width + Edge * 2, Words.BlockHeight(value, TextSize, width, Weight.Bold) + LineHeight);
            Refresh();
        }
    }

    public SKColor TextColor { set { _textColor = value; Refresh(); } }
    public SKColor BackgroundColor { set { _backgroundColor = value; Refresh(); } }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Sheet(canvas, area, MathF.Min(34, area.Height / 2));
        if (_backgroundColor != Theme.Cream) Panel.Card(canvas, area, _backgroundColor, MathF.Min(34, area.Height / 2));
        Words.Block(canvas, _text, area.Inset(Edge, LineHeight / 2), TextSize, _textColor, Weight.Bold, SKTextAlign.Center);
    }
}
