/*
 * Shows progress as a bar with a text over it: a filled share, and a fainter one that reaches past
 * it. Show sets the text at once and starts a tween that moves both stored shares to their new
 * values; Draw reads those shares again and picks the colours by whether the bar is full.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Enhancing;

/// <summary>What a jewel has eaten; fainter, what lies ready for it.</summary>
public sealed class ExpGage : UiObject
{
    const float DoValueDuration = 0.25f;

    readonly Label _expValueText;
    float _current, _expected;

    public ExpGage() => Children =
    [
        _expValueText = new Label
        {
            Anchor = Anchor.Fill,
            Size = 27, Align = Alignment.MiddleCenter, Weight = Weight.Figures, Color = Theme.Cloud, Outline = Theme.Night.Fade(0.75f), OutlineWidth = 2,
        },
    ];

    public void Show(string text, float current, float expected)
    {
        _expValueText.Text = text;
        var (fromCurrent, fromExpected) = (_current, _expected);
        // Both targets are capped at 1, so 1.3 ends as a full bar. The starting shares were copied
        // before the tween began, so a call in mid-glide goes on from what is on screen.
        Tweens.Run(DoValueDuration, t => (_current, _expected) = (Art.Core.Ease.Lerp(fromCurrent, Math.Min(1, current), t), Art.Core.Ease.Lerp(fromExpected, Math.Min(1, expected), t))).Unscaled().On(this, "value");
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        var isFull = _current >= 1;
        (_expValueText.Color, _expValueText.Outline) = (Bar.InkOn(dark: !isFull), Bar.EdgeOn(dark: !isFull));
        // The fainter share counts only while it is ahead of the filled one; otherwise 0 is
        // passed.
        Bar.Draw(canvas, Bounds, _current, isFull ? Theme.Honey : Theme.Plum.Lift(0.2f), _expected > _current ? _expected : 0, trailColor: Theme.Plum.Lift(0.3f).Fade(0.6f));
    }
}
