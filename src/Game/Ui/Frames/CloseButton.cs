/*
 * Paints a round cross at its parent's upper right corner, with a glow behind it while highlighted
 * or selected, and shrinks a little while pressed.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Frames;

/// <summary>The round cross in a sheet's corner.</summary>
public sealed class CloseButton : Selectable
{
    public CloseButton()
    {
        Anchor = Anchor.TopRight;
        // With the pivot in the middle, AnchoredPosition places the centre, and pressing shrinks
        // the button towards it.
        Pivot = new(0.5f);
        AnchoredPosition = new(-46, -42);
        SizeDelta = new(64, 64);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (State is SelectableState.Highlighted or SelectableState.Selected) Paper.GlowAt(canvas, area.MidX, area.MidY, 42, Theme.Cloud.Fade(0.7f));
        Panel.Close(canvas, area.MidX, area.MidY);
    }

    protected override void OnStateChanged(SelectableState state)
    {
        base.OnStateChanged(state);
        // Off the stage no tween is started.
        if (Stage is not null) Tweens.Scale(this, state == SelectableState.Pressed ? 0.92f : 1, 0.08f).Unscaled();
    }
}
