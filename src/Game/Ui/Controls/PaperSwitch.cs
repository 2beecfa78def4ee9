/*
 * Draws a switch from _shown, a position between 0 for off and 1 for on, which PlayLook slides to
 * the new state.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A float on its string, for settings that are on or off.</summary>
public sealed class PaperSwitch : KitToggle
{
    const float SlideSeconds = 0.12f;

    float _shown;

    public PaperSwitch() => SizeDelta = new(76, 48);

    protected override bool HasPicture => true;

    protected override bool FadesWhenUnusable => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Toggle.Draw(canvas, area.MidX - 38, area.MidY, _shown);
        if (IsFocused) Button.Focus(canvas, area.Middle(76, 38), 19);
    }

    protected override void PlayLook(bool instant)
    {
        // Starts from the position now shown, so a change during a slide doesn't jump back to an
        // end.
        var (from, to) = (_shown, isOn ? 1f : 0f);
        // Off the stage it takes its end position at once.
        if (instant || Stage is null) Slide(to);
        else Tweens.Run(SlideSeconds, t => Slide(from + (to - from) * t)).Unscaled().On(this, "slide");
    }

    void Slide(float to)
    {
        _shown = to;
        Refresh();
    }
}
