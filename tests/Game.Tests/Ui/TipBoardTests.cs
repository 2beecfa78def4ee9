/*
 * Moves a pointer over controls that have a tip and checks what the TipBoard shows, and when. The
 * constructor sets up one button with a tip and parks the pointer away from it, so each test
 * begins with nothing shown.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;

namespace Quellor.Game.Tests.Ui;

public sealed class TipBoardTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly TipBoard _board;
    readonly PaperButton _button;

    public TipBoardTests()
    {
        _button = _loop.Stage.Add(new PaperButton { Area = new(0, 0, 200, 80), Components = [new HasTip(() => new Tip("Cat", "Purrs."))] });
        _board = _loop.Stage.Add(new TipBoard());
        _loop.Pointer.Move(600, 600);
        _loop.Step(0.1);
    }

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// Resting for 0.1 seconds is too short and 0.5 is enough; after leaving, the tip is gone
    /// within 0.1.
    /// </summary>
    [Fact]
    public void A_tip_waits_for_a_resting_pointer_and_leaves_with_it()
    {
        _loop.Pointer.Move(50, 40);
        _loop.Run(0.1);
        Assert.Null(_board.Shown);
        _loop.Run(0.4);
        Assert.Equal("Cat", _board.Shown?.Title);
        _loop.Pointer.Move(600, 600);
        _loop.Run(0.1);
        Assert.Null(_board.Shown);
    }

    /// <summary>
    /// In both cases the pointer has been there for 0.2 seconds, so only the press on a disabled
    /// button can bring the tip.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_press_is_explained_only_when_it_does_nothing_else(bool usable)
    {
        _button.Enabled = usable;
        _loop.Pointer.Move(50, 40);
        _loop.Run(0.1);
        _loop.Pointer.Press();
        _loop.Run(0.1);
        Assert.Equal(usable, _board.Shown is null);
    }

    /// <summary>Its owner has a button that changes what it tells.</summary>
    [Fact]
    public void A_tip_that_a_press_makes_wrong_is_written_anew()
    {
        var fed = 68;
        // The tip is built by a function, so it can be asked again and read the new value of fed.
        var coral = _loop.Stage.Add(new UiObject { Area = new(0, 200, 200, 400), TakesTouches = true, Components = [new HasTip(() => new Tip("Coral", $"{fed}"))] });
        coral.AddChild(new PaperButton { Area = new(0, 0, 200, 80), Click = () => fed = 72 });
        _loop.Run(0.1);
        // This point lies on the inner button, which has no tip of its own, so the one of its
        // owner is shown.
        _loop.Pointer.Move(50, 240);
        _loop.Run(1);
        Assert.Equal("68", _board.Shown?.Text);
        _loop.Pointer.Press();
        _loop.Run(0.1);
        _loop.Pointer.Release();
        _loop.Run(0.1);
        Assert.Equal("72", _board.Shown?.Text);
    }

    [Fact]
    public void What_comes_to_light_under_a_resting_pointer_keeps_quiet_until_it_moves()
    {
        _button.Active = false;
        _loop.Pointer.Move(50, 40);
        _loop.Run(1);
        _button.Active = true;
        _loop.Run(1);
        Assert.Null(_board.Shown);
        // Two pixels are enough to count as a movement.
        _loop.Pointer.Move(52, 40);
        _loop.Run(1);
        Assert.NotNull(_board.Shown);
    }
}
