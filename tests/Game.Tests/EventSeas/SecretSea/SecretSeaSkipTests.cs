/*
 * Skips a fishing contest trip by ticket, which repeats the medals of the recorded trip. The test
 * first shows that there is nothing to skip without a record, then saves one, and compares tickets
 * and medals before and after a refused and an accepted skip.
 */
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.EventSeas.SecretSea.FishingContest;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.EventSeas.SecretSea;

public sealed class SecretSeaSkipTests : IDisposable
{
    readonly Visit _visit = new();

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void Tickets_bring_the_best_trip_again_but_never_more_than_there_are()
    {
        var sea = _visit.Get<SecretSeaFishingContestViewModel>();
        var skip = _visit.Get<SecretSeaSkipUseCase>();
        Assert.Empty(skip.Execute(sea, 1));

        // A trip is played by hand: 12 medals and one counted catch, kept by SaveRecord for the
        // skip to repeat.
        sea.ClearRecord();
        sea.UpdateReward(CurrencyType.FishMedal, 12);
        sea.UpdateNumberOfCatch();
        sea.SaveRecord();
        // Two more of the fee's currency make sure that two tickets can be spent below.
        _visit.Get<ICurrencyManageable>().VariateCurrency(sea.Fee.Type, 2);
        var (tickets, medals) = (sea.Tickets, Medals);
        Assert.Empty(skip.Execute(sea, tickets + 1));
        Assert.Equal((tickets, medals), (sea.Tickets, Medals));

        Assert.Single(skip.Execute(sea, 2));
        // Two tickets at 12 medals each bring 24.
        Assert.Equal((tickets - 2, medals + 24), (sea.Tickets, Medals));
    }

    double Medals => _visit.Get<ICurrencyManageable>().GetCurrencyAmount(CurrencyType.FishMedal);
}
