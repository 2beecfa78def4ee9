/*
 * Checks three toggles in a group: which one is on, and who is told of a change, in what order.
 * Toggles write their name with + or - into one list and the group writes the active index, so a
 * string such as "a- 1 b+" shows the whole course of a tap. The constructor lets the group settle
 * and then empties the list, so each test starts with the first toggle on and nothing told. The
 * last test uses a toggle without a group.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Ui;

public sealed class KitToggleTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly UiObject _root = new() { Anchor = Anchor.Fill };
    readonly KitToggleGroup _group = new();
    readonly KitToggle[] _toggles;
    readonly List<string> _told = [];

    public KitToggleTests()
    {
        _root.Add(_group);
        // Each toggle is 90 wide and starts 100 after the one before, so a click hits just one.
        _toggles = [.. "abc".Select((name, i) => new KitToggle { Name = $"{name}", Area = new(100 * i, 0, 100 * i + 90, 90), group = _group })];
        foreach (var toggle in _toggles)
        {
            toggle.onValueChanged = on => _told.Add($"{toggle.Name}{(on ? "+" : "-")}");
            _root.AddChild(toggle);
        }
        _group.onActiveToggleChanged = index => _told.Add($"{index}");
        _loop.Stage.Add(_root);
        _loop.Step(0.01);
        // Drops what was told while the group chose its first toggle.
        _told.Clear();
    }

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// Reading it empties the list, so each check sees only what came since the last one. A second
    /// read in a row gives an empty string.
    /// </summary>
    string Told
    {
        get
        {
            var told = string.Join(" ", _told);
            _told.Clear();
            return told;
        }
    }

    [Fact]
    public void One_is_always_on_and_a_tap_moves_it()
    {
        Assert.Equal(0, _group.GetActiveToggleIndex());
        _loop.ClickOn(_toggles[1]);
        Assert.Equal("a- 1 b+", Told);
        _loop.ClickOn(_toggles[1]);
        // A tap on the toggle that is already on leaves it on, but it and the group tell of it
        // once more.
        Assert.Equal("1 b+", Told);
        Assert.Equal([false, true, false], _toggles.Select(t => t.isOn));
    }

    [Fact]
    public void Silent_changes_tell_nobody()
    {
        _toggles[2].SetIsOnWithoutNotify(true);
        Assert.Equal("", Told);
        // Nobody was told, yet the group has moved on to the new toggle.
        Assert.Equal(2, _group.GetActiveToggleIndex());
        _group.SetAllTogglesOff(sendCallback: false);
        // Without callbacks the toggles keep quiet, but the group still tells that none is active,
        // as -1.
        Assert.Equal("-1", Told);
        Assert.False(_group.AnyTogglesOn());
    }

    [Fact]
    public void A_predicate_refuses_taps_but_not_code()
    {
        _toggles[1].onPredicateToggle = () => false;
        _loop.ClickOn(_toggles[1]);
        Assert.False(_toggles[1].isOn);
        // The predicate still says no here; it is asked for taps, not when code sets the value.
        _toggles[1].isOn = true;
        Assert.Equal(1, _group.GetActiveToggleIndex());
    }

    [Fact]
    public void When_the_chosen_one_goes_the_first_of_the_others_takes_over()
    {
        _toggles[2].isOn = true;
        _toggles[2].Destroy();
        // The group chooses again only after the destroyed toggle has left, which takes a step.
        _loop.Step(0.01);
        Assert.True(_toggles[0].isOn);
    }

    [Fact]
    public void A_screen_that_goes_away_chooses_nothing_more()
    {
        _toggles[2].isOn = true;
        _told.Clear();
        // The toggles leave along with their group here, so no other toggle may be switched on in
        // passing.
        _root.Destroy();
        _loop.Step(0.01);
        Assert.Equal("", Told);
    }

    [Fact]
    public void The_on_look_fades_in_and_goes_at_once()
    {
        var toggle = new KitToggle { onGroup = new UiObject(), offGroup = new UiObject() };
        toggle.AddChild(toggle.onGroup);
        toggle.AddChild(toggle.offGroup);
        _loop.Stage.Add(toggle);
        Assert.Equal((0f, 1f), (toggle.onGroup.Alpha, toggle.offGroup.Alpha));
        toggle.isOn = true;
        _loop.Run(0.05);
        // After 0.05 seconds the fade is still under way, while the off look has already gone.
        // Another 0.1 seconds complete it.
        Assert.InRange(toggle.onGroup.Alpha, 0.2f, 0.9f);
        Assert.Equal(0, toggle.offGroup.Alpha);
        _loop.Run(0.1);
        Assert.Equal(1, toggle.onGroup.Alpha);
        toggle.isOn = false;
        Assert.Equal((0f, 1f), (toggle.onGroup.Alpha, toggle.offGroup.Alpha));
    }
}
