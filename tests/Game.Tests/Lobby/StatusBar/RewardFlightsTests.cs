/*
 * Sends a reward flying on a GameLoop stepped by hand and checks whether it is drawn above popups
 * and when its task completes. A flight soon after a press goes above them; one that belongs to a
 * catch stays below and arrives later.
 */
using Quellor.Art.Icons;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Lobby.StatusBar;
using Quellor.Game.Navigation;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Tests.Lobby.StatusBar;

public sealed class RewardFlightsTests : IDisposable
{
    readonly GameLoop _loop = new();
    readonly RewardFlights _flights = new();

    public RewardFlightsTests()
    {
        _loop.Stage.Add(_flights);
        _loop.Step(0.1);
        // Each case begins just after a press, so the catch message alone makes the difference
        // between the rows.
        _loop.Pointer.Press();
        _loop.Pointer.Release();
        _loop.Step(0.1);
    }

    public void Dispose() => _loop.Dispose();

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Only_what_was_pressed_for_flies_above_an_open_window(bool isCatch, bool isAbove)
    {
        var arrival = _flights.FlyAsync(RewardIcons.Experience, default);
        // Published after the flight has begun, so the message must still change the order and the
        // arrival of a flight under way.
        if (isCatch) MessageBrokerHelper.Publish(new CatchFishInfoMessage(true, 1, 5, 5, 0, 1, 1, CatchFishState.New));
        Assert.Equal(isAbove, _flights.SortingOrder > SortingOrders.Popup);
        for (var i = 0; i < 10; i++) _loop.Step(0.1);
        Assert.Equal(isAbove, arrival.IsCompleted); // a catch first lands, and stays on its card for a while
        // 25 more steps make 3.5 seconds in all, by when the catch must have arrived too.
        for (var i = 0; i < 25; i++) _loop.Step(0.1);
        Assert.True(arrival.IsCompleted);
    }
}
