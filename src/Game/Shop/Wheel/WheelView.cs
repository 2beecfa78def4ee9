/*
 * Shows the wheel turning to a given field, timed by the unscaled clock. TurnToAsync notes the
 * field and the start; from then on Draw and OnUpdate work from the seconds since that start.
 * OnUpdate plays the prize sound at Rest and completes the caller's task at End.
 */
using Quellor.Art.Market;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using SkiaSharp;

namespace Quellor.Game.Shop.Wheel;

/// <summary>An old ship's wheel. It turns to the field that it is told; a press on it gets there at once.</summary>
sealed class WheelView : UiObject, IPressTarget
{
    const float Radius = 332, Pixels = 760;

    readonly FortuneWheel _wheel;
    TaskCompletionSource? _turning;
    /// <summary>
    /// Lies beyond any real time until the first turn, so Time gives -1 and neither the sound nor
    /// the end is triggered.
    /// </summary>
    double _start = double.MaxValue;
    int _field;
    bool _rests;

    public WheelView(IReadOnlyList<RouletteReward> fields)
    {
        TakesTouches = true;
        _wheel = new FortuneWheel(
            [.. fields.Select(field => new WheelPrize(ItemHelper.GetItemIconSprite(field.RewardGlobalIndex)!, ItemHelper.ToShortString(field.RewardGlobalIndex, field.RewardAmount)))],
            Pixels);
    }

    static double Now => GameLoop.Current.Clock.UnscaledTime;

    float Time => _start > Now ? -1 : (float)(Now - _start);

    /// <summary>Ends when the prize has had its moment.</summary>
    public Task TurnToAsync(int field)
    {
        (_field, _start, _rests, _turning) = (field, Now, false, new TaskCompletionSource());
        AudioHelper.Play(Fx.EFFECT_ROULETTE_SPIN);
        return _turning.Task;
    }

    void IPressTarget.PointerDown(SKPoint at)
    {
        // Moving the start back makes Time equal to Rest: the wheel stands on its field and the
        // stretch up to End still runs. Presses before a turn or after Rest change nothing.
        if (Time is > 0 and < FortuneWheel.Rest) _start = Now - FortuneWheel.Rest;
    }

    void IPressTarget.PointerUp(SKPoint at, bool inside)
    {
    }

    void IPressTarget.Click()
    {
    }

    protected override void OnUpdate()
    {
        if (!_rests && Time >= FortuneWheel.Rest)
        {
            _rests = true;
            AudioHelper.Play(Fx.EFFECT_ROULETTE_PRIZE);
        }
        // The condition stays true on later frames, and a second SetResult would throw;
        // TrySetResult just returns false.
        if (Time >= FortuneWheel.End) _turning?.TrySetResult();
    }

    protected override void Draw(SKCanvas canvas, float alpha) => _wheel.Draw(canvas, Width / 2, Height / 2 + 14, Radius, _field, Time, (float)Now);

    protected override void OnDestroyed() => _wheel.Dispose();
}
