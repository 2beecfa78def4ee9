/*
 * Sets children along one line, with _isRow choosing which axis runs along and which across.
 * Measure adds up the lengths that don't grow, the spacing and the Grows weights; PreferredSize
 * adds padding to that, while Arrange shares out what is left and calls Place. In a stretching
 * column StretchWidths must run before Measure, because it writes the widths with which the
 * children are then measured.
 */
using System.Numerics;

namespace Quellor.Engine.Ui;

/// <summary>Children one after the other in a row or a column.</summary>
public abstract class LineLayout : LayoutGroup
{
    readonly bool _isRow;

    private protected LineLayout(bool isRow) => _isRow = isRow;

    public float Spacing { get; set; }

    /// <summary>Children get the full breadth: the width of a column, the height of a row.</summary>
    public bool Stretches { get; set; }

    public override Vector2 PreferredSize
    {
        get
        {
            // A wrapping label knows its height only when it has its width.
            if (!_isRow && Stretches && !FitsWidth) StretchWidths(SizeDelta.X > 0 ? SizeDelta.X : Width);
            var (along, across, _) = Measure();
            return _isRow
                ? new Vector2(along + Padding.Width, across + Padding.Height)
                : new Vector2(across + Padding.Width, along + Padding.Height);
        }
    }

    protected override void Arrange()
    {
        if (!_isRow && Stretches) StretchWidths(Width);
        var (along, _, grow) = Measure();
        var length = _isRow ? Width - Padding.Width : Height - Padding.Height;
        var breadth = _isRow ? Height - Padding.Height : Width - Padding.Width;
        var rest = length - along;
        // With 300 to fill, a fixed child of 100, two growing ones of weight 1 and 3 and spacing
        // 10, along is 120, rest 180 and share 45, so they get 45 and 135.
        var share = grow > 0 && rest > 0 ? rest / grow : 0;
        var (start, side) = _isRow ? (ChildAlignment.Across(), ChildAlignment.Down()) : (ChildAlignment.Down(), ChildAlignment.Across());
        // Growing children use up the rest, so nothing is left to align. A negative rest, when the
        // children are too long, is aligned too.
        var at = share > 0 ? 0 : rest * start;
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not UiObject child || !Counts(child)) continue;
            var size = child.PreferredSize;
            var own = child.Grows > 0 ? child.Grows * share : _isRow ? size.X : size.Y;
            var broad = Stretches ? breadth : _isRow ? size.Y : size.X;
            var off = (breadth - broad) * side;
            if (_isRow) Place(child, Padding.Left + at, Padding.Top + off, new Vector2(own, broad));
            else Place(child, Padding.Left + off, Padding.Top + at, new Vector2(broad, own));
            at += own + Spacing;
        }
    }

    void StretchWidths(float width)
    {
        for (var i = 0; i < Children.Count; i++)
            if (Children[i] is UiObject child && Counts(child)) child.SizeDelta = child.SizeDelta with { X = width - Padding.Width };
    }

    (float Along, float Across, float Grow) Measure()
    {
        var (along, across, grow, count) = (0f, 0f, 0f, 0);
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not UiObject child || !Counts(child)) continue;
            var size = child.PreferredSize;
            // A growing child adds no length, since Arrange replaces its preferred one by its
            // share, which is 0 when no room is left.
            if (child.Grows <= 0) along += _isRow ? size.X : size.Y;
            across = MathF.Max(across, _isRow ? size.Y : size.X);
            grow += child.Grows;
            count++;
        }
        return (along + MathF.Max(0, count - 1) * Spacing, across, grow);
    }
}
