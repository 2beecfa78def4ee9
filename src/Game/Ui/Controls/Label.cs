using System.Numerics;
using Quellor.Art.Core;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls.Text;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>
/// Words on the screen, in Latin, Chinese or Korean letters. Tags colour them, set icons between them and make links of them. What
/// doesn't fit gets smaller, down to 20 units, and then ends in "…".
/// </summary>
public class Label : UiObject, IPressTarget
{
    static readonly SKPaint Ink = new() { IsAntialias = true };
    static readonly SKPaint Rim = new() { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };

    string _text = "";
    TextLayout? _layout;
    (string Text, bool HasTags, TextFrame Frame) _set;
    (string Text, bool HasTags, TextFrame Frame, Vector2 Size) _measured;
    Action<string>? _linkClicked;
    SKPoint _press;

    public Label() { }

    public Label(string text) => _text = text;

    /// <summary>A link was clicked; gets its identifier.</summary>
    public event Action<string> LinkClicked
    {
        add
        {
            _linkClicked += value;
            TakesTouches = true;
        }
        remove => _linkClicked -= value;
    }

    /// <summary>The words beside the links were clicked.</summary>
    public Action? TextClicked { get; set; }

    public string Text { get => _text; set => _text = value ?? ""; }

    /// <summary>Off for words from outside, which must not be read as tags.</summary>
    public bool HasTags { get; set; } = true;

    /// <summary>Height of the letters.</summary>
    public float Size { get; set; } = Theme.Body;
    public Weight Weight { get; set; } = Weight.Bold;
    public SKColor Color { get; set; } = Theme.Ink;
    /// <summary>Of the letters within the rectangle.</summary>
    public Alignment Align { get; set; } = Alignment.MiddleLeft;
    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wraps { get; set; }
    public bool Shrinks { get; set; } = true;
    public float Leading { get; set; } = 1.32f;

    /// <summary>An edge around the letters, for words over a moving picture.</summary>
    public SKColor? Outline { get; set; }
    public float OutlineWidth { get; set; } = 3;

    /// <summary>Size of the letters as they are set now.</summary>
    public Vector2 TextSize => Set(Width, Height).Size;

    /// <summary>What the whole text takes; when it wraps, at the present width.</summary>
    public override Vector2 PreferredSize
    {
        get
        {
            if (!FitsWidth && !FitsHeight && Parent is not LayoutGroup) return SizeDelta;
            if (!Wraps) return Measure();
            var width = SizeDelta.X > 0 ? SizeDelta.X : Width;
            return Measure(width) with { X = width };
        }
    }

    /// <summary>The room that the text takes at its full size, in lines of a given width or, with none, as wide as it gets.</summary>
    public Vector2 Measure(float width = 0)
    {
        var frame = new TextFrame(Size, Weight, width, 0, Wraps, false, Leading, 0);
        if ((_measured.Text, _measured.HasTags, _measured.Frame) == (_text, HasTags, frame)) return _measured.Size;
        var layout = TextShelf.Take(_text, HasTags, frame);
        _measured = (_text, HasTags, frame, layout.Size);
        TextShelf.Return(layout);
        return _measured.Size;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_text.Length == 0) return;
        var layout = Set(Width, Height);
        var top = (Height - layout.Size.Y) * Align.Down();
        var left = Width > 0 ? 0 : -layout.Size.X * Align.Across();
        var runs = layout.Runs;
        if (Outline is { } rim)
        {
            Rim.StrokeWidth = OutlineWidth * 2;
            Rim.Color = rim.Fade(alpha);
            for (var i = 0; i < runs.Count; i++) Put(canvas, runs[i], left, top + OutlineWidth / 2, layout.LetterSize, Rim);
        }
        for (var i = 0; i < runs.Count; i++)
        {
            Ink.Color = (layout.Styles[runs[i].Style].Color ?? Color).Fade(alpha);
            if (runs[i].Icon is { } icon)
            {
                Ink.Color = SKColors.White.Fade(alpha);
                icon.At(canvas, left + runs[i].X + runs[i].Width / 2, top + runs[i].Y, runs[i].Width, Ink);
            }
            else Put(canvas, runs[i], left, top, layout.LetterSize, Ink);
        }
    }

    protected override void OnDestroyed()
    {
        TextShelf.Return(_layout);
        _layout = null;
    }

    void IPressTarget.PointerDown(SKPoint at) => _press = FromScreen(at);

    void IPressTarget.PointerUp(SKPoint at, bool inside) { }

    void IPressTarget.Click()
    {
        var layout = Set(Width, Height);
        if (layout.LinkAt(_press.X, _press.Y - (Height - layout.Size.Y) * Align.Down()) is { } link) _linkClicked?.Invoke(link);
        else TextClicked?.Invoke();
    }

    static void Put(SKCanvas canvas, in TextRun run, float left, float top, float size, SKPaint paint)
    {
        if (run.Glyphs is { } glyphs) canvas.DrawText(glyphs, left + run.X, top + run.Y + size * Lettering.HalfCapital, paint);
    }

    /// <summary>The glyph runs for a room; kept until something changes.</summary>
    TextLayout Set(float width, float height)
    {
        var frame = new TextFrame(Size, Weight, width, height, Wraps, Shrinks && (width > 0 || height > 0), Leading, Align.Across());
        if (_layout is not null && _set == (_text, HasTags, frame)) return _layout;
        TextShelf.Return(_layout);
        _set = (_text, HasTags, frame);
        return _layout = TextShelf.Take(_text, HasTags, frame);
    }
}
