/*
 * Puts a touch lock over the screen at once and brings up a moving icon, at once or after a delay.
 * Play cancels the delay of an earlier call through the shared token source and starts its own, so
 * the latest call decides when the icon comes. Stop cancels that delay, hides both children and
 * ends the icon's tweens.
 */
using System.Numerics;
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;

namespace Quellor.Game.Navigation;

/// <summary>
/// Blocks the screen while the game waits for its server. Not counted: one <see cref="Stop"/> ends it, however often it was played.
/// </summary>
public sealed class NetworkProgressController : UiObject
{
    const double LazySeconds = 2;

    readonly UiObject _backgroundObject, _iconObject;
    CancellationTokenSource? _cts;

    public NetworkProgressController()
    {
        Anchor = Anchor.Fill;
        Children =
        [
            _backgroundObject = new TouchLock { Name = "Background" },
            _iconObject = new Picture((canvas, area) => SystemIcons.Lifebuoy.At(canvas, area.MidX, area.MidY, area.Width))
            {
                Name = "Icon", SizeDelta = new(110, 110), Active = false,
            },
        ];
    }

    public bool EnableRotate { get; set; } = true;
    public bool EnablePunchScale { get; set; }

    /// <param name="lazy">Short waits stay without an icon: it comes after two seconds.</param>
    public void Play(bool lazy = true)
    {
        _backgroundObject.Active = true;
        _cts?.Cancel();
        _cts = new CancellationTokenSource();
        ShowIconAsync(lazy, _cts.Token).Forget();
    }

    public void Stop()
    {
        // Cancelled before the icon is hidden, so that a delay still running does not bring it up
        // afterwards.
        _cts?.Cancel();
        _cts = null;
        _iconObject.Active = false;
        _backgroundObject.Active = false;
        GameLoop.Current.Tweens.Kill(_iconObject);
    }

    protected override void OnDestroyed() => _cts?.Cancel();

    async Task ShowIconAsync(bool lazy, CancellationToken token)
    {
        // Unscaled, so the two seconds also pass while game time is slowed or halted.
        if (lazy) await Frame.DelayUnscaled(LazySeconds, token);
        _iconObject.Active = true;
        Animate();
    }

    void Animate()
    {
        // A punch killed in mid-swing may leave another scale behind.
        _iconObject.Scale = Vector2.One;
        if (EnableRotate)
            Tweens.Value(0, -360, 1, angle => _iconObject.Rotation = angle).With(Easing.Linear).Times(-1).Unscaled().On(_iconObject, "rotation");
        if (EnablePunchScale) Tweens.Punch(_iconObject, 0.3f, 1, swings: 2).Times(-1).Unscaled();
    }
}
