using Quellor.Game.Ui;
using SkiaSharp;

namespace Quellor.Gallery.Tests;

public sealed class PaintedPicturesTests
{
    const int Small = 64, Field = 4;

    /// <summary>What compressing, and another processor, may change of a picture made small; a painter that was changed changes more.</summary>
    const double Least = 8;

    /// <summary>After a change to a painter: dotnet run --project tests/Gallery -- --postcards content/pictures</summary>
    [Fact]
    public void The_pictures_that_the_game_brings_are_what_its_painters_paint()
    {
        var stale = from picture in PaintedPictures.All().AsParallel()
                    let difference = Difference(picture.Name, picture.Paint)
                    where difference > Least
                    select $"{picture.Name} differs by {difference:0.0}";
        Assert.Empty(stale);
    }

    static double Difference(string name, Func<Art.Core.Sprite> paint)
    {
        using var kept = ContentPictures.Read(name);
        if (kept is null) return 255;
        using var painted = paint();
        // In the worst of many small fields: a new hat is no more than one.
        return Read(kept).Zip(Read(painted.Image), (before, now) => Math.Abs(before - now)).Index()
            .GroupBy(point => (point.Index / 4 % Small / Field, point.Index / 4 / Small / Field), point => point.Item).Max(field => field.Average());
    }

    static byte[] Read(SKImage picture)
    {
        using var small = new SKBitmap(new SKImageInfo(Small, Small, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(small);
        canvas.DrawImage(picture, new SKRect(0, 0, Small, Small), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
        return small.Bytes;
    }
}
