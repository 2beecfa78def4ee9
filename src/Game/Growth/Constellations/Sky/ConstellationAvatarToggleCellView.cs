/*
 * A round toggle that paints a portrait as a star, with its chosen, locked and dotted states
 * handed to AvatarStar.
 */
using Quellor.Art.Icons;
using Quellor.Art.Stars;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>An outfit at the edge of the night; choosing it shows its figure.</summary>
public sealed class ConstellationAvatarToggleCellView : KitToggle
{
    const float Radius = 35;

    readonly Icon _portrait;
    readonly bool _unlocked;

    public ConstellationAvatarToggleCellView(Icon portrait, bool unlocked = true)
    {
        (_portrait, _unlocked, Bleed) = (portrait, unlocked, 34);
        SizeDelta = new(84, 84);
    }

    protected override bool HasPicture => true;

    /// <summary>
    /// The star grows from 35 to 37 while highlighted or selected.
    /// </summary>
    protected override void Paint(SKCanvas canvas, SKRect area) => AvatarStar.Draw(
        canvas, area.MidX, area.MidY, Radius + (State is SelectableState.Highlighted or SelectableState.Selected ? 2 : 0), _portrait, isOn, _unlocked, ShowsDot);

    /// <summary>
    /// The look is read from State in Paint, so a change just needs a repaint, instant or not.
    /// </summary>
    protected override void PlayLook(bool instant) => Refresh();
}
