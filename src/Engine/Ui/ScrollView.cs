/*
 * Moves one clipped child by a single offset, the position, which runs from 0 to the length that
 * doesn't fit. A drag sets the position directly and gathers velocity on the way, while the wheel
 * changes only the velocity. Once no drag holds, OnUpdate glides by that velocity or springs back
 * from beyond an end. Arrange turns the position into the child's place during layout.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>A window on contents that are longer than it is. They follow the pointer, glide on and spring back at their ends.</summary>
public class ScrollView : UiObject, IDragTarget, IWheelTarget
{
    /// <summary>
    /// Slowing is the share of the velocity left after one second; below Still, in units a second,
    /// a glide ends.
    /// </summary>
    const float WheelStep = 110, Slowing = 0.08f, SpringSpeed = 16, Still = 8;

    UiObject _content = null!;
    float _position, _velocity, _grip;
    bool _dragged;

    public ScrollView()
    {
        (TakesTouches, Clips) = (true, true);
        Content = new UiObject("Content");
    }

    /// <summary>What is scrolled. A column that fits its height, for instance.</summary>
    public UiObject Content
    {
        get => _content;
        set
        {
            if (_content == value) return;
            // The view owns its content: what is replaced gets destroyed, so it can't be used
            // again. In the constructor there is none yet.
            _content?.Destroy();
            _content?.SetParent(null);
            _content = value;
            AddChild(value);
        }
    }

    public bool IsHorizontal { get; init; }

    /// <summary>How far the contents are scrolled, in units.</summary>
    public float Position
    {
        get => _position;
        set
        {
            // Not clamped, since a drag may pass the ends. FromScreen gives NaN when this has no
            // area on the screen; the last place then stays.
            if (!float.IsNaN(value)) _position = value;
        }
    }

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Factor
    {
        get => LastPosition > 0 ? Math.Clamp(_position / LastPosition, 0, 1) : 0;
        set => Stop(Math.Clamp(value, 0, 1) * LastPosition);
    }

    public float ViewLength => IsHorizontal ? Width : Height;
    public virtual float ContentLength => IsHorizontal ? _content.Width : _content.Height;
    public float LastPosition => MathF.Max(0, ContentLength - ViewLength);

    /// <summary>Goes to a place at once and stays there.</summary>
    public void Stop(float position)
    {
        _velocity = 0;
        Position = Math.Clamp(position, 0, LastPosition);
    }

    bool IDragTarget.WantsDrag(SKPoint from, SKPoint to)
    {
        var (across, down) = (MathF.Abs(to.X - from.X), MathF.Abs(to.Y - from.Y));
        return LastPosition > 0 && (IsHorizontal ? across > down : down > across);
    }

    void IDragTarget.DragStart(SKPoint at)
    {
        (_dragged, _velocity) = (true, 0);
        // The point of the contents under the pointer; Drag keeps it there.
        _grip = Along(at) + _position;
    }

    void IDragTarget.Drag(SKPoint at)
    {
        var wanted = _grip - Along(at);
        var inside = Math.Clamp(wanted, 0, LastPosition);
        // Beyond the ends the contents follow with less and less will.
        var beyond = wanted - inside;
        // With a view of 400, a pull of 200 beyond the end shows as 50; however long the pull, it
        // stays below a quarter of the view.
        wanted = inside + beyond / (1 + MathF.Abs(beyond) / MathF.Max(1, ViewLength) * 2) * 0.5f;
        var seconds = (float)Math.Max(0.001, GameLoop.Current.Clock.UnscaledDelta);
        // Blends in 40% of the newest speed, so one jerky frame doesn't decide the glide.
        _velocity += ((wanted - _position) / seconds - _velocity) * 0.4f;
        Position = wanted;
    }

    void IDragTarget.DragEnd(SKPoint at) => _dragged = false;

    void IWheelTarget.Wheel(float steps)
    {
        // The glide covers about this much in all.
        var way = -steps * WheelStep;
        if (_velocity * way < 0) _velocity = 0;
        // A glide covers velocity / -ln(Slowing) in all, so this adds about 278 for 110 units.
        _velocity -= way * MathF.Log(Slowing);
    }

    protected override void OnUpdate()
    {
        var clock = GameLoop.Current.Clock;
        var pointer = GameLoop.Current.Pointer;
        if (pointer.WentDown && Contains(pointer.Position)) _velocity = 0;
        var seconds = (float)clock.UnscaledDelta;
        if (_dragged)
        {
            // A hand that holds still takes the swing out.
            if (!pointer.Moved) _velocity *= MathF.Pow(0.001f, seconds);
            return;
        }
        var end = Math.Clamp(_position, 0, LastPosition);
        if (end != _position)
        {
            _velocity = 0;
            // Exponential, so the frame rate doesn't matter: at 60 frames a second about 77% of
            // the overshoot is left after each.
            var left = (_position - end) * MathF.Exp(-SpringSpeed * seconds);
            Position = MathF.Abs(left) < 0.5f ? end : end + left;
        }
        else if (_velocity != 0)
        {
            var slower = _velocity * MathF.Pow(Slowing, seconds);
            // The exact distance covered while the velocity decays to its new value, not velocity
            // times seconds.
            var way = (slower - _velocity) / MathF.Log(Slowing);
            _velocity = MathF.Abs(slower) < Still ? 0 : slower;
            Position = Math.Clamp(_position + way, 0, LastPosition);
        }
    }

    /// <summary>
    /// A drag cut off here would otherwise keep OnUpdate from gliding and springing.
    /// </summary>
    protected override void OnDisabled() => (_dragged, _velocity) = (false, 0);

    protected override void Arrange()
    {
        if (IsHorizontal)
        {
            _content.Anchor = Anchor.LeftStrip;
            _content.AnchoredPosition = new Vector2(-_position, 0);
        }
        else
        {
            // Anchored positions grow upwards, so a positive one lifts the contents and shows what
            // lies further down.
            _content.Anchor = Anchor.TopStrip;
            _content.AnchoredPosition = new Vector2(0, _position);
        }
    }

    float Along(SKPoint at)
    {
        var point = FromScreen(at);
        return IsHorizontal ? point.X : point.Y;
    }
}
