using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.GoldenFishery;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Simulation;

namespace Quellor.Game.Tests.EventSeas;

/// <summary>Trips of the real game, without a window: one ticket, one trip, one payment, and the usual sea afterwards.</summary>
public sealed class EventTripTests : IDisposable
{
    readonly SimulatedGame _game = new();
    readonly LogSink _sink = Log.Sink;
    readonly List<string> _errors = [];

    public EventTripTests()
    {
        Log.Sink = (level, line) =>
        {
            if (level == LogLevel.Error) _errors.Add(line);
        };
        _game.StartFishing();
        _game.Run(3);
    }

    EventModeManagerBase Trip => Assert.IsAssignableFrom<EventModeManagerBase>(_game.Manager.CurrentMode);

    public void Dispose()
    {
        _game.Dispose();
        Log.Sink = _sink;
    }

    [Fact]
    public void A_trip_lasts_a_minute_pays_catch_by_catch_and_leads_home()
    {
        var (energy, tickets) = (Amount(CurrencyType.EnergyOfSea), Amount(CurrencyType.GoldenSeaAreaTicket));
        Enter(_game.Get<SecretSeaGoldenFisheryViewModel>());
        Assert.Equal(tickets - 1, Amount(CurrencyType.GoldenSeaAreaTicket));
        _game.Run(100);
        Assert.True(Trip.IsOver);
        Assert.Equal(FishingFsmState.Idle, Trip.CurrentState);
        var sea = _game.Get<SecretSeaGoldenFisheryViewModel>();
        Assert.True(sea.NormalCount > 0, $"{Trip.End}");
        Assert.Equal(energy + (double)sea.Rewards[0].Amount, Amount(CurrencyType.EnergyOfSea));

        GoHome();
        Assert.Empty(_errors);
    }

    void Enter(SecretSeaViewModelBase sea)
    {
        var entry = _game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea);
        _game.Run(9);
        Assert.True(entry is { IsCompletedSuccessfully: true, Result: true });
        Assert.Equal(sea.Mode, _game.Manager.CurrentMode.Mode);
    }

    void GoHome()
    {
        _game.Manager.ReturnToNormalModeAsync().Forget();
        _game.Run(12);
        Assert.Equal(GameMode.Normal, _game.Manager.CurrentMode.Mode);
        Assert.False(_game.Screens.IsCovered);
    }

    double Amount(CurrencyType type) => _game.Get<ICurrencyManageable>().GetCurrencyAmount(type);
}
