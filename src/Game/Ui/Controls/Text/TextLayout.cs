/*
 * Sets a text into its frame once, in the constructor: Break cuts the letters into lines, Fit
 * makes them smaller or ends them with dots if the frame asks for it, and SetRuns turns the lines
 * into placed glyph runs and icons. Lines are index ranges into _letters, and the same indices
 * look up styles and icons in RichText, so a letter may be replaced but none put in or taken out.
 * TextShelf shares a finished layout among labels, counts them in Users, and disposes it when the
 * count falls to zero.
 */
using System.Globalization;
using System.Numerics;
using Quellor.Art.Core;

namespace Quellor.Game.Ui.Controls.Text;

/// <summary>What a text is set in. A width of 0 means: as wide as it gets.</summary>
readonly record struct TextFrame(float Size, Weight Weight, float Width, float Height, bool Wraps, bool Shrinks, float Leading, float Across);

/// <summary>A text cut into lines and finished glyph runs, ready to be drawn many times.</summary>
sealed class TextLayout : IDisposable
{
    const float IconSize = 1.15f;

    readonly List<TextRun> _runs = [];
    readonly List<(int From, int To, float Width)> _lines = [];
    readonly RichText _text;
    readonly TextFrame _frame;
    /// <summary>
    /// Starts as the letters of _text; Shorten writes dots into this copy only, so _text still
    /// knows where each icon was.
    /// </summary>
    string _letters;
    float _size;

    public TextLayout(RichText text, TextFrame frame)
    {
        (_text, _letters, _frame, _size) = (text, text.Letters, frame, frame.Size);
        Break();
        if (frame.Shrinks) Fit();
        SetRuns();
        Size = new Vector2(MathF.Ceiling(Widest), _lines.Count * LineHeight);
    }

    /// <summary>The labels that show it, and the shelf; see <see cref="TextShelf"/>.</summary>
    public int Users { get; set; }

    public IReadOnlyList<TextRun> Runs => _runs;
    public IReadOnlyList<TextStyle> Styles => _text.Styles;
    public Vector2 Size { get; }
    public float LetterSize => _size;
    public int LineCount => _lines.Count;

    float LineHeight => _size * _frame.Leading;

    float Widest
    {
        get
        {
            var widest = 0f;
            foreach (var line in _lines) widest = MathF.Max(widest, line.Width);
            return widest;
        }
    }

    /// <summary>
    /// Half a unit of tolerance keeps rounding from shrinking a text that fits. Height counts only
    /// for wrapped text of two or more lines, so a single line is never too tall.
    /// </summary>
    bool IsTooLarge => _frame.Width > 0 && Widest > _frame.Width + 0.5f || _frame is { Wraps: true, Height: > 0 } && _lines.Count > 1 && _lines.Count * LineHeight > _frame.Height + 0.5f;

    public string? LinkAt(float x, float y)
    {
        foreach (var run in _runs)
            if (_text.Styles[run.Style].Link is { } link && x >= run.X && x <= run.X + run.Width && MathF.Abs(y - run.Y) <= LineHeight / 2) return link;
        return null;
    }

    public void Dispose()
    {
        foreach (var run in _runs) run.Glyphs?.Dispose();
    }

    /// <summary>Smaller letters first, down to the smallest readable ones; then the end is cut off.</summary>
    void Fit()
    {
        // Without wrapping the size can be worked out from the widest line in one go; the loop
        // below then goes down in steps of one, as wrapped lines break differently at each size.
        if (!_frame.Wraps && IsTooLarge) Resize(LineRules.Shrink(_size, Widest, _frame.Width));
        while (IsTooLarge && _size > Words.Smallest) Resize(MathF.Max(Words.Smallest, _size - 1));
        if (!IsTooLarge) return;
        // A height of 50 with lines of 24 leaves room for 2; one line stays even if the frame is
        // lower than that.
        var room = _frame is { Wraps: true, Height: > 0 } ? Math.Max(1, (int)(_frame.Height / LineHeight)) : _lines.Count;
        if (_lines.Count > room)
        {
            _lines.RemoveRange(room, _lines.Count - room);
            // The last line left gets its dots even if it is short, because text after it was
            // dropped.
            Shorten(room - 1, always: true);
        }
        for (var i = 0; i < _lines.Count; i++) Shorten(i, always: false);
    }

    void Resize(float size)
    {
        _size = size;
        Break();
    }

    void Shorten(int index, bool always)
    {
        var (from, to, width) = _lines[index];
        if (!always && width <= _frame.Width + 0.5f) return;
        var dots = Measure("…");
        while (to > from && (Measure(from, to) + dots > _frame.Width || _letters[to - 1] == ' ')) to = CutAt(from, to - 1);
        // The dots take the place of the letter after the last one that stays; it is never shown.
        if (to >= _letters.Length) to = CutAt(from, _letters.Length - 1);
        // One letter is swapped for one sign, so the length stays the same and the ranges of the
        // other lines and the style indices still hold.
        _letters = string.Concat(_letters.AsSpan(0, to), "…", _letters.AsSpan(to + 1));
        _lines[index] = (from, to + 1, Measure(from, to + 1));
    }

