/*
 * Lays the counted children out in equal cells, left to right and then down. Measuring and
 * arranging share the same steps: Count finds how many children take part, ColumnsFor picks the
 * columns, and Extent gives the size of the block. Arrange then shifts the whole block by the
 * alignment and places each child inside it.
 */
using System.Numerics;

namespace Quellor.Engine.Ui;

/// <summary>Cells of one size, filled row by row.</summary>
public sealed class Grid : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }
    /// <summary>0: as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>A last row that isn't full stands in the middle.</summary>
    public bool CentersLastRow { get; set; }

    public override Vector2 PreferredSize
    {
        get
        {
            var count = Count();
            // Without a set width the limit is float.MaxValue, so automatic columns clamp to the
            // count and all stand in one row.
            var columns = ColumnsFor(count, SizeDelta.X > 0 && !FitsWidth ? SizeDelta.X : float.MaxValue);
            return Extent(count, columns) + new Vector2(Padding.Width, Padding.Height);
        }
    }

    protected override void Arrange()
    {
        var count = Count();
        var columns = ColumnsFor(count, Width);
        var room = new Vector2(Width - Padding.Width, Height - Padding.Height);
        var free = room - Extent(count, columns);
        var index = 0;
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not UiObject child || !Counts(child)) continue;
            var at = new Vector2(index % columns, index / columns) * (CellSize + Spacing);
            // Seven children in three columns leave two gaps in the last row, so it shifts by one
            // cell and its spacing; full rows get 0.
            if (CentersLastRow) at.X += Math.Max(0, columns - (count - index / columns * columns)) * (CellSize.X + Spacing.X) / 2;
            Place(child, Padding.Left + free.X * ChildAlignment.Across() + at.X, Padding.Top + free.Y * ChildAlignment.Down() + at.Y, CellSize);
            index++;
        }
    }

    /// <summary>
    /// A row has one gap fewer than cells, hence the added spacing: 320 wide without padding, cells
    /// of 100 and gaps of 10 give 330 / 110 = 3.
    /// </summary>
    int ColumnsFor(int count, float width) =>
        Columns > 0 ? Columns : (int)Math.Clamp((width - Padding.Width + Spacing.X) / (CellSize.X + Spacing.X), 1, Math.Max(1, count));

    Vector2 Extent(int count, int columns)
    {
        if (count == 0) return Vector2.Zero;
        var cells = new Vector2(Math.Min(columns, count), (count + columns - 1) / columns);
        return cells * (CellSize + Spacing) - Spacing;
    }

    int Count()
    {
        var count = 0;
        for (var i = 0; i < Children.Count; i++)
            if (Children[i] is UiObject child && Counts(child)) count++;
        return count;
    }
}
