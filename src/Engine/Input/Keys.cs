using System.Text;

namespace Quellor.Engine.Input;

public enum Key { None, Escape, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, BackQuote, A, C, V, X, Other }

/// <summary>The keyboard, and the text that the system's input method has finished.</summary>
public sealed class Keys
{
    readonly HashSet<Key> _held = [];
    readonly List<(Key Key, bool Control, bool Shift)> _pressed = [];
    readonly StringBuilder _text = new();

    /// <summary>Presses of this frame in their order, with repeats while a key is held.</summary>
    public IReadOnlyList<(Key Key, bool Control, bool Shift)> Pressed => _pressed;

    /// <summary>What was typed in this frame.</summary>
    public string Text => _text.Length == 0 ? "" : _text.ToString();

    /// <summary>Letters that the input method still composes.</summary>
    public string Composition { get; set; } = "";

    public bool IsDown(Key key) => _held.Contains(key);

    public bool WentDown(Key key)
    {
        foreach (var press in _pressed)
            if (press.Key == key) return true;
        return false;
    }

    public void Press(Key key, bool control = false, bool shift = false)
    {
        _held.Add(key);
        _pressed.Add((key, control, shift));
    }

    public void Release(Key key) => _held.Remove(key);

    public void Type(string text) => _text.Append(text);

    internal void EndFrame()
    {
        _pressed.Clear();
        _text.Clear();
    }
}
