/*
 * Draws a jewel floating in a night window and, on request, plays the scene in which a star
 * decides whether it grows. Refresh gives it the jewel and the lines of the plate below; CallStar
 * then starts the scene and EndShow, called from outside, ends it. OnUpdate times the sound and
 * the plate by Elapsed, while DrawShow paints either the scene or the resting jewel, depending on
 * _isShowing. The inner Show only passes its drawing on, so that the jewel lies above the night
 * and below the plate.
 */
using Quellor.Art.Core;
using Quellor.Art.Stars;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Enhancing;

/// <summary>A window into the night. The jewel waits on its sill, and here it asks a falling star for help.</summary>
public sealed class JewelStage : UiObject
{
    const float Radius = 26, Size = 230, Middle = 330, ResultAfter = 0.3f;

    readonly Picture _plate;
    readonly SceneLabel _level = new(36, Theme.Cloud, Theme.Plum.Sink(0.2f), 4, Weight.Heavy);
    readonly SceneLabel _hurray = new(46, Theme.Cloud, Theme.Coral.Sink(0.25f), 4, Weight.Heavy), _sigh = new(46, Theme.Cloud, Tint.Hex("#3A3470"), 4, Weight.Heavy);
    ConstellationJewelryUniqueModel? _jewelry;
    (string Name, string Value)[] _lines = [];
    string _levelText = "", _resultText = "";
    /// <summary>
    /// Negative infinity puts the last growth endlessly far back, so the level doesn't swell before
    /// a first success.
    /// </summary>
    double _start, _showStart, _grown = double.NegativeInfinity;
    bool _isShowing, _success, _hasStruck;

    public JewelStage()
    {
        (Clips, ClipRadius) = (true, Radius);
        Children =
        [
            new Picture(PaintNight) { Anchor = Anchor.Fill, Bleed = 0 },
            new Show(this) { Anchor = Anchor.Fill },
            _plate = new Picture(PaintPlate) { Anchor = Anchor.BottomStrip, SizeDelta = new(-48, 126), AnchoredPosition = new(0, 24) },
        ];
    }

    /// <summary>Seconds since the star was called.</summary>
    public float Elapsed => (float)(GameLoop.Current.Clock.UnscaledTime - _showStart);

    public void Refresh(ConstellationJewelryUniqueModel jewelry)
    {
        (_jewelry, _levelText) = (jewelry, ConstellationHelper.EnhanceLevelFormat(jewelry.Level));
        // A jewel at its highest level has no next chance to show, so it gets no lines, and Say
        // hides the plate.
        Say(jewelry.IsMaxLevel ? [] :
        [
            (LocalizeHelper.FromDescription("DESC_JEWEL_CHANCE_TO", jewelry.Level + 1), ConstellationHelper.ToPercentString(jewelry.EnhanceProbability)),
            (LocalizeHelper.FromName("NAME_JEWEL_WISHES"), ConstellationHelper.ToPercentString(jewelry.DesirePoint)),
        ]);
    }

    /// <param name="change">What is different now, shown once the star is gone.</param>
    public void CallStar(bool success, string result, (string Name, string Value) change)
    {
        (_isShowing, _success, _hasStruck, _resultText, _showStart) = (true, success, false, result, GameLoop.Current.Clock.UnscaledTime);
        Say([change]);
        // Say has just switched the plate on for its one line, so it has to be hidden after that
        // call, not before.
        _plate.Active = false;
        AudioHelper.Play(Fx.EFFECT_STAR_FALL);
    }

    /// <summary>
    /// Only a success moves _grown to now and so starts the swelling of the level; after a failure
    /// the old time stays.
    /// </summary>
    public void EndShow() => (_isShowing, _grown) = (false, _success ? GameLoop.Current.Clock.UnscaledTime : _grown);

    protected override void OnStart() => _start = GameLoop.Current.Clock.UnscaledTime;

