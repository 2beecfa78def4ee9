/*
 * Goes through the key presses of the loop in order: Tab moves the focus, anything else goes to
 * the focused control if it is usable. The stops are gathered anew for each Tab by walking the
 * stage's trees, so their order is parent before children.
 */
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Ui;

/// <summary>Hands the keyboard to the control that has the focus, and moves the focus with Tab.</summary>
sealed class FocusRouter(GameLoop loop)
{
    readonly List<Selectable> _stops = [];

    public void Run()
    {
        var presses = loop.Keys.Pressed;
        for (var i = 0; i < presses.Count; i++)
            try
            {
                if (presses[i].Key == Key.Tab) Move(presses[i].Shift ? -1 : 1);
                else if (loop.Screen.Focus is Selectable { IsUsable: true } control) control.OnKey(presses[i]);
            }
            catch (Exception error)
            {
                // Caught for each press, so one failing control doesn't cost the presses after it.
                Log.Error(nameof(FocusRouter), error);
            }
    }

    void Move(int step)
    {
        _stops.Clear();
        foreach (var root in loop.Stage.Roots) Collect(root);
        if (_stops.Count == 0) return;
        var now = loop.Screen.Focus is Selectable focus ? _stops.IndexOf(focus) : -1;
        // Wraps at both ends: of three stops, back from 0 is (0 - 1 + 3) % 3 = 2.
        var next = now < 0 ? step > 0 ? 0 : _stops.Count - 1 : (now + step + _stops.Count) % _stops.Count;
        loop.Screen.Focus = _stops[next];
        _stops.Clear();
    }

    void Collect(SceneObject at)
    {
        if (!at.Active) return;
        if (at is Selectable { IsUsable: true, TakesTouches: true } control && loop.Screen.IsReachable(control)) _stops.Add(control);
        foreach (var child in at.Children) Collect(child);
    }
}
