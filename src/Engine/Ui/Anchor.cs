using System.Numerics;

namespace Quellor.Engine.Ui;

/// <summary>Where a rectangle holds on to its parent: (0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
public readonly record struct Anchor(Vector2 Min, Vector2 Max, Vector2 Pivot)
{
    public static readonly Anchor Fill = new(Vector2.Zero, Vector2.One, new(0.5f));
    public static readonly Anchor TopLeft = Point(0, 1), Top = Point(0.5f, 1), TopRight = Point(1, 1);
    public static readonly Anchor Left = Point(0, 0.5f), Center = Point(0.5f, 0.5f), Right = Point(1, 0.5f);
    public static readonly Anchor BottomLeft = Point(0, 0), Bottom = Point(0.5f, 0), BottomRight = Point(1, 0);
    /// <summary>As wide as the parent, along one of its edges.</summary>
    public static readonly Anchor TopStrip = new(new(0, 1), new(1, 1), new(0.5f, 1)), BottomStrip = new(new(0, 0), new(1, 0), new(0.5f, 0));
    /// <summary>As high as the parent, along one of its edges.</summary>
    public static readonly Anchor LeftStrip = new(new(0, 0), new(0, 1), new(0, 0.5f)), RightStrip = new(new(1, 0), new(1, 1), new(1, 0.5f));

    static Anchor Point(float x, float y) => new(new(x, y), new(x, y), new(x, y));
}
