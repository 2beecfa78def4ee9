/*
 * Checks the navigator that keeps its views in a single stack. Requests made while another is
 * running wait for their turn, so many tests start several tasks, run the loop and only then await
 * them. A gate, an unfinished task returned by the rig's Showing, holds a push in its show step
 * for as long as a test needs. The tests look at the top view, the recorded steps and the answers
 * of popups, and check after failures that touches and fade are free again.
 */
using Quellor.Engine.Input;
using Quellor.Game.Navigation;

namespace Quellor.Game.Tests.Navigation;

public sealed class SingleNavigationTests : IDisposable
{
    readonly NavigatorRig _rig = new();

    SingleNavigation Navigation => _rig.Navigation;

    public void Dispose() => _rig.Dispose();

    [Fact]
    public async Task A_popup_wakes_the_view_below_before_it_leaves_and_only_the_root_hears_of_the_background()
    {
        await _rig.Push("RootPage");
        await _rig.Push("SecondPage");
        _rig.Steps.Clear();

        await _rig.Push("AskPopup");
        await Navigation.PopAsync();
        // The popup is destroyed in the next loop step, not in the pop itself. Without this the
        // last expected step would be missing.
        _rig.Loop.Step(0);

        // The two notes go to different views: background to the root, foreground to SecondPage,
        // which lies directly below the popup.
        Assert.Equal(["RootPage background(AskPopup)", "AskPopup show", "SecondPage foreground(AskPopup)", "AskPopup hide", "AskPopup pop", "AskPopup destroyed"], _rig.Steps);
    }

    [Fact]
    public async Task Changes_asked_for_at_once_run_one_after_the_other()
    {
        _rig.Loop.Step(0); // what waits for the gate goes on in the loop, not on a thread of the test framework
        await _rig.Push("RootPage");
        var gate = new TaskCompletionSource();
        // Only the first popup is held, so it alone decides when the second may begin.
        _rig.Showing = name => name == "FirstPopup" ? gate.Task : Task.CompletedTask;

        var first = _rig.Push("FirstPopup");
        var second = _rig.Push("SecondPopup");
        _rig.Loop.Run(0.1);
        // The second push has had time to run but hasn't started: the top is still the popup that
        // waits for the gate.
        Assert.Equal("FirstPopup", Navigation.GetTopViewName());

        gate.SetResult();
        _rig.Loop.Run(0.1);
        Assert.True(first.IsCompletedSuccessfully && second.IsCompletedSuccessfully);
        Assert.Equal("SecondPopup", Navigation.GetTopViewName());
    }

    /// <summary>Whichever way a popup goes, whoever waits for it gets its answer.</summary>
    [Theory]
    [InlineData("pop")]
    [InlineData("fade")]
    [InlineData("pop to")]
    [InlineData("home")]
    [InlineData("release")]
    public async Task A_popup_always_answers(string way)
    {
        await _rig.Push("RootPage");
        var popup = await _rig.PushPopup("AskPopup");
        var answer = popup.WaitForPopAsync();
        // Set before the popup leaves. Each way out must hand on this Ok and not replace it with a
        // default.
        popup.SetResult(DialogResult.Ok);

        // The last way never names the popup: the new push releases the whole popup layer, and
        // AskPopup goes with it.
        var leaving = way switch
        {
            "pop" => Navigation.PopAsync(),
            "fade" => Navigation.PopAsync(true, TransitionType.Fade),
            "pop to" => Navigation.PopToAsync("RootPage"),
            "home" => Navigation.GoBackRoot<PageController>(),
            _ => _rig.Push("OtherPopup", ContentLayer.Popup),
        };
        // Gives the fade time to end; the other ways need no such wait.
        _rig.Loop.Run(0.5);

        await leaving;
        Assert.True(answer.IsCompletedSuccessfully);
        Assert.Equal(DialogResult.Ok, (await answer).Result);
        Assert.False(popup.IsAlive);
    }

    [Fact]
    public async Task A_view_that_fails_leaves_the_navigator_usable()
    {
        await _rig.Push("RootPage");
        _rig.Showing = _ => throw new InvalidDataException("broken");
        var push = _rig.Push("BadPopup", transition: TransitionType.Fade);
        _rig.Loop.Run(0.5);
        await Assert.ThrowsAsync<InvalidDataException>(() => push);
        _rig.Showing = null;

        // The failed popup has left the stack, and the blocker and the fade are taken back too, or
        // the player would face a screen that takes no touches.
        Assert.Equal("RootPage", Navigation.GetTopViewName());
        Assert.False(Navigation.Find("TouchBlocker")!.Active);
        Assert.Equal(0, Navigation.FadeTransition.Alpha);
        await _rig.Push("GoodPopup");
        Assert.True(Navigation.IsTopMostView("GoodPopup"));
    }

