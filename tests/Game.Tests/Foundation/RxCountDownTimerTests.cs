/*
 * Checks a countdown of 3 seconds that tells its time once a second. The constructor subscribes
 * before a test calls Start, so the value published at the start is heard too. The loop supplies
 * the time, and the timer's token is cancelled by running out as well as by Stop.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Foundation;
using R3;

namespace Quellor.Game.Tests.Foundation;

public sealed class RxCountDownTimerTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly RxCountDownTimer _timer = new(3, 1);
    readonly List<string> _heard = [];

    public RxCountDownTimerTests() => _timer.Observable.Subscribe(left => _heard.Add($"{left}"), _ => _heard.Add("end"));

    [Fact]
    public void Tells_each_second_and_its_end()
    {
        _timer.Start();
        var token = _timer.CancellationToken;
        _loop.Run(2.5);
        Assert.False(token.IsCancellationRequested);
        _loop.Run(1);

        Assert.Equal(["3", "2", "1", "0", "end"], _heard);
        Assert.True(token.IsCancellationRequested);
    }

    [Fact]
    public void Pausing_and_added_time_put_the_end_off()
    {
        _timer.Start();
        _timer.Pause();
        _loop.Run(10);
        // Ten seconds of pause must not cost anything.
        Assert.Equal(3, _timer.LeftTime);

        _timer.Resume();
        _timer.AddTime(5);
        _loop.Run(7);
        // 3 + 5 - 7 leaves 1 second, give or take a frame.
        Assert.InRange(_timer.LeftTime, 0.9f, 1.1f);
    }

    [Fact]
    public void Stopped_it_says_no_more()
    {
        _timer.Start();
        _timer.Stop();
        _loop.Run(5);

        // The 3 comes from Start. Stop cancels the token but sends no end to the listeners.
        Assert.Equal(["3"], _heard);
        Assert.True(_timer.CancellationToken.IsCancellationRequested);
    }

    public void Dispose()
    {
        _timer.Dispose();
        _loop.Dispose();
    }
}
