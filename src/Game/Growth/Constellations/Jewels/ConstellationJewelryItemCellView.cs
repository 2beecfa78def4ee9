using System.Globalization;
using Quellor.Art.Stars;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>A jewel in a grid: how many there are, or how far a shining one has grown.</summary>
public sealed class ConstellationJewelryItemCellView : PickCell
{
    /// <summary>In a row of the lists.</summary>
    public const int NumberOfCellView = 6;

    (string Text, bool IsPlaced) _shown;

    public ConstellationJewelryItemCellView(ConstellationJewelryModelBase jewelry)
    {
        Jewelry = jewelry;
        RefreshCellData();
    }

    public ConstellationJewelryModelBase Jewelry { get; }

    public override void RefreshCellData() => Show(ref _shown, Jewelry is ConstellationJewelryUniqueModel unique
        ? (ConstellationHelper.EnhanceLevelFormat(unique.Level), unique.InSlot)
        : (Jewelry.Amount.ToString("N0", CultureInfo.InvariantCulture), false));

    protected override void Paint(SKCanvas canvas, SKRect area) =>
        JewelTile.Draw(canvas, area, Jewelry.TableData.GroupIndex - 1, Jewelry.TableData.Grade, _shown.Text, IsChosen, _shown.IsPlaced);
}
