namespace Quellor.Engine.Input;

/// <summary>A line of text being written: caret, selection and what the keys do to them. Places count letters from the start.</summary>
public sealed class TextEditor
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    /// <summary>The other end of the selection; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; }

    /// <summary>In letters as the player counts them. 0: as long as one likes.</summary>
    public int MaxLength { get; set; }

    public int Letters => Count(Text);

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string Selection => Text[SelectionStart..SelectionEnd];

    public void Set(string text)
    {
        Text = Clean(text);
        if (MaxLength > 0) Text = Cut(Text, MaxLength);
        Caret = Anchor = Text.Length;
    }

    /// <summary>Writes over the selection, as far as there is room.</summary>
    public void Insert(string text)
    {
        text = Clean(text);
        if (MaxLength > 0) text = Cut(text, Math.Max(0, MaxLength - (Letters - Count(Selection))));
        var start = SelectionStart;
        Text = string.Concat(Text.AsSpan(0, start), text, Text.AsSpan(SelectionEnd));
        Caret = Anchor = start + text.Length;
    }

    public void MoveTo(int place, bool selects = false)
    {
        place = Math.Clamp(place, 0, Text.Length);
        // Between the two halves of one sign there is no place for the caret.
        if (place > 0 && place < Text.Length && char.IsLowSurrogate(Text[place])) place--;
        Caret = place;
        if (!selects) Anchor = place;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    /// <summary>Does what a key does in a line of text. False when it does nothing there.</summary>
    public bool Press(KeyPress press, Clipboard clipboard)
    {
        switch (press.Key)
        {
            case Key.Left when HasSelection && !press.Shift: MoveTo(SelectionStart); break;
            case Key.Right when HasSelection && !press.Shift: MoveTo(SelectionEnd); break;
            case Key.Left: MoveTo(Step(-1, press.Control), press.Shift); break;
            case Key.Right: MoveTo(Step(1, press.Control), press.Shift); break;
            case Key.Home: MoveTo(0, press.Shift); break;
            case Key.End: MoveTo(Text.Length, press.Shift); break;
            case Key.Backspace: Delete(-1, press.Control); break;
            case Key.Delete: Delete(1, press.Control); break;
            case Key.A when press.Control: SelectAll(); break;
            case Key.C when press.Control: Copy(clipboard); break;
            case Key.X when press.Control:
                Copy(clipboard);
                if (HasSelection) Insert("");
                break;
            case Key.V when press.Control: Insert(clipboard.Text); break;
            default: return false;
        }
        return true;
    }

    void Copy(Clipboard clipboard)
    {
        if (HasSelection) clipboard.Text = Selection;
    }

    void Delete(int direction, bool wholeWord)
    {
        if (!HasSelection) MoveTo(Step(direction, wholeWord), selects: true);
        Insert("");
    }

    int Step(int direction, bool wholeWord)
    {
        var at = Caret;
        if (!wholeWord)
        {
            at += direction;
            if (at > 0 && at < Text.Length && char.IsLowSurrogate(Text[at])) at += direction;
            return Math.Clamp(at, 0, Text.Length);
        }
        if (direction > 0)
        {
            while (at < Text.Length && Text[at] != ' ') at++;
            while (at < Text.Length && Text[at] == ' ') at++;
        }
        else
        {
            while (at > 0 && Text[at - 1] == ' ') at--;
            while (at > 0 && Text[at - 1] != ' ') at--;
        }
        return at;
    }

    /// <summary>A pasted text may hold line breaks and other signs that no line can show.</summary>
    static string Clean(string text) => text.Any(char.IsControl) ? string.Concat(text.ReplaceLineEndings(" ").Where(c => !char.IsControl(c))) : text;

    static int Count(string text) => text.EnumerateRunes().Count();

    static string Cut(string text, int letters)
    {
        var end = 0;
        foreach (var letter in text.EnumerateRunes().Take(letters)) end += letter.Utf16SequenceLength;
        return text[..Math.Min(end, text.Length)];
    }
}