    protected override void OnUpdate()
    {
        if (!_isShowing) return;
        // _hasStruck lets the sound play once per scene, in the first frame at or after the
        // strike. CallStar clears it for the next one.
        if (!_hasStruck && Elapsed >= WishingStar.Strikes)
        {
            _hasStruck = true;
            AudioHelper.Play(_success ? Fx.EFFECT_GEMS_UPGRADE_SUCCEDED : Fx.EFFECT_GEMS_UPGRADE_FAILED);
        }
        // Set anew in each frame of the scene: the plate comes back 0.3 seconds after the strike,
        // with the change that CallStar put on it.
        _plate.Active = Elapsed > WishingStar.Strikes + ResultAfter;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // The labels are plain fields and not among the Children, so they are disposed of here.
        foreach (var label in (SceneLabel[])[_level, _hurray, _sigh]) label.Dispose();
    }

    void Say((string Name, string Value)[] lines)
    {
        _lines = lines;
        // One row of 46 with 11 above and below makes 68. Two rows with 6 between them and 12 at
        // the edges need 122 of the 126. PaintPlate uses the same measures, so change both
        // together.
        _plate.SizeDelta = new(-48, lines.Length == 1 ? 68 : 126);
        _plate.Active = lines.Length > 0;
        _plate.Refresh();
    }

    void DrawShow(SKCanvas canvas)
    {
        if (_jewelry?.GetSprite is not { } icon) return;
        var at = new SKPoint(Width / 2, Middle);
        if (_isShowing)
        {
            WishingStar.Draw(canvas, at, 240, icon, _success, Elapsed);
            // Stays at 0 until 0.3 seconds after the strike and then pops up within 0.35 seconds,
            // together with the plate.
            var shown = Ease.Pop(Ease.Between(Elapsed, WishingStar.Strikes + ResultAfter, WishingStar.Strikes + ResultAfter + 0.35f));
            if (shown > 0) (_success ? _hurray : _sigh).Draw(canvas, _resultText, at.X, 84, scale: shown);
            return;
        }
        var time = (float)(GameLoop.Current.Clock.UnscaledTime - _start);
        Brush.Glow(canvas, at.X, at.Y, Size + 12 * Ease.Wave(time, 2.8f), Theme.Honey.Fade(0.4f));
        Brush.Put(canvas, icon.Drawn((int)Size), at.X, at.Y + 5 * Ease.Wave(time, 3.2f), Size / 2, 2 * Ease.Wave(time, 4.1f), 1);
        // Half a sine wave over 0.45 seconds: the label grows from 1 to 1.7 at 0.225 seconds and
        // shrinks back to 1.
        _level.Draw(canvas, _levelText, at.X + 122, at.Y + 104, scale: 1 + 0.7f * MathF.Sin(MathF.PI * Ease.Between((float)(GameLoop.Current.Clock.UnscaledTime - _grown), 0, 0.45f)));
    }

    static void PaintNight(SKCanvas canvas, SKRect area)
    {
        using var frame = Curve.Round(area, Radius);
        JewelNight.Draw(canvas, frame);
    }

    void PaintPlate(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, 22, 0.6f);
        for (var i = 0; i < _lines.Length; i++)
        {
            var line = area.Inset(22, _lines.Length == 1 ? 11 : 12).Row(i, 46, 6);
            // The value is drawn first, and its width plus 12 is cut from the row, so the name
            // only gets the room that is left.
            line.Right -= Lettering.Draw(canvas, _lines[i].Value, line.Right, line.MidY, 29, Theme.Honey.Lift(0.3f), Weight.Figures, SKTextAlign.Right) + 12;
            Words.Draw(canvas, _lines[i].Name, line, 25, Theme.Cloud);
        }
    }

    /// <summary>Between the night and the words.</summary>
    sealed class Show(JewelStage stage) : UiObject
    {
        protected override void Draw(SKCanvas canvas, float alpha) => stage.DrawShow(canvas);
    }
}
