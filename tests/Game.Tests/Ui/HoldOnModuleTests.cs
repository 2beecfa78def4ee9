/*
 * Checks purchases by tap and by hold on a button with a HoldOnModule. The module calls back for
 * each purchase, and the callback only counts, so the tests compare the count before and after a
 * stretch of simulated time. The loop has to run for a hold to buy anything, whereas a click or
 * Submit counts at once.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Ui;

public sealed class HoldOnModuleTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly HoldOnModule _hold;
    readonly PaperButton _button;
    int _bought;

    public HoldOnModuleTests()
    {
        _hold = new HoldOnModule(() => _bought++);
        _button = _loop.Stage.Add(new PaperButton { SizeDelta = new(200, 80), Components = [_hold] });
        _loop.Step(0);
    }

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void A_tap_buys_once()
    {
        _loop.ClickOn(_button);
        _loop.ClickOn(_button);
        Assert.Equal(2, _bought);
    }

    [Fact]
    public void Holding_buys_faster_and_faster_until_the_release()
    {
        _loop.PressOn(_button);
        // Pressing alone buys nothing for the first 0.17 seconds. The next two stretches are
        // equally long, so the second has to bring more.
        _loop.Run(0.17);
        Assert.Equal(0, _bought);
        _loop.Run(0.11);
        var slow = _bought;
        _loop.Run(0.11);
        var fast = _bought - slow;
        Assert.InRange(slow, 1, 2);
        Assert.True(fast > slow);

        // The click that ends the hold isn't one more purchase.
        var held = _bought;
        _loop.Release();
        _loop.Run(0.5);
        Assert.Equal(held, _bought);
        _loop.ClickOn(_button);
        Assert.Equal(held + 1, _bought);
    }

    [Fact]
    public void Enter_buys_after_a_hold_that_ended_beside_the_button()
    {
        _loop.PressOn(_button);
        _loop.Run(0.4);
        // Released outside, the button gets no click to swallow, and the next real one mustn't be
        // swallowed in its place.
        _loop.Pointer.Move(900, 900);
        _loop.Release();
        var held = _bought;
        _button.Submit();
        Assert.Equal(held + 1, _bought);
    }

    [Fact]
    public void A_hold_ends_when_the_price_cannot_be_paid()
    {
        _loop.PressOn(_button);
        _loop.Run(0.4);
        var held = _bought;
        _hold.UseModule = false;
        _loop.Run(0.5);
        // The pointer is still down, yet switching the module on again doesn't take up the old
        // hold.
        _hold.UseModule = true;
        _loop.Run(0.5);
        Assert.Equal(held, _bought);
    }

    [Fact]
    public void Holding_a_purchase_for_a_second_buys_only_a_few()
    {
        var levels = 0;
        // Counts into its own variable, because this module comes from ForPurchases, which starts
        // more slowly than the one in the constructor.
        var button = _loop.Stage.Add(new PaperButton { SizeDelta = new(200, 80), Components = [HoldOnModule.ForPurchases(() => levels++)] });
        _loop.Step(0);
        _loop.PressOn(button);
        _loop.Run(1.2);
        Assert.InRange(levels, 2, 4);
        _loop.Run(5);
        var before = levels;
        _loop.Run(1);
        // After more than six seconds of holding, the pace has to settle between 15 and 21 a
        // second.
        Assert.InRange(levels - before, 15, 21);
    }
}
