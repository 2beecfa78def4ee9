/*
 * Checks that tabs and their sheets stay in step when three tabs share two sheets. The constructor
 * puts the tabs on a stage and runs one step, and after that changes need loop time to fade. The
 * tests therefore start a change without awaiting it, run the loop and look at the sheets.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Navigation;

public sealed class TabViewTests : IDisposable
{
    readonly GameLoop _loop = new();
    /// <summary>
    /// One sheet fewer than tabs: tab 0 has the first, tabs 1 and 2 share the second.
    /// </summary>
    readonly Sheet[] _sheets = [new(), new()];
    readonly TabViewController _tabs;

    public TabViewTests()
    {
        _tabs = new TabViewController { Tabs = new BrinefoldTabToggleContainer(TabLook.Strip, "a", "b", "c"), SheetControllers = _sheets };
        _loop.Stage.Add(new UiObject { Children = [_tabs] });
        _loop.Step(0);
    }

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void The_parameters_choose_the_first_tab_and_the_last_tabs_share_a_sheet()
    {
        _tabs.PushAndShowAsync(new Parameters { [TabViewController.TabIndexParamKey] = 2 }).Forget();
        _loop.Run(0.5);
        Assert.Equal(2, _tabs.Tabs.Chosen);
        Assert.True(_sheets[1] is { Showed: true, Pushed: true, Changes: [2] });
        // Both sheets are pushed at the start, but the one not chosen is neither shown nor told of
        // a tab.
        Assert.True(_sheets[0] is { Showed: false, Pushed: true, Changes: [] });

        _tabs.ChangeTabView(1);
        _loop.Run(0.5);
        // Going from tab 2 to tab 1 keeps the same sheet. It is told of the new index and must end
        // fully visible, not faded out as the sheet that was left.
        Assert.Equal([2, 1], _sheets[1].Changes);
        Assert.Equal(1, _sheets[1].Alpha);
    }

    /// <summary>However fast the player changes his mind, the sheet of the tab that is on is the one to be seen.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.05)]
    [InlineData(0.15)]
    public void The_last_choice_wins(double between)
    {
        _tabs.PushAndShowAsync(new Parameters()).Forget();
        _loop.Run(0.5);
        // The choices are 1, 0, 1, 0, 1, so tab 1 wins. The pauses of 0, 0.05 and 0.15 seconds let
        // a new choice come before or during the change that is under way.
        for (var i = 1; i <= 5; i++)
        {
            _tabs.ChangeTabView(i % 2);
            _loop.Run(between);
        }
        _loop.Run(0.5);
        Assert.True(_sheets[1] is { Showed: true, Alpha: 1, BlocksTouches: true });
        Assert.True(_sheets[0] is { Showed: false, Alpha: 0, BlocksTouches: false });
    }

    sealed class Sheet : TabSheetController
    {
        public List<int> Changes { get; } = [];

        public override void OnChangedTab(int index) => Changes.Add(index);
    }
}
