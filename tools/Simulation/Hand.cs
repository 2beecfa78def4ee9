/*
 * Turns clicks and key taps into pointer and key changes on a GameLoop, stepping it so that the
 * game can notice them. The gestures build on one another: ClickOn is PressOn and Release, and
 * PressOn begins with PointAt. Pressing and releasing the pointer take a frame each, while PointAt
 * and the key release that ends Tap take effect with the caller's next step.
 */
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Simulation;

/// <summary>Presses what is on the screen, as a player's mouse and keyboard do.</summary>
public static class Hand
{
    const double Frame = 1 / 60.0;

    /// <summary>
    /// The point lies at half the target's height; across is a share of its width, so 0.5 is the
    /// middle.
    /// </summary>
    public static void PointAt(this GameLoop loop, UiObject target, float across = 0.5f)
    {
        var at = target.ToScreenPoint(new(target.Width * across, target.Height / 2));
        loop.Pointer.Move(at.X, at.Y);
    }

    public static void PressOn(this GameLoop loop, UiObject target, float across = 0.5f)
    {
        loop.PointAt(target, across);
        loop.Pointer.Press();
        loop.Step(Frame);
    }

    public static void Release(this GameLoop loop)
    {
        loop.Pointer.Release();
        loop.Step(Frame);
    }

    public static void ClickOn(this GameLoop loop, UiObject target, float across = 0.5f)
    {
        loop.PressOn(target, across);
        loop.Release();
    }

    /// <param name="x">In pixels.</param>
    public static void ClickAt(this GameLoop loop, float x, float y)
    {
        loop.Pointer.Move(x, y);
        loop.Pointer.Press();
        loop.Step(Frame);
        loop.Release();
    }

    public static void Tap(this GameLoop loop, Key key)
    {
        loop.Keys.Press(key);
        loop.Step(Frame);
        loop.Keys.Release(key);
    }
}
