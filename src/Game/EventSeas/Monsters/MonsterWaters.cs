/*
 * Draws a sea with its monster, and over both a veil that hides the wait for them. PrepareAsync
 * reads the still picture, has a worker make sea and monster, and notes the time at which they are
 * ready. From then on Draw layers the back of the sea, the monster, the crest and the air, while
 * the veil fades away. Still and living sea share camera and starting time, so that one passes
 * into the other without a jump.
 */
using Quellor.Art.Core;
using Quellor.Art.Monsters;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Foundation;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>
/// The monster, alive in its sea. Both are painted by a worker, which may take seconds on a busy computer; until then a picture of the
/// sea stands there, and then the monster rises.
/// </summary>
sealed class MonsterWaters : UiObject
{
    const float RiseSeconds = 1.1f;

    const float FadeSeconds = 0.4f;

    readonly SKPaint _veil = new();
    readonly SaveUsBaseViewModel _model;
    Waters? _waters;
    Monster? _monster;
    double _readyAt;
    SKImage? _still;

    public MonsterWaters(SaveUsBaseViewModel model)
    {
        _model = model;
        (Anchor, IsOpaque) = (Anchor.Fill, true);
    }

    protected override void OnCreated() => PrepareAsync().Forget();

    protected override void OnDestroyed()
    {
        _waters?.Dispose();
        _monster?.Dispose();
        _still?.Dispose();
        _veil.Dispose();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // Means nothing until _readyAt is set; what depends on it below first checks for the
        // monster.
        var since = (float)(GameLoop.Current.Clock.UnscaledTime - _readyAt);
        if (_waters is { } waters && _monster is { } monster)
        {
            var camera = MonsterStills.CameraFor(Width, Height);
            var time = MonsterStills.Time + since;
            canvas.Save();
            waters.DrawBehind(canvas, camera, time);
            // The shift is for the monster alone and is undone before crest and air are drawn over
            // it.
            canvas.Save();
            canvas.Translate(Monster.HomeX - 4, -Sea.Surface);
            var risen = Ease.Out(Ease.Between(since, 0, RiseSeconds));
            var pose = monster.Idle.At(since);
            // Starts 12 units below its idle pose and reaches it when risen is 1; at 0.5 it is
            // still 6 too low.
            monster.Move(pose with { Lift = pose.Lift - 12 * (1 - risen) }, since);
            monster.Draw(canvas);
            canvas.Restore();
            waters.DrawCrest(canvas, camera, time);
            waters.DrawAir(canvas, camera, time);
            canvas.Restore();
        }
        var veil = _monster is null ? 1 : 1 - Ease.Between(since, 0, FadeSeconds);
        if (veil <= 0) return;
        // With a still picture only the alpha of this colour counts; without one the colour itself
        // fills the screen.
        _veil.Color = MonsterLook.SeaOf(_model).Light.Water[2].Fade(veil);
        if (_still is null) canvas.DrawRect(Bounds, _veil);
        else MonsterStills.Draw(canvas, Bounds, _still, _veil);
    }

    async Task PrepareAsync()
    {
        var sea = MonsterLook.SeaOf(_model);
        _still = MonsterStills.Read(_model.GameMode);
        var made = await Worker.RunAsync(() => (Waters: new Waters(sea), Monster: MonsterLook.Make(_model)));
        // OnDestroyed has already run by then and won't see these two, so they are freed here and
        // never assigned.
        if (!IsAlive)
        {
            made.Waters.Dispose();
            made.Monster.Dispose();
            return;
        }
        (_waters, _monster, _readyAt) = (made.Waters, made.Monster, GameLoop.Current.Clock.UnscaledTime);
        made.Monster.Light = sea.Light;
    }
}
