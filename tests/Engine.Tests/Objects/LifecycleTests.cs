/*
 * Fixes the order in which components are created, enabled, started, updated and torn down, and
 * what happens when objects are switched, moved or destroyed in the middle of it. Part writes each
 * of its steps to the static Steps list, the tests act on a small tree on the stage, and Seen
 * hands out the steps as one string and empties the list, so each comparison covers only what came
 * since the last call.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Tests.Objects;

public sealed class LifecycleTests : IDisposable
{
    /// <summary>
    /// Shared by the parts of a test; the constructor clears it, since a new test instance would
    /// otherwise find the steps of the one before.
    /// </summary>
    static readonly List<string> Steps = [];

    readonly GameLoop _loop = new();

    public LifecycleTests() => Steps.Clear();

    public void Dispose() => _loop.Dispose();

    /// <summary>
    /// Each step is noted before its hook runs, so whatever a hook sets off shows up after the step
    /// that caused it.
    /// </summary>
    sealed class Part(string name) : Component
    {
        public Action? OnEnable, OnCreate, OnUpdating, OnLate;

        void Note(string step) => Steps.Add($"{name} {step}");

        protected override void OnCreated()
        {
            Note("created");
            OnCreate?.Invoke();
        }

        protected override void OnEnabled()
        {
            Note("enabled");
            OnEnable?.Invoke();
        }

        protected override void OnStart() => Note("start");

        protected override void OnUpdate()
        {
            Note("update");
            OnUpdating?.Invoke();
        }

        protected override void OnLateUpdate()
        {
            Note("late");
            OnLate?.Invoke();
        }

        protected override void OnDisabled() => Note("disabled");
        protected override void OnDestroyed() => Note("destroyed");
    }

    static string Seen()
    {
        var seen = string.Join(", ", Steps);
        Steps.Clear();
        return seen;
    }

    SceneObject Tree(out SceneObject child, Part? outer = null, Part? inner = null)
    {
        child = new SceneObject("Child") { Components = [inner ?? new Part("b")] };
        return new SceneObject("Parent") { Components = [outer ?? new Part("a")], Children = [child] };
    }

    [Fact]
    public void Steps_come_in_their_order_parents_first()
    {
        var parent = _loop.Stage.Add(Tree(out var child));
        // Creating and enabling happen within Add, the whole tree being created before any of it
        // is enabled. Start waits for the first frame and comes right before the part's own first
        // update.
        Assert.Equal("a created, b created, a enabled, b enabled", Seen());
        _loop.Step(0.01);
        Assert.Equal("a start, a update, b start, b update, a late, b late", Seen());
        child.Active = false;
        _loop.Step(0.01);
        Assert.Equal("b disabled, a update, a late", Seen());
        child.Active = true;
        _loop.Step(0.01);
        Assert.Equal("b enabled, a update, b update, a late, b late", Seen());
        parent.Destroy();
        parent.Destroy();
        // Destroy only marks the object: it stays alive and gets one more full frame. At the end
        // of that, parents are disabled first but children are destroyed first. A second call adds
        // nothing.
        Assert.True(parent.IsAlive);
        _loop.Step(0.01);
        Assert.Equal("a update, b update, a late, b late, a disabled, b disabled, b destroyed, a destroyed", Seen());
        Assert.False(child.IsAlive);
        Assert.Empty(_loop.Stage.Roots);
    }

    [Fact]
    public void What_is_inactive_is_created_but_waits_with_the_rest()
    {
        var parent = Tree(out var child);
        child.Active = false;
        _loop.Stage.Add(parent);
        _loop.Step(0.01);
        Assert.DoesNotContain("b enabled", Steps);
        Assert.Contains("b created", Steps);
        parent.Active = false;
        Seen();
        child.Active = true;
        _loop.Step(0.01);
        // The child's own flag is on, but it stays asleep until its parent is active too; then
        // both wake at once, without a step.
        Assert.Equal("", Seen());
        parent.Active = true;
        Assert.Equal("a enabled, b enabled", Seen());
    }

    [Fact]
    public void An_object_that_switches_itself_off_while_it_wakes_keeps_its_children_asleep()
    {
        var outer = new Part("a");
        var parent = Tree(out _, outer);
        // The parent goes inactive between its own enabling and that of its child, so b must be
        // neither enabled nor, for that reason, disabled.
        outer.OnEnable = () => parent.Active = false;
        _loop.Stage.Add(parent);
        _loop.Step(0.01);
        Assert.Equal("a created, b created, a enabled, a disabled", Seen());
    }

    [Fact]
    public void A_child_made_during_creation_is_enabled_after_its_parent()
    {
        var outer = new Part("a");
        // The child is added while its parent is created but not yet enabled. It is created on the
        // spot, yet its enabling has to wait for the parent's.
        outer.OnCreate = () => outer.Owner.AddChild(new SceneObject { Components = [new Part("c")] });
        _loop.Stage.Add(new SceneObject { Components = [outer] });
        Assert.Equal("a created, c created, a enabled, c enabled", Seen());
    }

    [Fact]
    public void What_wakes_in_a_late_update_has_its_first_frame_first()
    {
        var late = new SceneObject { Components = [new Part("b")], Active = false };
        _loop.Stage.Add(late);
        _loop.Stage.Add(new SceneObject { Components = [new Part("a") { OnLate = () => late.Active = true }] });
        Seen();
        _loop.Step(0.01);
        // Waking in the late update, b gets no late step in this frame, as it has had no start or
        // update yet.
        Assert.Equal("a start, a update, a late, b enabled", Seen());
        _loop.Step(0.01);
        Assert.Equal("a update, b start, b update, a late, b late", Seen());
    }

    [Fact]
    public void One_faulty_component_does_not_stop_the_others()
    {
        var faulty = new Part("a") { OnUpdating = () => throw new InvalidOperationException("broken") };
        _loop.Stage.Add(Tree(out _, faulty));
        Seen();
        _loop.Step(0.01);
        Assert.Contains("b update", Steps);
        _loop.Step(0.01);
        // A throw costs the part neither its place nor its later updates, so it is tried again in
        // the second frame.
        Assert.Equal(2, Steps.Count(s => s == "a update"));
    }

    [Fact]
    public void Life_ends_with_the_object_and_its_waiters_with_it()
    {
        var owner = _loop.Stage.Add(new SceneObject());
        // The delay is tied to the owner's Life, so destroying the owner cancels it instead of
        // leaving it to run for 100 seconds.
        var waiting = Frame.Delay(100, owner.Life).AsTask();
        owner.Destroy();
        _loop.Step(0.01);
        _loop.Step(0.01);
        Assert.True(waiting.IsCanceled);
        Assert.True(owner.Life.IsCancellationRequested);
    }

    [Fact]
    public void Moved_elsewhere_an_object_keeps_its_place_in_the_world()
    {
        var near = _loop.Stage.Add(new SceneObject { LocalPosition = new(10, 20), LocalRotation = 90 });
        var far = _loop.Stage.Add(new SceneObject { LocalPosition = new(-5, 3), LocalScale = new(2, 2) });
        var moved = new SceneObject { LocalPosition = new(1, 0) };
        near.AddChild(moved);
        // The parent's quarter turn takes the local (1, 0) to (0, 1), which puts the child at (10,
        // 21).
        Assert.Equal(21, moved.WorldPosition.Y, 0.001f);
        moved.SetParent(far, keepWorldPlacement: true);
        // To stay there under the new parent, which is at (-5, 3) and scaled by 2, the local
        // position has to become (7.5, 9).
        Assert.Equal((10f, 21f, 90f), (MathF.Round(moved.WorldPosition.X, 3), MathF.Round(moved.WorldPosition.Y, 3), moved.WorldRotation));
        // An object can't be put below its own child, which would close the tree into a ring.
        Assert.Throws<InvalidOperationException>(() => far.SetParent(moved));
    }
}
