/*
 * Plays small clips on an Animator and compares the log of what it reports with the expected
 * order. ClipEvent adds the bare event name and StateExit adds the state with a dash in front,
 * both to the one list, so a single comparison covers events and state changes together.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Tests.Motion;

public sealed class AnimatorTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly List<string> _log = [];
    /// <summary>
    /// Event times are seconds into the clip, not shares of its length.
    /// </summary>
    readonly Animator _animator = new(
        new AnimationClip("Cast", 1, Next: "Idle") { Events = [(0.2, "throw"), (0.9, "drop")] },
        new AnimationClip("Idle", 0.5, Loops: true) { Events = [(0.25, "breathe")] },
        new AnimationClip("Fall", 0.3));

    public AnimatorTests()
    {
        _loop.Stage.Add(new SceneObject("Angler") { Components = [_animator] });
        _animator.ClipEvent += _log.Add;
        _animator.StateExit += state => _log.Add("-" + state);
    }

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void Events_and_following_states_come_in_order()
    {
        _animator.Play("Cast");
        // Cast ends at 1 s and leads to Idle, which breathes at 1.25 and 1.75 s; the next breath,
        // at 2.25 s, is out of reach.
        _loop.Run(2.2);
        Assert.Equal(["throw", "drop", "-Cast", "breathe", "breathe"], _log);
        Assert.Equal("Idle", _animator.State);
    }

    [Fact]
    public void A_key_has_one_handler_and_any_number_who_wait()
    {
        var events = new AnimationEventObserver(_animator);
        events.Register("throw", () => _log.Add("first"));
        events.Register("throw", () => _log.Add("second"));
        var (thrown, breathed) = (events.WaitForEventAsync("throw"), events.WaitForEventAsync("breathe"));
        _animator.Play("Cast");
        _loop.Run(0.5);
        // The second handler for the same key is ignored, not added and not put in the first one's
        // place.
        Assert.Equal(["throw", "first"], _log);
        Assert.Equal((true, false), (thrown.IsCompletedSuccessfully, breathed.IsCompletedSuccessfully));
        events.Unregister("throw");
        // Playing the running state again still counts as leaving it, hence "-Cast".
        _animator.Play("Cast");
        _loop.Run(0.5);
        Assert.Equal(["throw", "first", "-Cast", "throw"], _log);
    }

    [Fact]
    public void An_interrupted_state_drops_what_it_had_to_say()
    {
        _animator.Play("Cast");
        _loop.Run(0.5);
        _animator.Play("Fall");
        _loop.Run(1);
        Assert.Equal(["throw", "-Cast", "-Fall"], _log);
        Assert.True(_animator.IsOver);
    }
}
