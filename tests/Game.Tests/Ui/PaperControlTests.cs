/*
 * Puts single controls on the stage of a bare game loop and works them with pointer and keys as a
 * player would. Input is queued on the loop's Pointer and Keys and takes effect in the next Step,
 * so the checks come after one. The tests watch both the state of a control and what its callbacks
 * tell.
 */
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Ui;

public sealed class PaperControlTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// Lets one step pass before handing the control back, so it has been through a frame before
    /// any input comes.
    /// </summary>
    T Show<T>(T control) where T : UiObject
    {
        _loop.Stage.Add(control);
        _loop.Step(0.01);
        return control;
    }

    /// <summary>
    /// Position 0.52 of a range of 10 is about 5.2 and becomes 5, while 3 lies far beyond the right
    /// end and becomes 10. Setting 10 again tells nothing. Lowering Max to 4 pulls the value down
    /// and tells it, and NaN leaves it as it was.
    /// </summary>
    [Fact]
    public void A_slider_follows_press_and_drag_and_tells_each_value_once()
    {
        var values = new List<float>();
        var slider = Show(new PaperSlider { Area = new(100, 100, 532, 150), Max = 10, WholeNumbers = true, ValueChanged = values.Add });
        _loop.PressOn(slider);
        _loop.PointAt(slider, 0.52f);
        _loop.Step(0.01);
        _loop.PointAt(slider, 3);
        _loop.Step(0.01);
        _loop.Release();
        Assert.Equal([5, 10], values);
        Assert.NotEqual(SelectableState.Pressed, slider.State);
        slider.Value = 10;
        slider.Max = 4;
        Assert.Equal([5, 10, 4], values);
        slider.Value = float.NaN;
        Assert.Equal(4, slider.Value);
    }

    [Fact]
    public void A_field_takes_what_is_typed_and_pasted_up_to_its_length()
    {
        var (sent, field) = ("", new PaperField { Area = new(100, 100, 500, 160), MaxLength = 8 });
        field.Submitted = text => sent = text;
        Show(field);
        // The field has no focus yet, so these letters must not reach it.
        _loop.Keys.Type("lost");
        _loop.Step(0.01);
        Assert.Equal("", field.Text);

        _loop.ClickOn(field);
        _loop.Keys.Type("海风 Nord");
        _loop.Step(0.01);
        _loop.Keys.Press(Key.A, control: true);
        _loop.Keys.Press(Key.C, control: true);
        _loop.Keys.Press(Key.End);
        // The text has seven characters and the limit is eight, so only the first character of the
        // pasted copy still fits.
        _loop.Keys.Press(Key.V, control: true);
        _loop.Keys.Press(Key.Enter);
        _loop.Step(0.01);
        Assert.Equal("海风 Nord海", sent);

        _loop.Keys.Release(Key.Enter);
        // On a slow frame a quick hand does all of this at once.
        _loop.Keys.Press(Key.A, control: true);
        _loop.Keys.Type("Maria");
        _loop.Keys.Press(Key.Backspace);
        _loop.Keys.Type("o");
        _loop.Keys.Press(Key.Enter);
        _loop.Step(0.01);
        Assert.Equal("Mario", sent);
        Assert.NotNull(_loop.Keys.WritingAt);

        _loop.Pointer.Move(900, 900);
        _loop.Pointer.Press();
        _loop.Step(0.01);
        Assert.Null(_loop.Keys.WritingAt);
    }

    /// <summary>
    /// Button a lies under the cover that takes touches, and x is not interactable, so Tab goes to
    /// b and then c. Shift and Tab lead back to b, which Space presses as Enter does.
    /// </summary>
    [Fact]
    public void Tab_reaches_what_a_click_reaches_and_Enter_presses_it()
    {
        var pressed = "";
        PaperButton Make(string name, float left) => new() { Area = new(left, 0, left + 90, 60), Click = () => pressed += name };
        var off = Make("x", 200);
        off.Interactable = false;
        Show(new UiObject { Anchor = Anchor.Fill, Children = [Make("a", 0), Make("b", 100), off, Make("c", 300)] });
        Show(new UiObject { Area = new(0, 0, 95, 100), TakesTouches = true });
        void Press(Key key, bool shift = false)
        {
            _loop.Keys.Press(key, shift: shift);
            _loop.Keys.Release(key);
            _loop.Step(0.01);
        }
        Press(Key.Tab);
        Press(Key.Enter);
        Press(Key.Tab);
        Press(Key.Enter);
        Press(Key.Tab, shift: true);
        Press(Key.Space);
        Assert.Equal("bcb", pressed);
    }

    [Fact]
    public void Tabs_tell_what_was_chosen()
    {
        var chosen = new List<int>();
        var tabs = Show(new BrinefoldTabToggleContainer(TabLook.Strip, "One", "Two", "Three") { Area = new(0, 0, 600, 60), Changed = chosen.Add });
        _loop.ClickOn(tabs[2]);
        _loop.ClickOn(tabs[1]);
        Assert.Equal([2, 1], chosen);
        // A choice set by code moves the tab but is not told; only clicks are.
        tabs.Chosen = 0;
        Assert.Equal([2, 1], chosen);
        Assert.Equal(0, tabs.Chosen);
    }
}
