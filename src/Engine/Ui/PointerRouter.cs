/*
 * Run goes through the frame's pointer events in order and then looks at what lies below the
 * pointer at the end. A press remembers the object hit and the nearest press target above it;
 * moves may hand that press to a drag target, and the release ends both and decides on the click.
 * PressGuard judges each press and KeptPress holds those made on a lock, so both must hear of
 * presses and releases along the way. When input is disabled, events are not handled and whatever
 * was under way is cancelled.
 */
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>Turns what the pointer does into presses, clicks, hovering, drags and wheel turns of the objects below it.</summary>
sealed class PointerRouter(GameLoop loop)
{
    /// <summary>Units by which a drag moves at least; one that takes the press from a button has to mean it: about half a centimetre.</summary>
    const float Drag = 8, DragOffButton = 18;

    readonly PressGuard _guard = new();
    readonly KeptPress _kept = new(loop);
    IPressTarget? _pressed;
    IHoverTarget? _hovered;
    IDragTarget? _dragged;
    /// <summary>
    /// Set only between press and release, so a move without a press can't start a drag.
    /// </summary>
    UiObject? _hit;
    SKPoint _from;

    public void Run(bool enabled)
    {
        var events = loop.Pointer.Events;
        if (!enabled)
        {
            // A double click may begin here and end when the screen answers again.
            if (loop.Pointer.WentDown) Allows(null, loop.Pointer.Position);
            _kept.Drop();
            Cancel();
            return;
        }
        // Each event has its own try, so a handler that throws doesn't cost the events after it.
        for (var i = 0; i < events.Count; i++)
            try
            {
                Handle(events[i]);
            }
            catch (Exception error)
            {
                Log.Error(nameof(PointerRouter), error);
            }
        // Comes after the events, so a release from this frame already counts, and before the hit
        // test, because a late press may change what lies below.
        _kept.Run();
        var below = loop.Screen.Hit(loop.Pointer.Position);
        Hover(below);
        var target = Seen(below, loop.Pointer.Position);
        // What is noted here is what the guard compares the next frame's presses with.
        _guard.Watch(target, loop.Pointer.Moved, _pressed is not null && ReferenceEquals(target, _pressed), loop.Clock.UnscaledTime);
    }

    void Handle(PointerEvent now)
    {
        switch (now.Action)
        {
            case PointerAction.Down:
                _hit = loop.Screen.Hit(now.At);
                _from = now.At;
                _pressed = Target<IPressTarget>(_hit);
                var seen = Seen(_hit, now.At);
                // Asked even when nothing was hit, because the guard also records the time and
                // place of the press; IsSeries, read below, is set by this call.
                var isAllowed = Allows(seen, now.At);
                if (!isAllowed) _pressed = null;
                _kept.Begin(isAllowed && _hit is TouchLock { KeepsPress: true } ? seen as Selectable : null, now.At, _guard.IsSeries);
                if (_pressed as UiObject != loop.Screen.Focus) loop.Screen.Focus = null;
                _pressed?.PointerDown(now.At);
                break;
            case PointerAction.Move when _dragged is { } dragged:
                dragged.Drag(now.At);
                break;
            case PointerAction.Move when _hit is not null && Moved(now.At) > Drag:
                StartDrag(now.At);
                break;
            case PointerAction.Up:
                Release(now.At);
                break;
            case PointerAction.Wheel:
                Target<IWheelTarget>(loop.Screen.Hit(now.At))?.Wheel(now.Wheel);
                break;
        }
    }

    void StartDrag(SKPoint at)
    {
        // Searches from the hit object up to the root. If another control is pressed, a drag of 10
        // units gets here but takes nothing over; the next move tries again until it exceeds 18.
        for (SceneObject? above = _hit; above is not null; above = above.Parent)
            if (above is IDragTarget target && (_pressed is null || ReferenceEquals(_pressed, target) || Moved(at) > DragOffButton) && target.WantsDrag(_from, at))
            {
                // What is dragged itself stays pressed until it is let go.
                if (!ReferenceEquals(_pressed, target))
                {
                    _pressed?.PointerUp(at, inside: false);
                    _pressed = null;
                }
                _dragged = target;
                // The drag starts where the press began and is then moved to the present place, so
                // the distance covered before the threshold isn't lost.
                target.DragStart(_from);
                target.Drag(at);
                return;
            }
    }

    float Moved(SKPoint at) => SKPoint.Distance(_from, at) / loop.Screen.Scale;

    void Release(SKPoint at)
    {
        // Cleared before any callback runs, so one that throws leaves no press or drag behind.
        var (pressed, dragged) = (_pressed, _dragged);
        (_pressed, _dragged, _hit) = (null, null, null);
        _kept.Release(at);
        dragged?.DragEnd(at);
        if (pressed is null or SceneObject { IsAlive: false }) return;
        var inside = ReferenceEquals(Target<IPressTarget>(loop.Screen.Hit(at)), pressed);
        // The release itself may change what the control says.
        var isUnchanged = _guard.IsUnchanged(pressed);
        pressed.PointerUp(at, inside);
        // A control that was dragged itself is still pressed here, so the drag has to be ruled out
        // as well.
        if (inside && dragged is null && isUnchanged) pressed.Click();
    }

    bool Allows(IPressTarget? target, SKPoint at) => _guard.Allows(target, at, loop.Screen.Scale, loop.Clock.UnscaledTime);

    /// <summary>What the player believes to press: a lock can't be seen, and what lies below it isn't new when the lock goes.</summary>
    IPressTarget? Seen(UiObject? hit, SKPoint at) => Target<IPressTarget>(hit is TouchLock ? loop.Screen.Hit(at, throughLocks: true) : hit);

    /// <summary>
    /// Ends a press without a click: the control is told that the pointer was let go outside it.
    /// </summary>
    void Cancel()
    {
        var (pressed, dragged) = (_pressed, _dragged);
        (_pressed, _dragged, _hit) = (null, null, null);
        dragged?.DragEnd(loop.Pointer.Position);
        pressed?.PointerUp(loop.Pointer.Position, inside: false);
        Hover(null);
    }

    void Hover(UiObject? hit)
    {
        loop.Screen.Hovered = hit;
        var target = Target<IHoverTarget>(hit);
        if (ReferenceEquals(target, _hovered)) return;
        var left = _hovered;
        // Stored before the calls, so that a throwing handler isn't told of the same change again
        // in the next frame.
        _hovered = target;
        if (left is not SceneObject { IsAlive: false }) left?.PointerExit();
        target?.PointerEnter();
    }

    static T? Target<T>(UiObject? hit) where T : class
    {
        for (SceneObject? above = hit; above is not null; above = above.Parent)
            if (above is T target) return target;
        return null;
    }
}
