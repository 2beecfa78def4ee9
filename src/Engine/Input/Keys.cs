using System.Text;
using SkiaSharp;

namespace Quellor.Engine.Input;

public enum Key { None, Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, BackQuote, A, C, V, X, Other }

/// <param name="Repeats">Comes from a key that is held, not from a new press.</param>
/// <param name="LettersBefore">How much was typed before it in the same frame.</param>
public readonly record struct KeyPress(Key Key, bool Control = false, bool Shift = false, bool Repeats = false, int LettersBefore = 0);

/// <summary>The keyboard, and the text that the system's input method has finished.</summary>
public sealed class Keys
{
    readonly HashSet<Key> _held = [];
    readonly List<KeyPress> _pressed = [];
    readonly StringBuilder _text = new();
    int _taken;

    /// <summary>Presses of this frame in their order, with repeats while a key is held.</summary>
    public IReadOnlyList<KeyPress> Pressed => _pressed;

    /// <summary>Letters that the input method still composes.</summary>
    public string Composition { get; set; } = "";

    /// <summary>Where the player writes, in window pixels. The system's input method is at work only while this is set.</summary>
    public SKRect? WritingAt { get; set; }

    public bool IsDown(Key key) => _held.Contains(key);

    /// <summary>Whether a new press of the key came in this frame.</summary>
    public bool WentDown(Key key)
    {
        foreach (var press in _pressed)
            if (press.Key == key && !press.Repeats) return true;
        return false;
    }

    public void Press(Key key, bool control = false, bool shift = false)
    {
        // All unnamed keys share one value, so only the named ones can be told to repeat.
        var repeats = !_held.Add(key) && key != Key.Other;
        _pressed.Add(new KeyPress(key, control, shift, repeats, _text.Length));
    }

    public void Release(Key key) => _held.Remove(key);

    public void Type(string text) => _text.Append(text);

    /// <summary>
    /// What was typed in this frame and nobody has taken yet. A slow frame holds letters and the Enter after them: whoever acts on a press
    /// takes first what came before it.
    /// </summary>
    public string TakeText(KeyPress? until = null)
    {
        var end = until?.LettersBefore ?? _text.Length;
        if (end <= _taken) return "";
        var text = _text.ToString(_taken, end - _taken);
        _taken = end;
        return text;
    }

    internal void EndFrame()
    {
        _pressed.Clear();
        _text.Clear();
        _taken = 0;
    }
}
