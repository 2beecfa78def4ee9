using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Engine.Ui;

/// <summary>
/// A press on what a short lock covers. To the player it is there to be pressed, so the press counts as soon as the lock is gone, if
/// the same control then still stands there. What costs something is never pressed late.
/// </summary>
sealed class KeptPress(GameLoop loop)
{
    /// <summary>Nobody waits longer for what they pressed.</summary>
    const double LongestSeconds = 1;

    Selectable? _control;
    string _words = "";
    SKPoint _at;
    double _until;
    bool _isReleased;
    int _presses;

    /// <summary>What is still coming into sight can't have been meant.</summary>
    /// <param name="isSeries">Like the second half of a double click: it only adds to a press that is kept already.</param>
    public void Begin(Selectable? control, SKPoint at, bool isSeries)
    {
        if (isSeries && control is not null && control == _control)
        {
            (_isReleased, _presses) = (false, _presses + 1);
            return;
        }
        if (isSeries) control = null;
        _control = control is { IsUsable: true, VisibleAlpha: > 0.98f, Cost.Length: 0 } ? control : null;
        (_words, _at, _until, _isReleased, _presses) = (control?.Wording ?? "", at, loop.Clock.UnscaledTime + LongestSeconds, false, 1);
    }

    public void Drop() => _control = null;

    public void Release(SKPoint at)
    {
        if (_control is { IsAlive: true } control && control.Contains(at)) _isReleased = true;
        else Drop();
    }

    /// <summary>Called in each frame.</summary>
    public void Run()
    {
        if (_control is not { } control || !_isReleased) return;
        if (loop.Screen.Hit(_at) is TouchLock && loop.Clock.UnscaledTime < _until) return;
        Drop();
        try
        {
            // Each press may change what stands there.
            for (var left = _presses; left > 0 && control.IsAlive && control.Wording == _words && loop.Screen.IsReachable(control); left--) control.Submit();
        }
        catch (Exception error)
        {
            Log.Error(nameof(KeptPress), error);
        }
    }
}
