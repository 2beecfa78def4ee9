/*
 * Checks when the fishing state machine enters, leaves and gives up its phases. Each test calls
 * Make for a loop and a machine whose phases write "+Name" on entry and "-Name" on exit to _steps,
 * so the order of events can be compared as a list. Changes are only wishes until the loop steps,
 * which is why the tests run it between asking and asserting. Log output is muted for the test and
 * restored in Dispose.
 */
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.Fishing.States;

namespace Quellor.Game.Tests.Fishing;

public sealed class FishingFsmTests : IDisposable
{
    // Made by each test itself: waits go on at once only on the loop's own context.
    GameLoop _loop = null!;
    readonly List<string> _steps = [];
    readonly LogSink _sink = Log.Sink;

    public FishingFsmTests() => Log.Sink = (_, _) => { };

    public void Dispose()
    {
        Log.Sink = _sink;
        _loop.Dispose();
    }

    [Fact]
    public void Changes_take_effect_a_frame_later_and_the_last_wish_wins()
    {
        var fsm = Make();
        fsm.Play(FishingFsmState.Casting);
        fsm.ChangeState(FishingFsmState.Hook);
        fsm.ChangeState(FishingFsmState.Landing);
        fsm.ChangeState(FishingFsmState.Casting); // where it is already: ignored
        // Play enters its phase at once, while the three wishes are still waiting for a frame.
        Assert.Equal(["+Casting"], _steps);

        // One step carries out the last valid wish, and Hook is never entered.
        _loop.Step(0.01);
        Assert.Equal(["+Casting", "-Casting", "+Landing"], _steps);
    }

    [Fact]
    public void Whoever_waits_for_an_exit_can_stop_the_machine_before_the_next_phase()
    {
        var fsm = Make();
        fsm.Play(FishingFsmState.ChangeMap);
        // Has to be waiting before the change is asked for, or the exit could pass unnoticed.
        StopAfterMapAsync().Forget();
        fsm.ChangeState(FishingFsmState.ChangeMapComplete);
        _loop.Run(0.1);

        // The waiter's turn comes between the exit and the next entry. Its Stop drops the pending
        // phase, so there is no "+ChangeMapComplete" and no second exit.
        Assert.Equal(["+ChangeMap", "-ChangeMap", "stop"], _steps);
        Assert.Equal(FishingFsmState.Null, fsm.CurrentState.CurrentValue);

        async Task StopAfterMapAsync()
        {
            await fsm.WaitUntilExitAsync(FishingFsmState.ChangeMap, CancellationToken.None);
            _steps.Add("stop");
            fsm.Stop();
        }
    }

    [Fact]
    public void Whoever_waits_for_a_phase_goes_on_when_it_is_entered_anew()
    {
        var fsm = Make();
        fsm.Play(FishingFsmState.Casting);
        var again = fsm.WaitUntilEnterAsync(FishingFsmState.Casting, CancellationToken.None);
        fsm.ChangeState(FishingFsmState.Hook);
        _loop.Run(0.1);
        // Being in Casting when the wait begins doesn't count, nor does the change to Hook. It
        // takes a new entry.
        Assert.False(again.IsCompleted);

        fsm.ChangeState(FishingFsmState.Casting);
        _loop.Run(0.1);
        Assert.True(again.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_phase_that_fails_is_told_once_and_can_still_be_left()
    {
        List<FishingFsmState> failed = [];
        var fsm = Make();
        fsm.Failed += failed.Add;
        // Failure throws as soon as it executes, but the machine stays in it, as its later exit
        // shows.
        fsm.Play(FishingFsmState.Failure);
        _loop.Run(0.1);
        fsm.ChangeState(FishingFsmState.Casting);
        _loop.Run(0.1);

        Assert.Equal([FishingFsmState.Failure], failed);
        Assert.Equal(["+Failure", "-Failure", "+Casting"], _steps);
    }

    [Fact]
    public void The_work_of_a_phase_ends_with_it()
    {
        var fsm = Make();
        fsm.Play(FishingFsmState.Casting);
        // Just past the first second of work, so exactly one "worked" is written. Five more
        // seconds after the stop must add nothing.
        _loop.Run(1.05);
        fsm.Stop();
        _loop.Run(5);
        Assert.Equal(["+Casting", "worked", "-Casting"], _steps);
    }

    /// <summary>
    /// Needed first in every test, since Dispose expects a loop to be there.
    /// </summary>
    FishingFsm Make()
    {
        _loop = new GameLoop();
        return new FishingFsm(((FishingFsmState[])[FishingFsmState.Casting, FishingFsmState.Hook, FishingFsmState.Landing, FishingFsmState.ChangeMap, FishingFsmState.ChangeMapComplete, FishingFsmState.Failure])
            .Select(name => new Noted(name, _steps)));
    }

    /// <summary>Casting works once a second; the failure really fails.</summary>
    sealed class Noted(FishingFsmState name, List<string> steps) : FishingStateBase(name)
    {
        protected override void OnEnter() => steps.Add($"+{Name}");

        protected override void OnExit() => steps.Add($"-{Name}");

        /// <summary>
        /// Phases other than Casting and Failure finish their work at once but stay current until a
        /// change. Casting would work for ever, so only its token, through the delay, ends it.
        /// </summary>
        protected override async Task OnExecuteAsync(CancellationToken token)
        {
            if (Name == FishingFsmState.Failure) throw new InvalidOperationException("on purpose");
            while (Name == FishingFsmState.Casting)
            {
                await Frame.Delay(1, token);
                steps.Add("worked");
            }
        }
    }
}
