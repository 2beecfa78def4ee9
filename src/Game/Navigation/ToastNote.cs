/*
 * Draws a text on a rounded paper and sizes itself to it. Setting the text does the measuring,
 * while the label and the paper stretch with this object. The width limit is read only at that
 * moment, so it has to be set before the text.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Navigation;

/// <summary>A text on a paper pill that is as large as its words.</summary>
public sealed class ToastNote : UiObject
{
    const float Side = 34, End = 16;
    public const float UsualWidth = 900;

    readonly Picture _paper;
    readonly Label _text;
    SKColor _backgroundColor = Theme.Cream;

    public ToastNote() => Children =
    [
        _paper = new Picture(PaintPaper) { Anchor = Anchor.Fill, Bleed = Panel.ShadowRoom },
        _text = new Label { Anchor = Anchor.Fill, SizeDelta = new(-Side * 2, 0), Size = 26, Wraps = true, Align = Alignment.MiddleCenter },
    ];

    /// <summary>Longer words are broken into lines.</summary>
    public float Widest { get; set; } = UsualWidth;

    public string Text
    {
        get => _text.Text;
        set
        {
            _text.Text = value;
            var size = _text.Measure();
            // A text 1000 wide under a limit of 900 is measured again with line breaks and gets
            // the full 900, which makes the note 900 + 68 + 2 = 970 wide.
            if (size.X > Widest) size = _text.Measure(Widest) with { X = Widest };
            // A hair more, so that rounding doesn't break the line.
            SizeDelta = size + new Vector2(Side * 2 + 2, End * 2);
        }
    }

    public SKColor TextColor { set => _text.Color = value; }

    public SKColor BackgroundColor
    {
        set
        {
            _backgroundColor = value;
            _paper.Refresh();
        }
    }

    void PaintPaper(SKCanvas canvas, SKRect area)
    {
        // Half the height is the upper bound, so a low note gets fully round ends.
        var radius = MathF.Min(34, area.Height / 2);
        Panel.Sheet(canvas, area, radius);
        // The plain sheet serves for cream; another colour is laid over it in the same shape.
        if (_backgroundColor != Theme.Cream) Panel.Card(canvas, area, _backgroundColor, radius);
    }
}
