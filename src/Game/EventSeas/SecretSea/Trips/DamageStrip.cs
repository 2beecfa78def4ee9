/*
 * Shows the place and the damage dealt so far on one plate. A state change only sets a flag, and
 * the next update writes the number, so several blows between two updates cost one change of text.
 * The plate and its captions are a picture of their own, which isn't refreshed when the damage
 * grows.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Trips;

/// <summary>The sea, and how hard its inhabitant was hit so far.</summary>
sealed class DamageStrip : UiObject
{
    readonly SecretSeaDamageViewModelBase _sea;
    readonly Label _damage;
    IDisposable? _changes;
    /// <summary>
    /// True from the start, so the first update fills the label before any blow.
    /// </summary>
    bool _isStale = true;

    public DamageStrip(SecretSeaDamageViewModelBase sea)
    {
        _sea = sea;
        (Anchor, AnchoredPosition, SizeDelta, BlocksTouches) = (Anchor.TopLeft, new(392, -90), new(820, 62), false);
        Children =
        [
            new Picture(Paint) { Anchor = Anchor.Fill },
            _damage = new Label
            {
                Area = new(500, 0, 676, 62),
                Size = 40, Weight = Weight.Figures, Align = Alignment.MiddleRight, Color = Theme.Honey.Lift(0.3f), Outline = Theme.Night,
            },
        ];
    }

    protected override void OnCreated() => _changes = _sea.StateChangedAsObservable().Subscribe(_ => _isStale = true);

    protected override void OnDestroyed() => _changes?.Dispose();

    protected override void OnUpdate()
    {
        if (!_isStale) return;
        _isStale = false;
        _damage.Text = _sea.CumulativeDamage.ToShortString();
    }

    void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, 31);
        WaveStrip.Place(canvas, new SKRect(6, 6, 308, 56), SecretSeaWords.PlaceOf(_sea), "");
        // The caption ends at 500, where the damage label begins; move the two together.
        Words.Draw(canvas, LocalizeHelper.FromName("NAME_EVENT_DAMAGE"), new SKRect(328, 0, 500, area.Bottom), 24, Theme.Cloud.Fade(0.85f), Weight.Bold);
    }
}
