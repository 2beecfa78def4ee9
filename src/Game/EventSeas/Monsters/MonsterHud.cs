using System.Numerics;
using Quellor.Art.Core;
using Quellor.Art.Effects.Screen;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>The monster's health in five sheets, each with a chest behind it. Slides in once a worker has painted its portrait.</summary>
sealed class MonsterHud : UiObject
{
    const float ArriveSeconds = 0.5f, TrailPace = 2.4f;

    readonly SaveUsBaseViewModel _monster;
    MonsterBar? _bar;
    double _readyAt;
    float _trail = 1;
    int _chests;
    BigInteger _shownHealth = -1;
    string _amount = "", _layers = "", _wornDown = "";

    public MonsterHud(SaveUsBaseViewModel monster)
    {
        _monster = monster;
        (Anchor, BlocksTouches) = (Anchor.Fill, false);
    }

    /// <summary>Part of the health that is left.</summary>
    float Left => _monster.MaxHealth.IsZero ? 1 : (float)((double)_monster.Health.CurrentValue / (double)_monster.MaxHealth);

    protected override void OnCreated() => PrepareAsync().Forget();

    protected override void OnDestroyed() => _bar?.Dispose();

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (_bar is null || _monster.MaxHealth.IsZero) return;
        var since = (float)(GameLoop.Current.Clock.UnscaledTime - _readyAt);
        var left = Left;
        _trail = MathF.Max(left, Glide.To(_trail, left, TrailPace));
        Read(left);
        _bar.Draw(canvas, left, _trail, _amount, _layers, _wornDown, since, Ease.Between(since, 0, ArriveSeconds));
    }

    /// <summary>Words are put together only when the health has changed.</summary>
    void Read(float left)
    {
        var health = _monster.Health.CurrentValue;
        if (health == _shownHealth) return;
        _shownHealth = health;
        _amount = $"{health.ToShortString()}/{_monster.MaxHealth.ToShortString()}";
        _layers = $"×{MathF.Ceiling(left * MonsterBar.Layers)}";
        // As the monster's page reckons it: the part that is left is too coarse for a last breath.
        _wornDown = LocalizeHelper.FromDescription("DESC_MONSTER_WORN", (int)((double)(_monster.MaxHealth - health) / (double)_monster.MaxHealth * 100));
        var chests = (int)((1 - left) * MonsterBar.Layers + 0.0001f);
        if (chests > _chests) AudioHelper.Play(Fx.EFFECT_MONSTER_CHEST);
        _chests = chests;
    }

    async Task PrepareAsync()
    {
        var name = LocalizeHelper.FromName(_monster.Monster.NameIndex);
        var stage = LocalizeHelper.FromDescription("DESC_PHASE", _monster.ChosenStage);
        var zoom = MonsterLook.Of(_monster).Zoom;
        var bar = await this.MakeAsideAsync(() =>
        {
            using var monster = MonsterLook.Make(_monster);
            return new MonsterBar(monster, name, stage, zoom);
        });
        if (bar is null) return;
        (_bar, _readyAt) = (bar, GameLoop.Current.Clock.UnscaledTime);
        // What earlier trips have opened is no news.
        (_trail, _chests) = (Left, (int)((1 - Left) * MonsterBar.Layers + 0.0001f));
    }
}
