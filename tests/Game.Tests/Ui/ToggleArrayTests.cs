/*
 * Joins three toggles in a ToggleArray and checks that one of them is on and that its place is
 * told through Chosen.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Ui;

public sealed class ToggleArrayTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void One_of_them_is_on_and_each_choice_is_told_by_its_place()
    {
        KitToggle[] toggles = [new(), new(), new()];
        List<int> told = [];
        var array = new ToggleArray(toggles) { Chosen = told.Add };
        _loop.Stage.Add(new UiObject { Children = toggles, Components = [array] });
        // None was switched on by hand: the array itself turns on the first.
        Assert.Equal([true, false, false], toggles.Select(toggle => toggle.isOn));
        toggles[2].isOn = true;
        // Submitting a toggle that is already on leaves it on and tells 2 again, whereas
        // SetState(1) moves the choice silently.
        toggles[2].Submit();
        array.SetState(1);
        Assert.Equal([false, true, false], toggles.Select(toggle => toggle.isOn));
        Assert.Equal([2, 2], told);
    }
}
