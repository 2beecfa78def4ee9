/*
 * Shows a boss's bar between PrepareNormalModeBossFighting and Disable, and for SlideSeconds after
 * that while it leaves. Preparing takes the NewsPlace and returns the HealthGage for the caller to
 * drive; TimerValue and SecondsLeft are set from outside too. Draw copies these values into the
 * bar in each frame and makes the bar itself when there is none.
 */
using Quellor.Art.Effects.Screen;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Fishing.Drawing;
using Quellor.Game.MasterData;
using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Scene;

/// <summary>Health and remaining time of a boss, shown at the top while it is fought.</summary>
public class NormalModeBossInfoArea : UiObject
{
    /// <summary>Seconds before the end at which the time begins to press.</summary>
    const float HurrySeconds = 8;

    [Inject(Optional = true)] readonly FishingShareData? _shareData = null;
    [Inject(Optional = true)] readonly NewsPlace? _newsPlace = null;

    BossBar? _bar;
    double _shownAt, _hiddenAt = double.MinValue;
    bool _isShown;
    int _seconds = -1;

    public NormalModeBossInfoArea() => (Anchor, Components) = (Anchor.Fill, [new FollowsLanguage(DropBar)]);

    public HealthGageController HealthGage { get; } = new();

    /// <summary>The part of the time that is left.</summary>
    public float TimerValue { get; set; } = 1;
    public float SecondsLeft { get; set; }

    static double Now => GameLoop.Current.Clock.Time;

    /// <summary>Slides in with a full timer.</summary>
    public HealthGageController PrepareNormalModeBossFighting()
    {
        (TimerValue, SecondsLeft) = (1, Constants.NORMAL_MODE_BOSS_WAVE_TIME);
        HealthGage.SetActive(true);
        (_isShown, _shownAt) = (true, _newsPlace?.TakeForBoss() ?? Now);
        // The old bar carries the picture and name of the boss before.
        DropBar();
        return HealthGage;
    }

    public void Disable()
    {
        // A second call must not reach Leave, which would cut short a card that has taken the
        // place since.
        if (!_isShown) return;
        (_isShown, _hiddenAt) = (false, Now);
        _newsPlace?.Leave();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        if (alpha < 0.5f || !_isShown && Now - _hiddenAt > NewsPlace.SlideSeconds) return;
        if (_bar is null)
        {
            if (_shareData?.IngameFishData is not { } fish) return;
            var row = fish.FishTableData;
            _bar = new BossBar(FishPictures.DesignOf(row, isBoss: true), fish.GetName);
        }
        // Rounded up: 7.2 seconds read as 8, and 0 comes only when nothing is left.
        var seconds = (int)MathF.Ceiling(SecondsLeft);
        if (seconds != _seconds) (_seconds, _bar.Seconds) = (seconds, $"{seconds}");
        (_bar.Left, _bar.Trail, _bar.Amount) = (HealthGage.Main, HealthGage.Trail, HealthGage.Text);
        (_bar.TimeLeft, _bar.Hurry) = (TimerValue, SecondsLeft < HurrySeconds);
        _bar.SinceOver = _isShown ? -1 : (float)(Now - _hiddenAt);
        // Below zero while the bar still waits for a card to go, since TakeForBoss may return a
        // time up to SlideSeconds ahead.
        _bar.Draw(canvas, (float)(Now - _shownAt));
    }

    protected override void OnDestroyed() => DropBar();

    /// <summary>The next frame makes a new one.</summary>
    void DropBar()
    {
        _bar?.Dispose();
        _bar = null;
    }
}
