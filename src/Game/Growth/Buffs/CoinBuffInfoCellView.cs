using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Growth.Buffs;

/// <summary>A coin buff beside the game, with the time it has left.</summary>
public sealed class CoinBuffInfoCellView : UiObject
{
    readonly CoinBuffModel _model;
    readonly Picture _picture;
    readonly Label _textRemainTime;
    readonly CompositeDisposable _subscriptions = [];
    int _shownSeconds = -1;

    public CoinBuffInfoCellView(CoinBuffModel model)
    {
        _model = model;
        (SizeDelta, TakesTouches, Components) = (new(58, 78), true, [new HasTip(Explain)]);
        Children =
        [
            _picture = new Picture(PaintIcon) { Area = new(2, 0, 56, 54), Bleed = 8 },
            _textRemainTime = new Label { Area = new(-6, 54, 64, 78), Size = 20, Weight = Weight.Figures, Color = Theme.Cloud, Outline = Theme.Night.Fade(0.8f), OutlineWidth = 2.5f, Align = Alignment.MiddleCenter },
        ];
    }

    bool IsActive => _model.HasPersistEternally || _model.IsRunning;

    protected override void OnStart()
    {
        _model.BuffState.Subscribe(_ => _picture.Refresh()).AddTo(_subscriptions);
        _model.PersistForEternallyMsg.Subscribe(_ => ShowTime(0)).AddTo(_subscriptions);
        _model.RemainDurationSeconds.Subscribe(ShowTime).AddTo(_subscriptions);
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    Tip Explain()
    {
        var row = _model.CoinBuffTable;
        var gain = new AbilityData(row.AbilityType, row.AbilityAmount, row.AbilityRefType);
        return new Tip(_model.GetName, $"{gain.AbilityType.GetAbilityNameString()} *+{gain.ToAbilityString()}*", _model.GetSprite);
    }

    void ShowTime(double seconds)
    {
        if (_model.HasPersistEternally) _picture.Refresh();
        // The last second ends in nothing, not in 00:00.
        var whole = seconds > 0 ? (int)seconds : -1;
        if (whole == _shownSeconds && !_model.HasPersistEternally) return;
        _shownSeconds = whole;
        _textRemainTime.Text = _model.HasPersistEternally ? "∞" : seconds > 0 ? BuffTime.Write(seconds) : "";
    }

    void PaintIcon(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, 14, IsActive ? 0.8f : 0.45f);
        using var paint = new SKPaint { Color = SKColors.White.Fade(IsActive ? 1 : 0.45f) };
        _model.GetSprite?.At(canvas, area.MidX, area.MidY, 42, paint);
    }
}
