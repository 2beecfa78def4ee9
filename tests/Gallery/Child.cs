using Quellor.Engine;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Gallery;

/// <summary>
/// Plays like an impatient child: presses whatever can be reached, drags, types, turns the wheel and hits Escape. The same number
/// leads to the same presses. What the log calls an error is kept, with what was pressed before it.
/// </summary>
public sealed class Child : IDisposable
{
    readonly GameLoop _loop;
    readonly Random _dice;
    readonly List<Selectable> _controls = [];
    readonly (LogLevel Level, LogSink Sink) _log = (Log.Level, Log.Sink);
    int _presses;

    public Child(GameLoop loop, int number)
    {
        (_loop, _dice) = (loop, new Random(number));
        (Log.Level, Log.Sink) = (LogLevel.Error, Note);
    }

    public List<string> Errors { get; } = [];

    public string LastPress { get; private set; } = "nothing";

    /// <summary>Presses after which nothing could be reached, one after the other.</summary>
    public int Stuck { get; private set; }

    public void Dispose() => (Log.Level, Log.Sink) = _log;

    public void Press()
    {
        _controls.Clear();
        foreach (var root in _loop.Stage.Roots) root.GetAllInChildren(_controls);
        _controls.RemoveAll(c => !c.IsUsable || !_loop.Screen.IsReachable(c));
        Stuck = _controls.Count == 0 ? Stuck + 1 : 0;
        if (_controls.Count > 0) Press(_controls[_dice.Next(_controls.Count)]);
        if (++_presses % 10 == 0)
        {
            _loop.Keys.Press(Key.Escape);
            _loop.Keys.Release(Key.Escape);
        }
        _loop.Run(0.1 + _dice.NextDouble() * 0.4);
    }

    static SKPoint Middle(Selectable control) => control.ToScreenPoint(new(control.Width / 2, control.Height / 2));

    void Press(Selectable control)
    {
        LastPress = $"{control.Parent?.Parent?.Name}/{control.Parent?.Name}/{control.Name}";
        var at = Middle(control);
        _loop.Pointer.Move(at.X, at.Y);
        _loop.Pointer.Press();
        _loop.Step(1 / 60.0);
        if (_dice.Next(5) == 0) _loop.Pointer.Move(at.X + _dice.Next(-200, 200), at.Y + _dice.Next(-200, 200));
        _loop.Keys.Type("a海");
        _loop.Step(1 / 60.0);
        _loop.Pointer.Release();
        if (_dice.Next(4) == 0) _loop.Pointer.Turn(_dice.Next(-3, 4));
    }

    void Note(LogLevel level, string line)
    {
        if (level >= LogLevel.Error) Errors.Add($"After {LastPress}: {line}");
    }
}
