/*
 * Draws the time left of the timer it is given and sounds its last seconds. OnUpdate turns the
 * left time into whole seconds and lets Hurry switch light and music; Draw reads the timer again
 * for a smooth hand. The timer is asked for anew each time and may be null.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Modes;
using SkiaSharp;

namespace Quellor.Game.EventSeas;

/// <summary>The time of a trip. Its last ten seconds are seen and heard: the clock beats, the light reddens, the music hurries.</summary>
public sealed class EventClock(SKPoint place, Func<GameTimer?> timer) : UiObject
{
    const int HurrySeconds = 10, LastSeconds = 3;

    static readonly string[] Numbers = [.. Enumerable.Range(0, 100).Select(second => $"{second}")];

    readonly RunClock _clock = new();
    readonly HurryLight _light = new();
    float _whole;
    /// <summary>
    /// No second equals this, so the first one read is taken as new.
    /// </summary>
    int _told = int.MaxValue;
    bool _hurries;

    protected override void OnCreated() => (Anchor, BlocksTouches) = (Anchor.Fill, false);

    protected override void OnUpdate()
    {
        if (timer() is not { LeftTime: > 0 } running)
        {
            Hurry(false);
            return;
        }
        // The longest time seen stands for the full length, from which Draw takes the share that
        // is left.
        _whole = MathF.Max(_whole, running.LeftTime);
        // Rounded up: 9.2 seconds left count as 10, and 0.3 as 1.
        var left = (int)MathF.Ceiling(running.LeftTime);
        // Many frames share a second; one beat is enough for it.
        if (left == _told) return;
        _told = left;
        Hurry(left <= HurrySeconds);
        if (_hurries) AudioHelper.Play(left <= LastSeconds ? Fx.EFFECT_SEA_CLOCK_LAST : Fx.EFFECT_SEA_CLOCK);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var left = timer()?.LeftTime ?? 0;
        // Its beats fall on the seconds.
        var time = _hurries ? _whole - left : (float)(GameLoop.Current.Clock.UnscaledTime % 1000);
        // The light grows from 0 at ten seconds to 1 at none: 7.5 seconds left give 0.25.
        if (_hurries) _light.Draw(canvas, Bounds, time, 1 - left / HurrySeconds);
        _clock.Draw(canvas, place.X, place.Y, _whole > 0 ? left / _whole : 1, Numbers[Math.Clamp((int)MathF.Ceiling(left), 0, 99)], _hurries, time);
    }

    protected override void OnDestroyed()
    {
        Hurry(false);
        _clock.Dispose();
        _light.Dispose();
    }

    /// <summary>
    /// Acts on a change alone, so the alarm sounds once, and OnDestroyed can call it without
    /// knowing whether the music was hurried.
    /// </summary>
    void Hurry(bool hurries)
    {
        if (hurries == _hurries) return;
        _hurries = hurries;
        AudioHelper.HurryMusic(hurries);
        if (hurries) AudioHelper.Play(Fx.EFFECT_SECRETZONE_ALARM);
    }
}
