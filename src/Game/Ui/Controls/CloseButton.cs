/*
 * A small button that paints a cross in place of the base class's card and label, and leaves
 * presses and clicks to its base classes.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>The cross at a sheet's corner.</summary>
public sealed class CloseButton : PaperButton
{
    public CloseButton()
    {
        SizeDelta = new(64, 64);
        Sound = Fx.EFFECT_POPUP_CLOSE;
        // Replaces the 0.97 set by the base constructor, which runs first; below 1 the button
        // shrinks when pressed.
        scaleToValue = new(0.9f);
    }

    protected override bool FadesWhenUnusable => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Close(canvas, area.MidX, area.MidY);
        if (State == SelectableState.Highlighted) Brush.Disc(canvas, area.MidX, area.MidY, 25, Theme.Cloud.Fade(0.18f));
        if (IsFocused) Button.Focus(canvas, area.Middle(50, 50), 25);
    }
}
