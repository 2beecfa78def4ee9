using SkiaSharp;

namespace Quellor.Engine.Input;

public enum Key { None, Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, BackQuote, A, C, V, X, Other }

/// <param name="Repeats">Comes from a key that is held, not from a new press.</param>
/// <param name="Text">Letters that the input method has finished, instead of a key.</param>
public readonly record struct KeyPress(Key Key, bool Control = false, bool Shift = false, bool Repeats = false, string Text = "");

/// <summary>The keyboard, and the text that the system's input method has finished.</summary>
public sealed class Keys
{
    readonly HashSet<Key> _held = [];
    readonly List<KeyPress> _pressed = [];

    /// <summary>Presses and letters of this frame in their order, with repeats while a key is held.</summary>
    public IReadOnlyList<KeyPress> Pressed => _pressed;

    /// <summary>Letters that the input method still composes.</summary>
    public string Composition { get; set; } = "";

    /// <summary>Where the player writes, in window pixels. The system's input method is at work only while this is set.</summary>
    public SKRect? WritingAt { get; set; }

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
        _pressed.Add(new KeyPress(key, control, shift, repeats));
    }

    public void Release(Key key) => _held.Remove(key);

    public void Type(string text) => _pressed.Add(new KeyPress(Key.None, Text: text));

    internal void EndFrame() => _pressed.Clear();
}
