using SkiaSharp;

namespace Quellor.Engine.Input;

public enum PointerAction { Move, Down, Up, Wheel }

public readonly record struct PointerEvent(PointerAction Action, SKPoint At, float Wheel = 0);

/// <summary>
/// The mouse with its left button, or the first finger. Positions are window pixels from the top left corner, the way the window
/// reports them.
/// </summary>
public sealed class Pointer
{
    readonly List<PointerEvent> _events = [];

    public SKPoint Position { get; private set; }
    public bool IsDown { get; private set; }
    public bool WentDown { get; private set; }
    public bool WentUp { get; private set; }
    public bool Moved { get; private set; }

    internal IReadOnlyList<PointerEvent> Events => _events;

    public void Move(float x, float y)
    {
        Position = new SKPoint(x, y);
        Moved = true;
        _events.Add(new PointerEvent(PointerAction.Move, Position));
    }

    public void Press()
    {
        if (IsDown) return;
        IsDown = WentDown = true;
        _events.Add(new PointerEvent(PointerAction.Down, Position));
    }

    public void Release()
    {
        if (!IsDown) return;
        IsDown = false;
        WentUp = true;
        _events.Add(new PointerEvent(PointerAction.Up, Position));
    }

    /// <param name="steps">Notches of the wheel; positive when turned away from the player.</param>
    public void Turn(float steps) => _events.Add(new PointerEvent(PointerAction.Wheel, Position, steps));

    internal void EndFrame()
    {
        _events.Clear();
        WentDown = WentUp = Moved = false;
    }
}
