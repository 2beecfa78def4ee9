/*
 * Tries parts that change how a control looks: a scale while it is pressed, a row of tabs and a
 * tint shared by several pictures. The pressing tests put the control on the stage and step once
 * before they touch it, then run 0.2 seconds so that the change can finish.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;
using SkiaSharp;

namespace Quellor.Game.Tests.Ui;

public sealed class ButtonPartTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void Any_control_can_swell()
    {
        // The scale is hung on a toggle to show that it doesn't need a button.
        var toggle = new KitToggle { Area = new(0, 0, 100, 100), Components = [new ButtonScale { Scale = new(1.5f) }] };
        _loop.Stage.Add(toggle);
        _loop.Step(0.01);
        _loop.PressOn(toggle);
        _loop.Run(0.2);
        Assert.Equal(new Vector2(1.5f), toggle.Scale);
        _loop.Release();
        _loop.Run(0.2);
        Assert.Equal(Vector2.One, toggle.Scale);
    }

    /// <summary>
    /// Index 1 swaps the middle button for its highlighted twin, giving 101 and 010. An index
    /// outside the row, below or above, highlights nothing and leaves all normal buttons showing.
    /// </summary>
    [Theory]
    [InlineData(1, "101 010")]
    [InlineData(-1, "111 000")]
    [InlineData(7, "111 000")]
    public void One_of_the_highlighted_buttons_shows(int index, string shown)
    {
        PaperButton[] Make() => [new(), new(), new()];
        var tabs = new EasyTabButton { NormalButtons = Make(), HighlightButtons = Make() };
        tabs.SetActive(index);
        static string Shown(Selectable[] row) => string.Concat(row.Select(b => b.Active ? '1' : '0'));
        Assert.Equal(shown, $"{Shown(tabs.NormalButtons)} {Shown(tabs.HighlightButtons)}");
    }

    [Fact]
    public void A_tint_reaches_all_pictures_around_the_target()
    {
        var pictures = new[] { new Picture((_, _) => { }), new Picture((_, _) => { }) };
        // Only the first picture is named as target; the second has to take the tint as its
        // neighbour under the same parent.
        var button = new ButtonMultiGraphicTarget { Area = new(0, 0, 100, 100), TargetGraphic = pictures[0], PressedColor = SKColors.Red };
        _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [.. pictures, button] });
        _loop.Step(0.01);
        _loop.PressOn(button);
        _loop.Run(0.2);
        Assert.All(pictures, p => Assert.Equal(SKColors.Red, p.Tint));
    }
}
