/*
 * Checks when a button counts a press as a click, and how it rests afterwards. The rest is
 * switched on for all tests, while the point of the click and the scaling are set where they
 * matter. Each test works the pointer through the loop, lets time pass and reads the number of
 * clicks, sometimes with the state and size of the button.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Ui;

public sealed class KitButtonTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly PaperButton _button = new() { Area = new(100, 100, 300, 180), cooldownEnable = true };
    int _clicks;

    public KitButtonTests()
    {
        _button.Clicked += () => _clicks++;
        _loop.Stage.Add(new UiObject { Anchor = Anchor.Fill, Children = [_button] });
        _loop.Step(0.01);
    }

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void A_double_click_counts_once_while_the_button_rests()
    {
        _loop.ClickOn(_button);
        _loop.ClickOn(_button);
        Assert.Equal(1, _clicks);
        // The clock almost stands still, yet the rest has to end within this run, so it mustn't
        // depend on scaled time.
        _loop.Clock.Scale = 0.00001;
        _loop.Run(0.5);
        _loop.ClickOn(_button);
        Assert.Equal(2, _clicks);
    }

    /// <summary>
    /// At Up, the click waits for the button to swell back if it scales, and comes with the release
    /// if it doesn't.
    /// </summary>
    [Theory]
    [InlineData(KitButton.CooldownPoint.Click, true, "release")]
    [InlineData(KitButton.CooldownPoint.Down, true, "press")]
    [InlineData(KitButton.CooldownPoint.Up, false, "release")]
    [InlineData(KitButton.CooldownPoint.Up, true, "later")]
    public void The_click_comes_at_its_point(KitButton.CooldownPoint point, bool scales, string expected)
    {
        (_button.cooldownPoint, _button.scaleEnable) = (point, scales);
        _loop.PressOn(_button);
        // The count is read after each stage, and the first stage that finds a click gives the
        // name. The check after the last run also shows that a click on press isn't followed by
        // another on release.
        var seen = _clicks == 1 ? "press" : "";
        _loop.Release();
        if (seen == "") seen = _clicks == 1 ? "release" : "later";
        _loop.Run(0.3);
        Assert.Equal(1, _clicks);
        Assert.Equal(expected, seen);
    }

    [Fact]
    public void A_button_hidden_before_its_late_click_loses_it_and_comes_back_at_its_size()
    {
        _button.cooldownPoint = KitButton.CooldownPoint.Up;
        _loop.PressOn(_button);
        _loop.Release();
        // At Up the click is still on its way after the release. Hiding the button has to drop it
        // for good, so it mustn't come when the button is shown again.
        _button.Active = false;
        _loop.Run(0.3);
        _button.Active = true;
        _loop.Run(0.3);
        Assert.Equal(0, _clicks);
        Assert.Equal(Vector2.One, _button.Scale);
    }

    [Fact]
    public void Switched_off_while_held_it_does_not_stay_pressed()
    {
        _loop.PressOn(_button);
        _loop.Run(0.1);
        Assert.Equal(SelectableState.Pressed, _button.State);
        // The release comes while the button is off. It has to end the press all the same, or the
        // button would look pressed once it is on again, but it doesn't count as a click.
        _button.Interactable = false;
        _loop.Release();
        _button.Interactable = true;
        _loop.Run(0.2);
        Assert.NotEqual(SelectableState.Pressed, _button.State);
        Assert.Equal(Vector2.One, _button.Scale);
        Assert.Equal(0, _clicks);
    }

    [Fact]
    public void A_click_that_closes_its_screen_leaves_no_rest_behind()
    {
        // The handler hides the button in the middle of its own click. The next click follows
        // after only 0.01 seconds, so it counts only if hiding has ended the rest.
        _button.Clicked += () => _button.Parent!.Active = false;
        _loop.ClickOn(_button);
        _button.Parent!.Active = true;
        _loop.Step(0.01);
        _loop.ClickOn(_button);
        Assert.Equal(2, _clicks);
    }

    [Fact]
    public void Released_elsewhere_it_is_no_click()
    {
        _loop.PressOn(_button);
        // The press began on the button, but the release has to land there too.
        _loop.Pointer.Move(900, 900);
        _loop.Release();
        Assert.Equal(0, _clicks);
    }
}
