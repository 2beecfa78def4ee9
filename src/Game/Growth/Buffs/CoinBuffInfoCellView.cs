/*
 * Shows one coin buff as a small icon with its time, or with an offer when it isn't running.
 * BuffActivator is set up with the model in OnStart; state changes repaint the icon, and durations
 * go to DoOnBuffDuration, which rewrites the label only when the whole second differs from
 * _shownSeconds. A language change resets that field to force a rewrite, and a touch brings up the
 * tip made by Explain.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using R3;
using SkiaSharp;

namespace Quellor.Game.Growth.Buffs;

/// <summary>A coin buff beside the game, with the time it has left.</summary>
public sealed class CoinBuffInfoCellView : UiObject, IBuffActivator
{
    readonly CoinBuffModel _model;
    readonly Picture _picture;
    readonly Label _textRemainTime;
    readonly CompositeDisposable _subscriptions = [];
    /// <summary>
    /// DoOnBuffDuration computes -1 or a second from 0 up, so -2 matches neither and the next call
    /// must write the label.
    /// </summary>
    int _shownSeconds = -2;

    public CoinBuffInfoCellView(CoinBuffModel model)
    {
        _model = model;
        (SizeDelta, TakesTouches, Components) = (new(58, 78), true, [new HasTip(Explain)]);
        Children =
        [
            _picture = new Picture(PaintIcon) { Area = new(2, 0, 56, 54), Bleed = 8 },
            _textRemainTime = new Label
            {
                Area = new(-6, 54, 64, 78),
                Size = 20, Weight = Weight.Figures, Color = Theme.Cloud, Outline = Theme.Night.Fade(0.8f), OutlineWidth = 2.5f, Align = Alignment.MiddleCenter,
            },
        ];
    }

    bool IsActive => _model.HasPersistEternally || _model.IsRunning;

    protected override void OnStart()
    {
        Add<BuffActivator>().Initialize(_model);
        _model.PersistForEternallyMsg.Subscribe(_ => DoOnBuffDuration(0)).AddTo(_subscriptions);
        // Skip(1) passes over the first value, so only later ones count as a change of language.
        LanguageConfig.Language.Skip(1).Subscribe(_ =>
        {
            _shownSeconds = -2;
            DoOnBuffDuration(_model.RemainDurationSeconds.CurrentValue);
        }).AddTo(_subscriptions);
    }

    protected override void OnDestroyed() => _subscriptions.Dispose();

    Tip Explain()
    {
        var row = _model.CoinBuffTable;
        var gain = new AbilityData(row.AbilityType, row.AbilityAmount, row.AbilityRefType);
        return Tip.Of(_model, $"{gain.AbilityType.GetAbilityNameString()} *+{gain.ToAbilityString()}*");
    }

    public void OnBuffStateChanged(BuffState state) => _picture.Refresh();

    /// <summary>
    /// 59.9 and 59.2 both shorten to 59, so the second call returns early; 0 becomes -1 and shows
    /// the offer.
    /// </summary>
    public void DoOnBuffDuration(double seconds)
    {
        // PaintIcon chooses its plate by IsActive, which permanence also turns on, so the icon is
        // repainted here too.
        if (_model.HasPersistEternally) _picture.Refresh();
        // The last second ends in the offer, not in 00:00.
        var whole = seconds > 0 ? (int)seconds : -1;
        // A permanent buff gets past this check, so "∞" replaces the clock even if the second is
        // unchanged.
        if (whole == _shownSeconds && !_model.HasPersistEternally) return;
        _shownSeconds = whole;
        _textRemainTime.Text = _model.HasPersistEternally ? "∞" : seconds > 0 ? TimeText.Clock(seconds) : LocalizeHelper.FromName("NAME_BUFF_FREE");
    }

    void PaintIcon(SKCanvas canvas, SKRect area)
    {
        // One that waits to be started is light paper: it costs nothing and doubles something.
        if (IsActive) Panel.Plate(canvas, area, 14, 0.8f);
        else Panel.Card(canvas, area, Theme.Honey.Lift(0.55f), 14);
        _model.GetSprite?.At(canvas, area.MidX, area.MidY, 44);
    }
}
