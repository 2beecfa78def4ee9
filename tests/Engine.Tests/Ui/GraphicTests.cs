/*
 * Draws a red picture of 100 by 100 through the loop's screen onto a bitmap and reads a few pixels
 * back. Look turns them into a string, one letter per point, so that a fill or a tint can be
 * compared with a short pattern.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Engine.Tests.Ui;

public sealed class GraphicTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly Picture _picture = new((canvas, area) => canvas.DrawRect(area, new SKPaint { Color = SKColors.Red })) { Area = new(0, 0, 100, 100) };

    public GraphicTests() => _loop.Stage.Add(_picture);

    public void Dispose() => _loop.Dispose();

    /// <summary>One letter for each of a few points: the middles of the four edges and the corners, clockwise from the top.</summary>
    string Look()
    {
        _loop.Step(0.01);
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        _loop.Screen.Draw(surface.Canvas);
        // The points lie slightly off the middle lines, so no cut runs through them: half a round
        // fill ends at the bottom between x = 52, still red, and x = 48, already empty.
        using var pixels = surface.PeekPixels();
        (int, int)[] points = [(52, 10), (90, 12), (90, 52), (88, 90), (48, 90), (10, 88), (10, 48), (12, 10)];
        return string.Concat(points.Select(p => pixels.GetPixelColor(p.Item1, p.Item2) switch
        {
            { Alpha: 0 } => '.',
            { Red: 255, Green: 0, Blue: 0 } => 'R',
            { Red: > 120 and < 136, Green: 0, Blue: 0 } => 'r',
            _ => '?',
        }));
    }

    /// <summary>
    /// Filled both ways, 0.5 is a quarter turn to each side of the top, which leaves the lower half
    /// empty.
    /// </summary>
    [Theory]
    [InlineData(Fill.Whole, 0.3f, "RRRRRRRR")]
    [InlineData(Fill.FromLeft, 0.3f, ".....RRR")]
    [InlineData(Fill.FromRight, 0.3f, ".RRR....")]
    [InlineData(Fill.FromTop, 0.3f, "RR.....R")]
    [InlineData(Fill.FromBottom, 0.3f, "...RRR..")]
    [InlineData(Fill.Round, 0.5f, "RRRR....")]
    [InlineData(Fill.RoundBothWays, 0.5f, "RR....RR")]
    [InlineData(Fill.Round, 0, "........")]
    [InlineData(Fill.Round, 1, "RRRRRRRR")]
    public void A_picture_is_filled_in_part(Fill fill, float amount, string look)
    {
        (_picture.Fill, _picture.FillAmount) = (fill, amount);
        Assert.Equal(look, Look());
    }

    [Fact]
    public void A_tint_changes_its_colours()
    {
        // The tint multiplies: red 255 times 128 / 255 gives 128, inside the range that Look shows
        // as "r".
        _picture.Tint = new SKColor(128, 255, 255);
        Assert.Equal("rrrrrrrr", Look());
        _picture.Tint = SKColors.White;
        Assert.Equal("RRRRRRRR", Look());
    }
}
