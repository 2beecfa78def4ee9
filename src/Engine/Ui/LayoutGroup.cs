using System.Numerics;

namespace Quellor.Engine.Ui;

/// <summary>
/// Gives its children their places, in the order of the tree. Those that are inactive or ignore layouts are left out. Children keep
/// their pivots, so they can still be scaled and turned around their own middle.
/// </summary>
public abstract class LayoutGroup : UiObject
{
    public Insets Padding { get; set; }
    public Alignment ChildAlignment { get; set; }

    private protected static bool Counts(UiObject child) => child is { Active: true, IgnoresLayout: false };

    /// <summary>Puts a child at a distance from the upper left corner.</summary>
    private protected static void Place(UiObject child, float left, float top, Vector2 size)
    {
        child.AnchorMin = child.AnchorMax = new Vector2(0, 1);
        child.SizeDelta = size;
        child.AnchoredPosition = new Vector2(left + child.Pivot.X * size.X, -top - (1 - child.Pivot.Y) * size.Y);
    }
}
