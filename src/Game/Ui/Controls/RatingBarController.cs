/*
 * Keeps a star count within 0 and NumOfStar and paints the row from it.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A row of stars, the first of them filled.</summary>
public sealed class RatingBarController : Painted
{
    int _value;

    public RatingBarController() => SizeDelta = new(240, 48);

    public int NumOfStar { get; init; } = 5;

    public void SetValue(int max) => Show(ref _value, Math.Clamp(max, 0, NumOfStar));

    /// <summary>
    /// The tighter of height and width sets the size: 240 / 5 / 1.08 is about 44, below the height
    /// of 48.
    /// </summary>
    protected override void Paint(SKCanvas canvas, SKRect area) => Marks.Stars(canvas, area.Left, area.MidY, _value, NumOfStar, MathF.Min(area.Height, area.Width / NumOfStar / 1.08f));
}
