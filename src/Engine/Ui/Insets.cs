/*
 * Sums opposite edges, so a layout can subtract its padding from a width or height in one step.
 */
namespace Quellor.Engine.Ui;

/// <summary>Room left free along the four edges.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Insets(float all) : this(all, all, all, all) { }

    public Insets(float sides, float ends) : this(sides, ends, sides, ends) { }

    public float Width => Left + Right;
    public float Height => Top + Bottom;
}
