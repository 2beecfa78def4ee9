/*
 * Shows one tank picture at a time and changes it behind an entrance animation. ShowAsync slides
 * _open down to 0, disposes the old picture, has the new one made on a worker, then slides _open
 * up to 1. Draw reads that same value: Hull at 0, picture and entrance together in between, the
 * picture alone at 1. OnUpdate advances the picture by unscaled time, and a click counts once
 * _open has reached 1.
 */
using Quellor.Art.Tanks;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Foundation;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Tanks;

/// <summary>
/// The picture of a tank behind the page's controls. Another one is painted behind a brass window, through which one then steps in.
/// </summary>
sealed class TankView : UiObject, IPressTarget
{
    const float CloseSeconds = 0.4f;
    static readonly SKColor Hull = SKColor.Parse("#2B4257");

    TankEntrance? _entrance;
    float _open, _aside, _close, _time;
    int _order;
    SKPoint _press;

    public TankView() => (Anchor, TakesTouches, IsOpaque) = (Anchor.Fill, true, true);

    public TankPicture? Picture { get; private set; }

    /// <summary>The tank was pressed, at a point of its picture.</summary>
    public Action<SKPoint>? Pressed { get; init; }

    /// <summary>Steps back for a panel.</summary>
    public float Aside { set => Slide(value, 0.32f, "aside", () => _aside, way => _aside = way); }

    /// <summary>Steps up to the glass.</summary>
    public float Close { set => Slide(value, 0.5f, "close", () => _close, way => _close = way); }

    /// <summary>The last one asked for wins.</summary>
    public async Task ShowAsync(Func<float, TankPicture> make, Action<TankPicture> made)
    {
        var order = ++_order;
        // Made at the first request and kept for later ones; until it exists, Draw leaves the
        // plain Hull.
        _entrance ??= await Worker.RunAsync(() => new TankEntrance());
        if (Picture is not null) await Step(0, CloseSeconds);
        // A newer request has raised _order during the wait, so this one leaves and the picture
        // stays for the newer one to dispose.
        if (!IsAlive || order != _order) return;
        Picture?.Dispose();
        Picture = null;
        var density = GameLoop.Current.Screen.Scale;
        var picture = await Worker.RunAsync(() => make(density));
        await picture.SettleAsync();
        // Picture doesn't hold the new one yet, so OnDestroyed can't reach it: a request that was
        // overtaken has to dispose what it made.
        if (!IsAlive || order != _order)
        {
            picture.Dispose();
            return;
        }
        (Picture, _time) = (picture, 0);
        made(picture);
        picture.Change(); // somebody may have moved meanwhile
        AudioHelper.Play(Fx.EFFECT_AQUARIUM_ENTER);
        await Step(1, TankEntrance.Seconds);
    }

    protected override void OnUpdate()
    {
        var seconds = (float)GameLoop.Current.Clock.UnscaledDelta;
        _time += seconds;
        Picture?.Advance(seconds);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (Picture is null || _open <= 0) canvas.DrawColor(Hull);
        if (Picture is { } picture && _open > 0)
        {
            canvas.Save();
            canvas.Concat(picture.View(Width, Height, _aside, _close));
            picture.Draw(canvas, _time);
            canvas.Restore();
        }
        if (_open >= 1 || _entrance is not { } entrance) return;
        // The larger ratio covers the whole view: at 2400 x 1080 the scale is 1.25, the height
        // becomes 1350, and 135 is cut off at top and bottom.
        var scale = MathF.Max(Width / 1920, Height / 1080);
        canvas.Translate((Width - 1920 * scale) / 2, (Height - 1080 * scale) / 2);
        canvas.Scale(scale);
        entrance.Draw(canvas, _open, _time);
    }

    protected override void OnDestroyed()
    {
        // Makes a ShowAsync that is still waiting outdated, as a newer request would.
        _order++;
        Picture?.Dispose();
        _entrance?.Dispose();
    }

    void IPressTarget.PointerDown(SKPoint at) => _press = at;

    void IPressTarget.PointerUp(SKPoint at, bool inside) { }

    void IPressTarget.Click()
    {
        // Inverts the same View matrix that Draw uses, so the press lands on the picture point
        // under the finger even while stepping aside or up close. The point is where the pointer
        // went down.
        if (Picture is { } picture && _open >= 1 && picture.View(Width, Height, _aside, _close).TryInvert(out var back)) Pressed?.Invoke(back.MapPoint(FromScreen(_press)));
    }

    Tween Step(float to, float seconds) => Slide(to, seconds, "open", () => _open, way => _open = way).With(Easing.Linear);

    /// <summary>
    /// Starts from the present value: sent back to 0 while at 0.6, it runs from 0.6 without a jump.
    /// </summary>
    Tween Slide(float to, float seconds, string key, Func<float> read, Action<float> write)
    {
        var from = read();
        return Tweens.Value(from, to, seconds, write).Unscaled().On(this, key);
    }
}
