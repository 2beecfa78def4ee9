using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Sky;

/// <summary>Where a star of the figure can be touched. The figure draws it.</summary>
public sealed class ConstellationSlotCellView(ConstellationSlotModel slot) : KitControl
{
    public ConstellationSlotModel Slot => slot;

    protected override bool HasPicture => false;

    protected override void Paint(SKCanvas canvas, SKRect area) { }
}
