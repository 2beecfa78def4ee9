/*
 * Checks the navigator that keeps views as a tree: a root page, branches that are pages, and
 * leaves that are popups on the current branch. Each test builds a small tree with Root, Branch
 * and Leaf, makes one move, and compares view names, recorded steps or exceptions. Unlike
 * SingleNavigation, this navigator refuses a request that comes while another is running, so
 * pushes must be awaited before the next one. Views lists the living views, mostly after a loop
 * step of zero seconds that lets removals finish.
 */
using Quellor.Engine.Input;
using Quellor.Game.Navigation;
using Quellor.Game.Navigation.Branches;

namespace Quellor.Game.Tests.Navigation.Branches;

public sealed class TreeNavigationTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance of the class for each test, so no test sees the
    /// views or steps of another.
    /// </summary>
    readonly NavigatorRig<TreeNavigation> _rig = new();

    TreeNavigation Navigation => _rig.Navigation;

    public void Dispose() => _rig.Dispose();

    [Fact]
    public async Task Who_comes_back_finds_the_branch_as_he_left_it()
    {
        await Root("HomePage");
        await Leaf("LetterPopup");
        await Branch("MarketPage");
        // The popup hangs on HomePage's branch and isn't found while MarketPage is the current
        // one. It is still alive, as the end of the test shows.
        Assert.Null(Navigation.GetViewController<ViewController>("LetterPopup"));
        _rig.Steps.Clear();

        await Navigation.PopAsync();

        // HomePage is told first, before MarketPage hides. The popup would have written
        // "LetterPopup show" had it been shown anew, so it comes back without a second show step.
        Assert.Equal(["HomePage foreground(MarketPage)", "MarketPage hide", "MarketPage pop"], _rig.Steps);
        Assert.Equal("LetterPopup", Navigation.GetTopMostViewName());
        Assert.All(["HomePage", "LetterPopup"], name => Assert.True(Navigation.GetViewController<ViewController>(name) is { Showed: true, ActiveInHierarchy: true }));
    }

    [Fact]
    public async Task Pushing_a_known_page_shows_the_same_one_without_its_leaves()
    {
        var home = await Root("HomePage");
        var letter = (PopupController)await Leaf("LetterPopup");
        var answer = letter.WaitForPopAsync();
        await Branch("MarketPage");
        await Leaf("PricePopup");
        // Taken before the push, because the page gets a new token for its new visit and the old
        // one couldn't be reached through it afterwards.
        var visit = home.Token;
        bool? wasOver = null;
        // Records the state at the moment of the event: by then the page must already carry the
        // token of its new visit, although the old one is cancelled.
        Navigation.Push += (_, _) => wasOver = home.IsCancellationRequested;

        Assert.Same(home, await Branch("HomePage"));

        // The leaf ends when its page is pushed again. No result was set, so whoever waits for it
        // gets Close.
        Assert.Equal(DialogResult.Close, (await answer).Result);
        Assert.True(visit.IsCancellationRequested);
        Assert.False(wasOver);
        Assert.Equal("HomePage", Navigation.GetTopMostViewName());
        await Navigation.PopAsync();
        // The second visit to HomePage lies on top of MarketPage's branch, so one pop leads back
        // there, with its leaf still in place.
        Assert.Equal("PricePopup", Navigation.GetTopMostViewName());
    }

    [Fact]
    public async Task A_page_is_told_where_one_comes_from()
    {
        var told = new List<object?>();
        await Root("HomePage");
        await Leaf("LetterPopup");
        var market = Page("MarketPage");
        // Read inside the event, because the parameters are emptied by the time the push has
        // ended. The sender is the view on top, here the leaf, not the page under it.
        Navigation.Push += (_, _) => told.Add(market.Parameters["from_view"]);
        await Navigation.PushBranchAsync<ViewController>(market);

        Assert.Equal(["LetterPopup"], told);
        Assert.Empty(market.Parameters);
    }

    [Fact]
    public async Task What_is_asked_for_in_the_middle_of_something_is_refused()
    {
        _rig.Loop.Step(0); // what waits for the gate goes on in the loop, not on a thread of the test framework
        await Root("HomePage");
        var gate = new TaskCompletionSource();
        // The show step of MarketPage now waits for the gate, so the push below returns unfinished
        // and keeps the navigator busy.
        _rig.Showing = _ => gate.Task;
        var push = Branch("MarketPage");

        // Each kind of request fails at once with the same message instead of waiting for its
        // turn.
        foreach (var ask in (Func<Task>[])[() => Branch("AquariumPage"), () => Leaf("LetterPopup"), () => Navigation.PopAsync(), () => Navigation.GoBackRoot<ViewController>()])
            Assert.Equal("다른 작업중이다.", (await Assert.ThrowsAsync<NavigationException>(ask)).Message);

        gate.SetResult();
        await push;
        // Once the push is through, the refusal has another reason: the page asked for is already
        // the current branch.
        Assert.Equal("이미 같은 브랜치를 사용중이다.", (await Assert.ThrowsAsync<NavigationException>(() => Branch("MarketPage"))).Message);
        Assert.Equal("MarketPage", Navigation.GetTopMostViewName());
    }

    /// <summary>Whichever way leads home, only the root's page is left.</summary>
    [Theory]
    [InlineData("home")]
    [InlineData("pop to")]
    [InlineData("pops")]
    public async Task Going_home_ends_all_other_views(string way)
    {
        await Root("HomePage");
        await Branch("MarketPage");
        await Leaf("PricePopup");
        await Branch("AquariumPage");
        await Leaf("FeedPopup");

        // The last way takes four pops: FeedPopup, AquariumPage, PricePopup, MarketPage. The other
        // two jump over everything in between in one call.
        if (way == "home") Assert.Equal("HomePage", (await Navigation.GoBackRoot<ViewController>())!.Name);
        else if (way == "pop to") await Navigation.PopToAsync("HomePage");
        else
            while (!Navigation.IsTopMostView("HomePage")) await Navigation.PopAsync();
        _rig.Loop.Step(0);

        Assert.Equal(["HomePage"], Views());
        Assert.True(Navigation.GetViewController<ViewController>("HomePage") is { Showed: true, ActiveInHierarchy: true, IsBackground: false });
        // At the root there is nowhere left to go, and asking again throws instead of returning
        // the page.
        Assert.Equal("이미 루트 페이지에 있다.", (await Assert.ThrowsAsync<NavigationException>(() => Navigation.GoBackRoot<ViewController>())).Message);
    }

    [Fact]
    public async Task A_changed_branch_leads_straight_home()
    {
        await Root("HomePage");
        await Branch("MarketPage");
        await Branch("AquariumPage");

        await Navigation.ChangeBranch<ViewController>(Page("LeaguePage"));
        _rig.Loop.Step(0);
        // The change ended both MarketPage and AquariumPage, not just the current branch, so the
        // next pop has only HomePage to go to.
        Assert.Equal(["HomePage", "LeaguePage"], Views());

        await Navigation.PopAsync();
        Assert.Equal("HomePage", Navigation.GetTopMostViewName());
    }

    [Fact]
    public async Task A_page_that_ended_its_predecessor_leads_to_the_one_before()
    {
        await Root("HomePage");
        // Here the predecessor is the root, which stays in spite of pop: true. The next push does
        // end its predecessor, MarketPage.
        await Navigation.PushBranchAsync<ViewController>(Page("MarketPage"), pop: true);
        await Navigation.PushBranchAsync<ViewController>(Page("AquariumPage"), pop: true);
        _rig.Loop.Step(0);
        Assert.Equal(["HomePage", "AquariumPage"], Views());

        await Navigation.PopAsync();
        Assert.Equal("HomePage", Navigation.GetTopMostViewName());
    }

    [Fact]
    public async Task Only_the_newest_popup_lies_above_the_others()
    {
        await Root("HomePage");
        var first = await Leaf("FirstPopup");
        var second = await Leaf("SecondPopup");
        // A newer popup moves the older one down into the group of the pages. When the newer one
        // goes, the older moves up again.
        Assert.Equal(("ContentGroup", "PopupGroup"), (first.Parent!.Name, second.Parent!.Name));

        await Navigation.PopAsync();
        Assert.Equal("PopupGroup", first.Parent!.Name);
    }

    [Theory]
    [InlineData("push")]
    [InlineData("change")]
    [InlineData("leaf")]
    public async Task A_view_that_fails_gives_the_screen_back(string way)
    {
        await Root("HomePage");
        await Branch("MarketPage");
        await Leaf("PricePopup");
        // Thrown in the show step, when the new view has already been made and the navigator is in
        // the middle of its work.
        _rig.Showing = _ => throw new InvalidDataException("broken");

        await Assert.ThrowsAsync<InvalidDataException>(async () =>
        {
            if (way == "push") await Branch("AquariumPage");
            else if (way == "change") await Navigation.ChangeBranch<ViewController>(Page("AquariumPage"));
            else await Leaf("FeedPopup");
        });
        _rig.Showing = null;
        _rig.Loop.Step(0);

        // A failed push or leaf leaves the tree as it was. A change has already ended the old
        // branches when the new page fails, so only the root is left. The failed view itself is
        // gone in each case.
        Assert.Equal(way == "change" ? ["HomePage"] : ["HomePage", "MarketPage", "PricePopup"], Views());
        Assert.True(Navigation.GetViewController<ViewController>(Navigation.GetTopMostViewName()) is { Showed: true, ActiveInHierarchy: true });
        Assert.False(Navigation.Find("TouchBlocker")!.Active);
        // Succeeds only if the failure has also ended the busy state; otherwise it would be
        // refused.
        await Branch("LeaguePage");
    }

    [Fact]
    public async Task Escape_leads_back_one_view_at_a_time()
    {
        (await Root("HomePage")).SetActiveBackKey(false);
        await Branch("MarketPage");
        await Leaf("PricePopup");

        // The first press closes the popup, the second the page. The third finds HomePage, whose
        // back key was switched off, and changes nothing.
        foreach (var expected in (string[])["MarketPage", "HomePage", "HomePage"])
        {
            // One press is one frame with the key down. The release lets the next round count as a
            // new press.
            _rig.Loop.Keys.Press(Key.Escape);
            _rig.Loop.Step(1 / 60.0);
            _rig.Loop.Keys.Release(Key.Escape);
            Assert.Equal(expected, Navigation.GetTopMostViewName());
        }
    }

    [Fact]
    public async Task A_scene_starts_a_new_tree_and_knows_the_last_one()
    {
        Scenes.Add("Harbour", () => new HarbourSceneController());
        var told = new List<object?>();
        var steps = new Steps();
        Navigation.LoadingStepper = steps;
        // The same scene twice: the first change starts from nothing, the second has a scene and a
        // popup to report as its past.
        foreach (var _ in (int[])[1, 2])
        {
            // Not awaited here, because the fade moves on only while the loop runs. Awaiting
            // before Run would never end.
            var change = Navigation.ChangeSceneAsync(new Configuration.Builder().SetName("Harbour").SetTransitionType(TransitionType.Fade).Build());
            _rig.Loop.Run(0.5);
            await change;
            told.AddRange(HarbourSceneController.Told);
            await Leaf("LetterPopup");
        }

        // Two values for each change, the view and the scene it came from. The first has no
        // predecessor and gets "None" and an empty text; the second gets the popup on top and the
        // scene's own name.
        Assert.Equal(["None", "", "LetterPopup", "Harbour"], told);
        Assert.Equal(["start", "1", "finish", "start", "1", "finish"], steps);
        await Navigation.PopAsync();
        _rig.Loop.Step(0);
        // Only one QuayPage lives, so the second change has ended the views of the first.
        Assert.Equal(["QuayPage"], Views());
    }

    [Fact]
    public void There_is_one_navigator_at_a_time()
    {
        // The newcomer is the one to go, even though it is of another navigator type. Instance is
        // kept for each type, so the one of SingleNavigation stays null.
        var second = _rig.Loop.Stage.Add(new SingleNavigation());
        _rig.Loop.Step(0);

        Assert.False(second.IsAlive);
        Assert.Null(SingleNavigation.Instance);
        Assert.Same(Navigation, TreeNavigation.Instance);
    }

    static Configuration Page(string name) => NavigatorRig<TreeNavigation>.ViewOf(name);

    /// <summary>
    /// These three wait for the whole push. A test that needs one in flight keeps the task and
    /// awaits it later.
    /// </summary>
    async Task<ViewController> Root(string name) => (await Navigation.PushRootAsync<ViewController>(Page(name)))!;
    async Task<ViewController> Branch(string name) => (await Navigation.PushBranchAsync<ViewController>(Page(name)))!;
    async Task<ViewController> Leaf(string name) => (await Navigation.PushLeafAsync<ViewController>(Page(name)))!;

    /// <summary>All that live, seen or not.</summary>
    IEnumerable<string> Views()
    {
        var views = new List<ViewController>();
        Navigation.GetAllInChildren(views, includeInactive: true);
        return views.Select(view => view.Name);
    }

    sealed class HarbourSceneController : SceneController
    {
        /// <summary>
        /// Static, because the navigator makes the scene through the factory and the test never
        /// holds the instance. Each change overwrites it, so the test copies it after each round.
        /// </summary>
        public static object?[] Told { get; private set; } = [];

        public override Task InitializeAsync(Parameters? parameters)
        {
            Told = [parameters!["from_view"], parameters["prev_scene"]];
            return Task.CompletedTask;
        }

        public override Configuration GetRootViewConfiguration() => Page("QuayPage");
    }

    /// <summary>
    /// The stepper is itself the list, so it can be compared directly with the expected calls.
    /// </summary>
    sealed class Steps : List<string>, ILoadingStepper
    {
        public void StartLoading() => Add("start");
        public void SetLoadingStep(float progress) => Add($"{progress}");
        public void FinishLoading() => Add("finish");
    }
}
