using Quellor.Game.Foundation;
using SkiaSharp;

namespace Quellor.Game.Tests.Foundation;

public class HelperTests
{
    [Fact]
    public void A_weight_of_zero_is_never_drawn()
    {
        var drawn = Enumerable.Range(0, 2000).Select(_ => Util.RandomPerTenThousandSignList([0, 2500, 7500, 0])).ToList();

        Assert.Equal([1, 2], drawn.Distinct().Order());
        Assert.InRange(drawn.Count(position => position == 1), 300, 700);
        Assert.Equal(0, Util.RandomPercentageList([0, 0]));
    }

    [Fact]
    public void Colours_as_text()
    {
        Assert.Equal(new SKColor(255, 0, 0, 128), "FF000080".HexadecimalToColor());
        Assert.Equal(new SKColor(0, 255, 0), "00ff00".HexadecimalToColor());
    }
}
