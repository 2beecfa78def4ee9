using Quellor.Art.Core;
using Quellor.Art.Monsters;
using Quellor.Art.Scene;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Foundation;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>The monster, alive in its sea. Both are painted by a worker; then the light comes up and the monster with it.</summary>
sealed class MonsterWaters : UiObject
{
    const float RiseSeconds = 1.1f;

    static readonly SKPaint Veil = new();

    readonly SaveUsBaseViewModel _model;
    Waters? _waters;
    Monster? _monster;
    double _readyAt;
    SKColor _dark = Theme.Night;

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
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var since = (float)(GameLoop.Current.Clock.UnscaledTime - _readyAt);
        if (_waters is { } waters && _monster is { } monster)
        {
            // The monster stands in the middle of what the panel leaves free.
            var camera = new Camera(-23, 41, 27, Width, Height);
            canvas.Save();
            waters.DrawBehind(canvas, camera, since + 4);
            canvas.Save();
            canvas.Translate(Monster.HomeX - 4, -Sea.Surface);
            var risen = Ease.Out(Ease.Between(since, 0, RiseSeconds));
            var pose = monster.Idle.At(since);
            monster.Move(pose with { Lift = pose.Lift - 12 * (1 - risen) }, since);
            monster.Draw(canvas);
            canvas.Restore();
            waters.DrawCrest(canvas, camera, since + 4);
            waters.DrawAir(canvas, camera, since + 4);
            canvas.Restore();
        }
        var veil = _monster is null ? 1 : 1 - Ease.Between(since, 0, 0.4f);
        if (veil <= 0) return;
        Veil.Color = _dark.Fade(veil);
        canvas.DrawRect(Bounds, Veil);
    }

    async Task PrepareAsync()
    {
        var sea = MonsterLook.SeaOf(_model);
        _dark = sea.Light.Water[2];
        var made = await Worker.RunAsync(() => (Waters: new Waters(sea), Monster: MonsterLook.Make(_model)));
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
