/*
 * Shows on a dial what the damage is worth, with the amount on a chip and a mark where the best
 * trip ended. A state change notes the time of the blow and sets a flag; the next update then
 * works out the goal, the mark and whether the record fell. The hand glides towards the goal from
 * update to update, and Draw only reads these fields and the clock. Make and PlaceOf are static,
 * so that the result picture can build a matching dial.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Player.Items;
using R3;
using SkiaSharp;

namespace Quellor.Game.EventSeas.SecretSea.Trips;

/// <summary>
/// The scale that says what the damage is worth. It trembles at every blow; a mark shows how far the best trip came, to be passed.
/// </summary>
sealed class PullScaleView : UiObject
{
    const float TugSeconds = 0.3f, Pace = 5;
    const int Marks = 5;

    static readonly SKPoint Middle = new(476, 124);
    static readonly SKRect Chip = new(156, 184, 348, 252);

    readonly SecretSeaDamageViewModelBase _sea;
    readonly PullScale _scale;
    readonly Picture _reward;
    IDisposable? _changes;
    /// <summary>
    /// So far in the past that the scale hangs still until the first blow.
    /// </summary>
    double _hitAt = double.MinValue;
    float _value, _goal;
    /// <summary>Where the best trip ended on the dial; none before the first.</summary>
    float? _best;
    bool _isStale = true, _isRecord;

    public PullScaleView(SecretSeaDamageViewModelBase sea)
    {
        _sea = sea;
        (Anchor, AnchoredPosition, SizeDelta, BlocksTouches) = (Anchor.BottomRight, new(-24, 52), new(632, 276), false);
        _scale = Make(sea, 124);
        Children = [_reward = new Picture(PaintReward) { Area = Chip, Bleed = Panel.ShadowRoom }];
    }

    /// <summary>Where a reward stands on the dial.</summary>
    public static float PlaceOf(SecretSeaDamageViewModelBase sea, double reward) => (float)((reward - sea.LeastReward) / Math.Max(1, (double)sea.HighestReward - sea.LeastReward));

    /// <summary>
    /// Dividing by Marks - 1 puts the last label on the highest reward: from 10 to 50 the labels
    /// read 10, 20, 30, 40 and 50.
    /// </summary>
    public static PullScale Make(SecretSeaDamageViewModelBase sea, float radius) => new(
        [.. Enumerable.Range(0, Marks).Select(i => $"{sea.LeastReward + Math.Round(((double)sea.HighestReward - sea.LeastReward) * i / (Marks - 1)):0}")],
        ItemHelper.GetCurrencySprite(sea.RewardType) ?? Art.Icons.SeaSigns.Crown, radius);

    protected override void OnCreated() => _changes = _sea.StateChangedAsObservable().Subscribe(_ =>
    {
        _hitAt = GameLoop.Current.Clock.Time;
        _isStale = true;
    });

    protected override void OnDestroyed()
    {
        _changes?.Dispose();
        // The scale isn't among the children, so it is disposed of here.
        _scale.Dispose();
    }

    protected override void OnUpdate()
    {
        // Stands before the check of the flag, because the hand must go on gliding when no new
        // blow has come.
        _value = Glide.To(_value, _goal, Pace);
        if (!_isStale) return;
        _isStale = false;
        // The least reward stands at 0 and the highest at 1: a reward of 30 between 10 and 50
        // gives 20 / 40 = 0.5.
        _goal = PlaceOf(_sea, (double)_sea.currentReward.Amount);
        // The dial counts rewards, so the damage to beat is first turned into its reward.
        // BeginTrip fixes that score, and with zero there is neither a mark nor a record.
        _best = _sea.ScoreToBeat.IsZero ? null : PlaceOf(_sea, (double)_sea.RewardFor(_sea.ScoreToBeat));
        _reward.Refresh();
        if (_isRecord || _best is null || !SecretSeaWords.IsRecord(_sea)) return;
        // Never reset, so the sound plays at most once in the life of this view.
        _isRecord = true;
        AudioHelper.Play(Fx.EFFECT_SEA_RECORD);
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var now = GameLoop.Current.Clock.Time;
        // Falls evenly from 1 at the blow to 0.5 after 0.15 seconds and 0 after 0.3.
        var tug = 1 - Ease.Clamp((float)(now - _hitAt) / TugSeconds);
        _scale.Draw(canvas, Middle.X, Middle.Y, _value, tug, (float)(now % 1000));
        if (_best is not { } best) return;
        // A best place of 0.5 gives the angle 150 + 120 = 270. The radius of 132 lies just outside
        // the dial's 124.
        var at = Curve.Polar(Middle.X, Middle.Y, 132, 150 + 240 * best);
        Brush.Disc(canvas, at.X, at.Y, 13, Theme.Cloud);
        Brush.Disc(canvas, at.X, at.Y, 9, _isRecord ? Theme.Leaf : Theme.Coral);
    }

    void PaintReward(SKCanvas canvas, SKRect area)
    {
        Panel.Sheet(canvas, area, 30);
        ItemHelper.GetCurrencySprite(_sea.currentReward.Type)?.At(canvas, area.Left + 40, area.MidY, 52);
        Lettering.Draw(canvas, _sea.currentReward.Amount.ToShortString(), area.Right - 24, area.MidY, 36, Theme.Ink, Weight.Figures, SKTextAlign.Right);
    }
}
