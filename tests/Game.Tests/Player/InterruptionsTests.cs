/*
 * Checks that offers and help wait for enough play time, counted over several visits, and that
 * noting one doesn't hold back the other.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Player;

public sealed class InterruptionsTests
{
    [Fact]
    public void Short_visits_add_up_and_help_has_a_pace_of_its_own()
    {
        using var visit = new Visit();
        Assert.Equal((false, true), Play(10));
        visit.Get<Interruptions>().NoteHelp();
        // One second short of the rest, help still waits; the second played after coming back
        // completes it.
        Assert.Equal((false, false), Play(Interruptions.RestOfHelp - 1));
        visit.ComeBack();
        Assert.Equal((false, true), Play(1));
        visit.ComeBack();
        Assert.Equal((true, true), Play(Interruptions.Rest));

        visit.Get<Interruptions>().NoteOffer();
        visit.ComeBack();
        Assert.Equal((false, true), Play(Interruptions.Rest - 1));
        Assert.Equal((true, true), Play(1));

        (bool, bool) Play(double seconds)
        {
            // Taken anew at each call, since ComeBack may have been called in between.
            var pace = visit.Get<Interruptions>();
            visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, seconds);
            return (pace.MayOffer, pace.MayHelp);
        }
    }
}
