/*
 * Paints a picture of the sea on a worker and fades it in over a dark fill. Open keeps the kit and
 * starts PaintAsync, which leaves the finished picture in _sea; until then Draw has only the dark
 * to show. OnUpdate asks for a new picture when the screen size no longer matches. Close drops kit
 * and picture, so a painting still under way is disposed when it comes back.
 */
using Quellor.Art.Core;
using Quellor.Art.Gear;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.Foundation;
using SkiaSharp;
using Sea = Quellor.Art.Scene.NightWatch;

namespace Quellor.Game.Lobby.NightWatch;

/// <summary>The still sea of the night watch. It rises out of the dark once a worker has painted it.</summary>
sealed class NightSeaView : UiObject
{
    const float DawnSeconds = 0.8f;

    static readonly SKColor Dark = Theme.Night.Sink(0.6f);

    readonly SKPaint _veil = new();
    AnglerKit? _kit;
    Sea? _sea;
    System.Numerics.Vector2 _paintedFor;
    float _sight;
    double _time;

    public NightSeaView() => (Anchor, IsOpaque) = (Anchor.Fill, true);

    public void Open(AnglerKit kit)
    {
        (_kit, _sight, _paintedFor) = (kit, 0, default);
        PaintAsync().Forget();
    }

    public void Close()
    {
        _kit = null;
        _sea?.Dispose();
        _sea = null;
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // With alpha 1 and _sight 0.25 the dark is drawn in full and the sea in a layer at a
        // quarter over it; at 1 both the fill and the layer are left out.
        var sight = alpha * _sight;
        if (_sea is null || sight < 1)
        {
            _veil.Color = Dark.Fade(alpha);
            canvas.DrawRect(Bounds, _veil);
        }
        if (_sea is null) return;
        if (sight < 1)
        {
            _veil.Color = SKColors.White.Fade(sight);
            canvas.SaveLayer(_veil);
        }
        _sea.Draw(canvas, (float)_time);
        if (sight < 1) canvas.Restore();
    }

    protected override void OnUpdate()
    {
        _time += GameLoop.Current.Clock.UnscaledDelta;
        if (_sea is not null && _paintedFor != GameLoop.Current.Screen.Size) PaintAsync().Forget();
    }

    protected override void OnDestroyed()
    {
        Close();
        _veil.Dispose();
    }

    async Task PaintAsync()
    {
        if (_kit is not { } kit) return;
        // Noted before the wait, so that OnUpdate finds the sizes equal and doesn't start another
        // painting on every update.
        var size = _paintedFor = GameLoop.Current.Screen.Size;
        var sea = await Worker.RunAsync(() => new Sea(new SKRect(0, 0, size.X, size.Y), kit));
        // Meanwhile the ship may have been woken, or the window pulled larger.
        if (_kit != kit || _paintedFor != size)
        {
            sea.Dispose();
            return;
        }
        _sea?.Dispose();
        _sea = sea;
        // Only a first picture rises slowly; after a resize _sight is above 0 and the new one
        // simply takes the old one's place.
        if (_sight == 0) Tweens.Value(0, 1, DawnSeconds, sight => _sight = sight).Unscaled().On(this, "sight").AsTask().Forget();
    }
}
