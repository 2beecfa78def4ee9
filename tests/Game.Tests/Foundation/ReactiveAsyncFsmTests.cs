/*
 * Drives a small state machine by single frames and compares the order in which its states report
 * themselves in Seen. Flow registers three states in its constructor and belongs to a SceneObject
 * on the loop's stage. Wait and End stay in Idle, while Hop moves on by itself.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.Foundation;

namespace Quellor.Game.Tests.Foundation;

public sealed class ReactiveAsyncFsmTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly Flow _flow = new();

    public ReactiveAsyncFsmTests() => _loop.Stage.Add(new SceneObject("Flow") { Components = [_flow] });

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void The_first_state_starts_at_once_and_one_frame_lies_between_states()
    {
        _loop.Step(0);
        _flow.StartFsm("Wait");
        Assert.Equal(["Wait"], _flow.Seen);
        _loop.Step(0.1);
        _flow.ChangeState("End");
        // The later request replaces the earlier one: Hop comes next, and End follows because Hop
        // asks for it.
        _flow.ChangeState("Hop");
        _loop.Step(0.1);
        // One step passes between leaving a state and entering the next, so nothing new is seen
        // yet.
        Assert.Equal(["Wait"], _flow.Seen);
        _loop.Step(0.1);
        Assert.Equal(["Wait", "Hop"], _flow.Seen);
        _loop.Step(0.1);
        Assert.Equal(["Wait", "Hop", "End"], _flow.Seen);
    }

    [Fact]
    public void Starting_again_cancels_the_old_run_first()
    {
        _flow.StartFsm("Wait");
        _flow.StartFsm("Hop");
        // The old run must hear of its cancellation before the new state enters.
        Assert.Equal(["Wait", "Wait cancelled", "Hop"], _flow.Seen);
        Assert.Throws<ArgumentException>(() => _flow.ChangeState("Nowhere"));
    }

    sealed class Flow : ReactiveAsyncFsm
    {
        public List<string> Seen { get; } = [];

        public Flow()
        {
            RegisterState("Wait", async token =>
            {
                // Reports cancellation while Wait is active. An ordinary change of state must not
                // trigger it, as the first test expects no such entry.
                using var _ = token.Register(() => Seen.Add("Wait cancelled"));
                Seen.Add("Wait");
                await Idle();
            });
            RegisterState("Hop", _ =>
            {
                Seen.Add("Hop");
                ChangeState("End");
                return Task.CompletedTask;
            });
            RegisterState("End", async _ =>
            {
                Seen.Add("End");
                await Idle();
            });
        }
    }
}