    int CutAt(int from, int limit) => from + LineRules.CutAt(_letters.AsSpan(from), limit - from);

    void Break()
    {
        _lines.Clear();
        // The comparison includes the length itself, so an empty text still makes one line, and a
        // text that ends with a line break gets an empty last one.
        for (var from = 0; from <= _letters.Length;)
        {
            var end = _letters.IndexOf('\n', from);
            if (end < 0) end = _letters.Length;
            if (_frame.Wraps && _frame.Width > 0) BreakParagraph(from, end);
            else AddLine(from, end);
            from = end + 1;
        }
    }

    void BreakParagraph(int from, int end)
    {
        var lineStart = from;
        for (var at = from; at < end;)
        {
            var next = at + 1;
            while (next < end && !LineRules.CanBreakBetween(_letters[next - 1], _letters[next])) next++;
            var word = next;
            while (word > at && _letters[word - 1] == ' ') word--;
            // The word is measured without the spaces behind it, so these may hang over the edge
            // without forcing a break. The first word of a line never breaks here; the loop below
            // cuts it if it is too long.
            if (at > lineStart && Measure(lineStart, word) > _frame.Width)
            {
                AddLine(lineStart, at);
                lineStart = at;
            }
            // A word longer than the line is cut where it must be.
            while (next - at > 1 && Measure(at, word) > _frame.Width)
            {
                var cut = at + 1;
                while (cut < word - 1 && Measure(at, cut + 1) <= _frame.Width) cut++;
                cut = CutAt(at, cut);
                // If CutAt finds no place to cut, one whole text element is taken, so that the
                // loop moves on and no combined sign is split.
                if (cut == at) cut += StringInfo.GetNextTextElementLength(_letters.AsSpan(at));
                if (cut >= word) break;
                AddLine(lineStart, cut);
                lineStart = at = cut;
            }
            at = next;
        }
        AddLine(lineStart, end);
    }

    void AddLine(int from, int to)
    {
        while (to > from && _letters[to - 1] == ' ') to--;
        _lines.Add((from, to, Measure(from, to)));
    }

    /// <summary>
    /// Spaces at the end count for nothing. Letters between icons are measured as one string, and
    /// each icon adds 1.15 times the letter size.
    /// </summary>
    float Measure(int from, int to)
    {
        while (to > from && _letters[to - 1] == ' ') to--;
        var width = 0f;
        for (var at = from; at < to;)
        {
            var end = at;
            if (_letters[at] == RichText.IconMark)
            {
                width += _size * IconSize;
                at++;
                continue;
            }
            while (end < to && _letters[end] != RichText.IconMark) end++;
            width += Measure(_letters[at..end]);
            at = end;
        }
        return width;
    }

    float Measure(string text) => Lettering.Measure(text, _size, _frame.Weight);

    void SetRuns()
    {
        var icon = 0;
        // Moves only forwards, as the lines follow each other in the text. It reads _text.Letters
        // because dots may have replaced an icon in _letters, and that icon must still be counted
        // to keep the later ones matched.
        var scanned = 0;
        for (var i = 0; i < _lines.Count; i++)
        {
            var (from, to, width) = _lines[i];
            // Across shares out the free space: a line of 120 in a width of 200 starts at 40 for
            // 0.5, and at 80 for 1. Without a set width the widest line takes its place.
            var x = _frame.Width > 0 ? (_frame.Width - width) * _frame.Across : (Widest - width) * _frame.Across;
            // The middle of the line, which is why LinkAt accepts half a line height above and
            // below it.
            var y = (i + 0.5f) * LineHeight;
            for (var at = from; at < to;)
            {
                // Icons are counted through the whole text, whichever part of it is shown.
                for (; scanned < at; scanned++)
                    if (_text.Letters[scanned] == RichText.IconMark) icon++;
                var style = _text.StyleAt(at);
                if (_letters[at] == RichText.IconMark)
                {
                    _runs.Add(new TextRun(null, TextIcons.Find(_text.Icons[icon]), style, x, y, _size * IconSize));
                    x += _size * IconSize;
                    at++;
                    continue;
                }
                var end = at + 1;
                while (end < to && _text.StyleAt(end) == style && _letters[end] != RichText.IconMark) end++;
                x = SetLetters(_letters[at..end], style, x, y);
                at = end;
            }
        }
    }

    float SetLetters(string text, int style, float x, float y)
    {
        foreach (var letters in Lettering.Runs(text, _size, _frame.Weight))
        {
            var width = letters.Width;
            // Letters without glyphs make no run, but their width still moves on what follows.
            if (letters.CreateGlyphs() is { } glyphs) _runs.Add(new TextRun(glyphs, null, style, x, y, width));
            x += width;
        }
        return x;
    }
}
