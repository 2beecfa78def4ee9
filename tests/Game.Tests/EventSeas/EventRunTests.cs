/*
 * Checks how a trip that was cut short is settled at the next start: the ticket comes back, or
 * what was owed is paid. Run records the trip, ComeBack restarts the game, and the balances are
 * compared after two starts.
 */
using Quellor.Game.EventSeas;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.EventSeas;

/// <summary>The game ends in the middle of a trip, and starts again.</summary>
public sealed class EventRunTests : IDisposable
{
    readonly Visit _visit = new();

    EventRunViewModel Run => _visit.Get<EventRunViewModel>();

    public void Dispose() => _visit.Dispose();

    /// <summary>
    /// An untouched trip returns its ticket, an earned one returns nothing, and one that owes 33
    /// medals pays them and keeps the ticket.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1, 0)]
    [InlineData(true, 0, 0, 0)]
    [InlineData(false, 33, 0, 33)]
    public void The_ticket_is_still_there_or_the_trip_is_paid(bool isEarned, double owed, int tickets, double paid)
    {
        var before = (Tickets: Amount(CurrencyType.ConquerorOfSeaTicket), Medals: Amount(CurrencyType.FishMedal));
        Assert.True(Run.Begin(GameMode.ConquerorOfSea, CurrencyType.ConquerorOfSeaTicket, 1));
        if (isEarned) Run.MarkEarned();
        if (owed > 0) Run.Owe((int)CurrencyType.FishMedal, 10);
        // The second call replaces the first amount, so 33 are paid and not 43.
        if (owed > 0) Run.Owe((int)CurrencyType.FishMedal, owed);

        for (var start = 0; start < 2; start++)
        {
            _visit.ComeBack();
            Assert.Equal(start == 0 ? (GameMode.ConquerorOfSea, tickets > 0) : null, Run.Interrupted);
            // Begin took one ticket, hence the - 1; the second start must leave both balances
            // alone.
            Assert.Equal((before.Tickets - 1 + tickets, before.Medals + paid), (Amount(CurrencyType.ConquerorOfSeaTicket), Amount(CurrencyType.FishMedal)));
        }
    }

    [Fact]
    public void Without_a_ticket_nothing_begins_and_nothing_is_owed()
    {
        var before = (Amount(CurrencyType.ConquerorOfSeaTicket), Amount(CurrencyType.FishMedal));
        Assert.False(Run.Begin(GameMode.ConquerorOfSea, CurrencyType.ConquerorOfSeaTicket, 99));
        // Begin was refused for want of 99 tickets, so no trip is open and this debt must not be
        // paid by Close.
        Run.Owe((int)CurrencyType.FishMedal, 50);
        Run.Close();
        Assert.Equal(before, (Amount(CurrencyType.ConquerorOfSeaTicket), Amount(CurrencyType.FishMedal)));
    }

    double Amount(CurrencyType type) => _visit.Get<ICurrencyManageable>().GetCurrencyAmount(type);
}
