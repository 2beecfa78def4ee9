using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Player.Ads;

/// <summary>
/// Starts a clip for a reward; where there are none, the reward comes just so. While the lamp cools down it tells the time, and when
/// the day's clips are over, that there will be more.
/// </summary>
public sealed class AdsButtonModule : PaperButton
{
    const double LookSeconds = 0.2;

    [Inject] readonly AdsManager _ads = null!;

    IRewardAdsHandler? _handler;
    Action? _endCoolTime;
    AdsType _ad;
    string _note = "", _wait = "";
    float _cooling;
    int _shownSeconds = -1;
    double _nextLook;

    public AdsButtonModule()
    {
        Kind = ButtonKind.Calm;
        Clicked += () => _ads.Show(_ad, _handler!.GetCoolTime(_ad), () => _handler.DoOnSuccess(_ad));
    }

    /// <summary>Once more takes the place of the first time.</summary>
    /// <param name="endCoolTime">Called when the clip can be watched again.</param>
    public void Initialize(IRewardAdsHandler handler, AdsType ad, Action? endCoolTime, string idleText)
    {
        (_handler, _ad, _endCoolTime, Text, _shownSeconds, _nextLook) = (handler, ad, endCoolTime, idleText, -1, 0);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var now = GameLoop.Current.Clock.UnscaledTime;
        if (_handler is null || now < _nextLook) return;
        _nextLook = now + LookSeconds;
        var isOver = _ads.GetLeftToday(_ad) == 0;
        var left = isOver ? int.MaxValue : (int)Math.Ceiling(_ads.GetRemainCoolTime(_ad));
        if (left == _shownSeconds) return;
        if (left == 0 && _shownSeconds > 0) _endCoolTime?.Invoke();
        _shownSeconds = left;
        _cooling = isOver ? 1 : MathF.Min(0.999f, (float)(left / Math.Max(1, _handler.GetCoolTime(_ad))));
        _wait = isOver ? LocalizeHelper.FromName("NAME_CLIP_TOMORROW") : TimeText.Clock(left);
        _note = _ads.GetLeftToday(_ad) is { } more ? LocalizeHelper.FromDescription("DESC_MARKET_LEFT_DAILY", more) : "";
        Refresh();
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        ClipButton.Draw(canvas, area, Text, _note, Look, _cooling, _wait, MediationHelper.HasClips ? null : Goods.GullsGift);
        if (IsFocused) Button.Focus(canvas, area, MathF.Min(22, area.Height * 0.34f));
    }
}
