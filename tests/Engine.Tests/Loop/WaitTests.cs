/*
 * Pins down how awaits, posted work and timers behave on the game loop: which frame they resume
 * in, in what order, and where their exceptions end up. Each test owns a fresh GameLoop, and what
 * it hands to Frame moves on only when the test advances that loop, by Step for one frame or by
 * Run for a span of seconds.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;

namespace Quellor.Engine.Tests.Loop;

public sealed class WaitTests : IDisposable
{
    readonly GameLoop _loop = new();

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void Waiters_for_one_thing_are_served_one_after_the_other()
    {
        var (busy, most, served) = (1, 0, 0);
        async Task UseAsync()
        {
            // A waiter must resume before the next one's condition is tried. Were all three
            // conditions tried first, all would see busy at 0 and most would reach 3.
            await Frame.Until(() => busy == 0);
            most = Math.Max(most, ++busy);
            await Frame.Next();
            busy--;
            served++;
        }
        for (var i = 0; i < 3; i++) UseAsync().Forget();
        busy = 0;
        _loop.Run(0.2);
        Assert.Equal((1, 3), (most, served));
    }

    sealed class Asker(Action ask) : Component
    {
        protected override void OnUpdate() => ask();
    }

    [Theory]
    [InlineData("before")]
    [InlineData("update")]
    public void The_next_frame_is_never_this_one(string from)
    {
        var frames = new List<long>();
        async Task LoopAsync()
        {
            for (var i = 0; i < 3; i++)
            {
                frames.Add(_loop.Clock.Frame);
                await Frame.Next();
            }
        }
        var asked = false;
        void Ask()
        {
            if (!asked) LoopAsync().Forget();
            asked = true;
        }
        // Asked before the first frame or from within it, the first entry is frame 1 either way,
        // and each Next must then cost a whole frame.
        if (from == "before") Frame.Post(Ask);
        else _loop.Stage.Add(new SceneObject { Components = [new Asker(Ask)] });
        _loop.Run(0.2);
        Assert.Equal([1, 2, 3], frames);
    }

    [Fact]
    public void Delays_follow_their_clock()
    {
        // At half speed the scaled second takes two real ones: after 0.95 s neither delay is over,
        // after 1.05 s the unscaled one is, and after 2.05 s both are.
        _loop.Clock.Scale = 0.5;
        var scaled = Frame.Delay(1).AsTask();
        var unscaled = Frame.DelayUnscaled(1).AsTask();
        _loop.Run(0.95);
        Assert.False(unscaled.IsCompleted);
        _loop.Run(0.1);
        Assert.True(unscaled.IsCompleted);
        Assert.False(scaled.IsCompleted);
        _loop.Run(1);
        Assert.True(scaled.IsCompleted);
    }

    [Fact]
    public void A_completed_source_continues_its_waiter_at_once()
    {
        var source = new TaskCompletionSource();
        var after = "";
        async Task WaitAsync()
        {
            await source.Task;
            after += "waiter ";
        }
        async Task RunAsync()
        {
            await Frame.Next();
            WaitAsync().Forget();
            // SetResult runs the waiter's continuation inside this call, as both are on the loop's
            // context, so "waiter" is written before "caller".
            source.SetResult();
            after += "caller";
        }
        RunAsync().Forget();
        _loop.Run(0.1);
        Assert.Equal("waiter caller", after);
    }

    [Fact]
    public void Faults_of_a_condition_reach_who_waits()
    {
        var calls = 0;
        var waiting = Frame.Until(() => ++calls == 3 ? throw new InvalidOperationException("broken") : false).AsTask();
        _loop.Run(0.2);
        Assert.IsType<InvalidOperationException>(waiting.Exception!.InnerException);
    }

    [Fact]
    public void Work_from_other_threads_runs_on_the_loops_thread()
    {
        var home = Environment.CurrentManagedThreadId;
        var ranOn = 0;
        var other = new Thread(() => Frame.Post(() => ranOn = Environment.CurrentManagedThreadId));
        other.Start();
        other.Join();
        // Join proves that the post is over, so a 0 here means the work was queued and not run on
        // the posting thread.
        Assert.Equal(0, ranOn);
        _loop.Step(0.01);
        Assert.Equal(home, ranOn);
    }

    [Fact]
    public void Who_sends_work_that_fails_is_told_instead_of_waiting_for_ever()
    {
        _loop.Step(0); // makes the loop's context the current one
        var context = SynchronizationContext.Current!;
        // Send blocks its pool thread until the loop has run the callback, so the loop below has
        // to keep stepping.
        var sending = Task.Run(() => context.Send(_ => throw new InvalidOperationException("broken"), null));
        while (!sending.IsCompleted) _loop.Step(0.01);
        Assert.IsType<InvalidOperationException>(sending.Exception!.InnerException);
    }

    [Fact]
    public void Timers_outlive_their_faults_and_do_not_catch_up()
    {
        var rings = 0;
        using var timer = new LoopTimeProvider(_loop.Clock).CreateTimer(_ =>
        {
            rings++;
            if (rings == 1) throw new InvalidOperationException("broken");
        }, null, TimeSpan.FromSeconds(0.02), TimeSpan.FromSeconds(0.02));
        for (var i = 0; i < 10; i++) _loop.Step(0.1);
        var slow = rings;
        // One second holds some fifty periods of 0.02 s, but a frame rings the timer once at most.
        // The short step afterwards shows that no missed rings were saved up.
        Assert.InRange(slow, 8, 10);
        _loop.Step(0.001);
        Assert.InRange(rings - slow, 0, 1);
    }

    [Fact]
    public void A_long_frame_counts_for_little()
    {
        _loop.Step(30);
        Assert.Equal(Clock.LongestFrame, _loop.Clock.Time, 3);
    }
}
