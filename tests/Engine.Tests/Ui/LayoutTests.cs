/*
 * Checks where rows, columns and grids put their children and how large they make themselves.
 * Places adds the group to the stage, runs a few frames so that the layout is done, and lists the
 * active children as x,y,width x height in screen coordinates.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;

namespace Quellor.Engine.Tests.Ui;

public sealed class LayoutTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    static UiObject Box(float width = 50, float height = 20) => new() { SizeDelta = new(width, height) };

    string Places(LayoutGroup group)
    {
        _loop.Stage.Add(group);
        _loop.Run(0.05);
        return string.Join(" ", group.Children.OfType<UiObject>().Where(c => c.Active).Select(c => $"{c.ToScreen.TransX:0},{c.ToScreen.TransY:0},{c.Width:0}x{c.Height:0}"));
    }

    /// <summary>
    /// In the middle, 105 of content in the 280 between the paddings starts at 10 + 87.5 = 97.5,
    /// printed as 98.
    /// </summary>
    [Theory]
    [InlineData(Alignment.UpperLeft, "10,10,50x20 65,10,50x40")]
    [InlineData(Alignment.MiddleCenter, "98,90,50x20 153,80,50x40")]
    [InlineData(Alignment.LowerRight, "185,170,50x20 240,150,50x40")]
    public void A_row_lies_where_it_is_wanted(Alignment alignment, string places) =>
        Assert.Equal(places, Places(new Row { Area = new(0, 0, 300, 200), Padding = new(10), Spacing = 5, ChildAlignment = alignment, Children = [Box(), Box(50, 40)] }));

    [Fact]
    public void Growing_children_share_what_is_left()
    {
        var (one, two) = (Box(), Box());
        (one.Grows, two.Grows) = (1, 3);
        // Growing children give up their own width: the 200 beside the fixed box are split 1 to 3,
        // into 50 and 150.
        Assert.Equal("0,0,50x200 50,0,50x200 100,0,150x200", Places(new Row { Area = new(0, 0, 250, 200), Stretches = true, Children = [Box(), one, two] }));
    }

    [Fact]
    public void A_column_fits_its_children_and_skips_the_hidden_ones()
    {
        var hidden = Box();
        hidden.Active = false;
        var column = new Column { Anchor = Anchor.TopLeft, FitsWidth = true, FitsHeight = true, Padding = new(5, 10), Spacing = 4, Children = [Box(), hidden, Box(80, 30)] };
        Assert.Equal("5,10,50x20 5,34,80x30", Places(column));
        // The width is 5 + 80 + 5, the height 10 + 20 + 4 + 30 + 10. The hidden box takes neither
        // room nor spacing; shown, it adds 24.
        Assert.Equal((90f, 74f), (column.Width, column.Height));
        hidden.Active = true;
        _loop.Step(0.01);
        Assert.Equal(98, column.Height);
    }

    [Fact]
    public void A_grid_breaks_into_rows()
    {
        var grid = new Grid { Area = new(0, 0, 250, 0), FitsHeight = true, CellSize = new(70, 40), Spacing = new(10, 5), ChildAlignment = Alignment.UpperCenter, Children = [Box(), Box(), Box(), Box()] };
        // Three cells need 230 of the 250, four would need 310. The last row starts at the same 10
        // as the full one and isn't centred by itself.
        Assert.Equal("10,0,70x40 90,0,70x40 170,0,70x40 10,45,70x40", Places(grid));
        Assert.Equal(85, grid.Height);
    }
}
