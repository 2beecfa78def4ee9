/*
 * Draws the ship through a Mooring, with _tied running from 0 for adrift to 1 for fast. The
 * constructor sets either end at once, while Tie plays the sound and moves the value over
 * TieSeconds in unscaled time.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Fishing.Maps;
using Quellor.Game.MasterData;
using SkiaSharp;

namespace Quellor.Game.Account.Linking;

/// <summary>The player's ship at the quay: adrift while it is a guest's, and made fast once it is linked.</summary>
public sealed class QuayView : UiObject
{
    public const float QuayHeight = 340;
    public const float TieSeconds = 0.6f;

    Mooring? _mooring;
    float _tied;

    public QuayView(bool isTied = false) =>
        (Anchor, SizeDelta, _tied) = (Anchor.TopStrip, new(0, QuayHeight), isTied ? 1 : 0);

    public void Tie()
    {
        AudioHelper.Play(Fx.EFFECT_MOORING);
        Tweens.Value(0, 1, TieSeconds, value => _tied = value).Unscaled().On(this, "rope");
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        // The alpha is not passed on to the mooring, so a fading view shows it whole or not at
        // all.
        if (alpha < 0.5f) return;
        // Made at the first drawing from the Bounds of that moment, then kept until the view is
        // destroyed.
        _mooring ??= new Mooring(Bounds, Postcards.Of(Map.Manager.First()));
        _mooring.Draw(canvas, _tied, (float)GameLoop.Current.Clock.UnscaledTime);
    }

    protected override void OnDestroyed() => _mooring?.Dispose();
}