    [Fact]
    public async Task A_close_that_had_to_wait_closes_nothing_else()
    {
        await _rig.Push("RootPage");
        var popup = await _rig.PushPopup("AskPopup");
        var gate = new TaskCompletionSource();
        _rig.Showing = _ => gate.Task;
        var push = _rig.Push("NewPopup");
        // The close can't run yet, since the push holds the navigator. When its turn comes,
        // NewPopup is on top, and a plain pop of the top view would close the wrong one.
        popup.OnClickClose();
        gate.SetResult();
        _rig.Loop.Run(0.1);

        await push;
        Assert.Equal("NewPopup", Navigation.GetTopViewName());
    }

    [Fact]
    public async Task Going_home_ends_well_when_another_pop_got_there_first()
    {
        await _rig.Push("RootPage");
        // Alone at the root, going home is an error. Below, the same call is made while a popup is
        // still open, and then it must not fail.
        await Assert.ThrowsAsync<NavigationException>(() => Navigation.GoBackRoot<PageController>());
        await _rig.Push("AskPopup");

        var pop = Navigation.PopAsync(true, TransitionType.Fade);
        // Waits behind the pop, which brings the stack to the root first. It then returns the root
        // page instead of throwing.
        var home = Navigation.GoBackRoot<PageController>();
        _rig.Loop.Run(0.5);

        await pop;
        Assert.Equal("RootPage", (await home)!.Name);
    }

    [Fact]
    public async Task Escape_closes_the_top_view_but_never_the_root()
    {
        await _rig.Push("RootPage");
        await _rig.Push("FirstPopup");
        await _rig.Push("SecondPopup");
        // While locked, the key does nothing, and the press isn't kept for later: after unlocking,
        // one press closes just one popup.
        Navigation.LockBackKey(true);
        Escape();
        Assert.Equal("SecondPopup", Navigation.GetTopViewName());
        Navigation.LockBackKey(false);

        Escape();
        Assert.Equal("FirstPopup", Navigation.GetTopViewName());
        Escape();
        // This press meets the root alone and must leave it there.
        Escape();
        Assert.Equal("RootPage", Navigation.GetTopViewName());
    }

    [Theory]
    [InlineData("MarketPage", "RootPage")]
    [InlineData("NewsPopup", "NewsPopup")] // nobody has read it yet
    public async Task Escape_on_the_way_to_a_page_leads_back_from_it(string view, string top)
    {
        _rig.Loop.Step(0);
        await _rig.Push("RootPage");
        var gate = new TaskCompletionSource();
        _rig.Showing = _ => gate.Task;
        var push = _rig.Push(view);
        // Pressed while the view is still in its show step, so nothing may close yet. For a page
        // the press is kept and leads back once the page is shown; for a popup it is dropped.
        Escape();
        Assert.Equal(view, Navigation.GetTopViewName());
        gate.SetResult();
        _rig.Loop.Run(0.1);
        await push;
        Assert.Equal(top, Navigation.GetTopViewName());
    }

    [Fact]
    public async Task Parameters_reach_the_view_and_are_emptied_once_it_is_shown()
    {
        var parameters = new Parameters { ["map"] = 7 };
        var seen = 0;
        // Reads the value in the show step, the last moment a view can rely on it: after the push
        // the parameters are empty.
        _rig.Showing = _ =>
        {
            seen = parameters.GetValue<int>("map");
            return Task.CompletedTask;
        };
        await Navigation.PushAsync<PageController>(new Configuration.Builder().SetName("RootPage").SetParameters(parameters).Build());
        Assert.Equal(7, seen);
        Assert.Empty(parameters);
    }

    [Fact]
    public async Task Who_asks_in_every_frame_what_is_to_be_seen_leaves_no_litter()
    {
        await _rig.Push(nameof(Page.LobbyPage));
        var seen = 0;
        Ask(); // whatever is made once
        // Counts only this thread, so tests running beside this one don't disturb it. Nothing is
        // awaited between the two readings, which keeps them on the same thread.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Ask();
        // A thousand rounds may cost 500 bytes in all, so even one small object for each round
        // would fail.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 500);
        // Two calls of 1000 rounds with two questions each: every answer was yes, so the cheap
        // path is the one that finds the page.
        Assert.Equal(4000, seen);

        void Ask()
        {
            for (var i = 0; i < 1000; i++) seen += (NavigationHelper.IsTopMostView(Page.LobbyPage) ? 1 : 0) + (NavigationHelper.IsShowingView(Page.LobbyPage) ? 1 : 0);
        }
    }

    /// <summary>
    /// Holds the key for one frame and lets go, so that a following call counts as a new press.
    /// </summary>
    void Escape()
    {
        _rig.Loop.Keys.Press(Key.Escape);
        _rig.Loop.Step(1 / 60.0);
        _rig.Loop.Keys.Release(Key.Escape);
    }
}
