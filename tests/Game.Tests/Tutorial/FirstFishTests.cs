/*
 * Plays a new game, through one return to it, until nine fish are caught, and checks that the
 * first has index 1 and some later one has another.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using R3;

namespace Quellor.Game.Tests.Tutorial;

public sealed class FirstFishTests
{
    [Fact]
    public void The_first_fish_of_all_is_the_one_that_the_cat_remembers()
    {
        using var player = new Newcomer(5);
        var fish = new List<int>();
        using var catches = MessageBrokerHelper.Receive<CatchFishInfoMessage>().Where(static fish => fish.IsCatch).Subscribe(caught => fish.Add(caught.FishIndex));
        while (fish.Count < 1) player.Loop.Run(1);
        player.ComeBack();
        while (fish.Count < 9) player.Loop.Run(1);
        Assert.Equal(1, fish[0]);
        Assert.Contains(fish, static index => index != 1);
    }
}
