/*
 * Presses a pointer on buttons in a running GameLoop and counts which presses become clicks when
 * what lies under the pointer has just appeared, changed its sign or been covered by a TouchLock.
 * The constructor lays two buttons on one rectangle, the second inactive, rests the pointer there
 * and runs the loop for 1, so the first has been in view before a test begins. The tests then
 * alter the scene, often with Swap, press through Click and compare the counters. The waits passed
 * to Run and Click are part of what is tested.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Engine.Tests.Ui;

/// <summary>No press does what the player can't have meant.</summary>
public sealed class PressGuardTests : IDisposable
{
    static readonly SKRect Place = new(0, 0, 200, 100);

    readonly GameLoop _loop = new();
    readonly Button _first, _second;

    public PressGuardTests()
    {
        _first = _loop.Stage.Add(new Button { Area = Place, Says = "Show all 4" });
        _second = _loop.Stage.Add(new Button { Area = Place, Active = false, Says = "Open 100", Costs = "1,000" });
        _loop.Pointer.Move(50, 50);
        _loop.Run(1);
    }

    public void Dispose() => _loop.Dispose();

    sealed class Button : Selectable
    {
        public int Clicks;
        public string Says = "", Costs = "";

        /// <summary>
        /// Subscribed before any handler a test adds, so those handlers find Clicks already raised.
        /// </summary>
        public Button() => Clicked += () => Clicks++;

        protected internal override string Wording => Says;
        protected internal override string Cost => Costs;

        protected override void Paint(SKCanvas canvas, SKRect area) { }
    }

    /// <summary>
    /// Takes 0.05 plus the wait, so Click(0.1) twice puts the two presses 0.15 apart.
    /// </summary>
    void Click(double thenWait)
    {
        _loop.Pointer.Press();
        _loop.Run(0.05);
        _loop.Pointer.Release();
        _loop.Run(thenWait);
    }

    void Swap() => (_first.Active, _second.Active) = (false, true);

    [Theory]
    [InlineData(0.1)]
    [InlineData(0.35)]
    public void The_second_half_of_a_double_click_is_not_for_what_appeared(double between)
    {
        _first.Clicked += Swap;
        Click(between);
        // With waits of 0.35 the last of these presses comes 1.95 after the swap and still counts
        // for nothing: a quick series stays one gesture, however long the new button has been
        // there.
        for (var i = 0; i < 5; i++) Click(between);
        Assert.Equal((1, 0), (_first.Clicks, _second.Clicks));
        _loop.Run(0.5);
        Click(0.1);
        Assert.Equal(1, _second.Clicks);
    }

    [Fact]
    public void What_appears_under_the_resting_pointer_waits_until_it_can_be_seen()
    {
        Swap();
        // The first press comes 0.1 after the swap, too early; the second comes 0.75 after it and
        // counts.
        _loop.Run(0.1);
        Click(0.6);
        Assert.Equal(0, _second.Clicks);
        Click(0.6);
        Assert.Equal(1, _second.Clicks);
    }

    /// <summary>A screen closes: what was below it is there to be seen, but takes no touch until the screen has gone.</summary>
    [Fact]
    public void What_was_seen_below_a_lock_is_not_new_when_it_goes()
    {
        Swap();
        var closing = _loop.Stage.Add(new TouchLock { Active = true });
        _loop.Run(0.3);
        Click(0.1);
        Assert.Equal(0, _second.Clicks);
        closing.Active = false;
        // 0.02 would be too short for a new button, but this one has been in view below the lock
        // since the swap.
        _loop.Run(0.02);
        Click(0.1);
        Assert.Equal(1, _second.Clicks);
    }

    /// <summary>Something closes, and the player presses on before it has gone.</summary>
    [Theory]
    [InlineData("", false, 1)]
    [InlineData("", true, 0)] // what was pressed has gone, too
    [InlineData("100", false, 0)] // nothing is bought late
    public void APressBelowAShortLockCountsOnceItIsGone(string cost, bool hasChanged, int clicks)
    {
        // Set before the long run below, so the press is refused for having a price and not for a
        // sign that has just changed.
        _first.Costs = cost;
        var closing = _loop.Stage.Add(new TouchLock { Active = true, KeepsPress = true });
        _loop.Run(1);
        Click(0.1);
        Assert.Equal(0, _first.Clicks);
        closing.Active = false;
        if (hasChanged) Swap();
        // No new press is made here: a click now can come from the kept one alone.
        _loop.Run(0.1);
        Assert.Equal((clicks, 0), (_first.Clicks, _second.Clicks));
    }

    [Fact]
    public void QuickPressesBelowAShortLockAllCount()
    {
        var closing = _loop.Stage.Add(new TouchLock { Active = true, KeepsPress = true });
        _loop.Run(1);
        Click(0.1);
        Click(0.1);
        closing.Active = false;
        _loop.Run(0.1);
        Assert.Equal(2, _first.Clicks);
    }

    [Fact]
    public void ADoubleClickIsOnePressThoughALockComesBetween()
    {
        var opening = _loop.Stage.Add(new TouchLock { KeepsPress = true });
        _first.Clicked += () => opening.Active = true;
        Click(0.1);
        // Falls under the lock, which keeps presses, yet must not come through later as a second
        // click.
        Click(0.1);
        opening.Active = false;
        _loop.Run(0.1);
        Assert.Equal(1, _first.Clicks);
    }

    [Fact]
    public void Who_aims_at_something_new_is_not_held_up()
    {
        _second.Area = new(300, 0, 500, 100);
        _first.Clicked += () => _second.Active = true;
        Click(0.02);
        // The button is as new as in the other tests, but the pointer had to travel to it, which
        // shows intent.
        _loop.Pointer.Move(400, 50);
        Click(0.02);
        Assert.Equal(1, _second.Clicks);
    }

    [Theory]
    [InlineData("Leave", "", false)]
    [InlineData("Show all 4", "500", false)]
    [InlineData("Show all 3", "", true)] // a counter or a countdown
    public void A_sign_that_changes_under_the_pointer_must_be_read_first(string words, string cost, bool isPressed)
    {
        (_first.Says, _first.Costs) = (words, cost);
        // Leaves the new sign 0.05 in view. Against "Show all 4", other words or a new price block
        // the press, while a changed digit does not.
        _loop.Run(0.05);
        Click(0.05);
        Assert.Equal(isPressed ? 1 : 0, _first.Clicks);
    }

    [Fact]
    public void A_press_holds_for_what_was_pressed()
    {
        _loop.Pointer.Press();
        _loop.Run(0.05);
        _first.Says = "Open 100";
        _loop.Pointer.Release();
        _loop.Run(0.05);
        Assert.Equal(0, _first.Clicks);
    }

    /// <summary>Each level costs more than the one before, and quick fingers buy them quickly.</summary>
    [Fact]
    public void Quick_taps_on_one_button_all_count_though_its_price_rises()
    {
        (_first.Says, _first.Costs) = ("", "10");
        _loop.Run(1);
        // Clicks is already raised here, so the price goes 11, 12 and on to 18, changing between
        // presses 0.13 apart.
        _first.Clicked += () => _first.Costs = $"{10 + _first.Clicks}";
        for (var i = 0; i < 8; i++) Click(0.08);
        Assert.Equal(8, _first.Clicks);
    }
}
