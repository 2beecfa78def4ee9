/*
 * Checks the fish book's records and rewards, and the generator's chances and weights. The random
 * source is shared by the whole process, so the constructor puts a seeded one in its place and
 * Dispose puts the former one back. The book tests catch fish made by hand, while the generator
 * tests draw them and read the chances back from the repository that keeps them.
 */
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Foundation;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Fishing;

public sealed class CatchTests : IDisposable
{
    readonly SimulatedGame _game = new();
    /// <summary>
    /// Field initializers run before the constructor's body, so this still holds the source from
    /// before the seeded one.
    /// </summary>
    readonly Random _dice = Util.Rng;

    FishViewModel Book => _game.Get<FishViewModel>();

    public CatchTests() => Util.Rng = new Random(7);

    public void Dispose()
    {
        Util.Rng = _dice;
        _game.Dispose();
    }

    [Fact]
    public void The_book_keeps_firsts_and_records_and_pays_each_once()
    {
        var row = Fish.Manager[0];
        // Weight 2 is new, 2 again is no record, and 3 is one.
        CatchFishState[] states = [.. new[] { 2f, 2f, 3f }.Select(weight => Book.CatchFish(new IngameFishData(new FishData(row), weight)))];
        Assert.Equal([CatchFishState.New, CatchFishState.LighterOrEqual, CatchFishState.Heavier], states);

        var fish = Book.GetFish(row.Index)!;
        // Three catches, but only two rewards: one for the first catch and one for the single
        // record.
        Assert.Equal((3, 3f, row.CollectionRewardCurrencyAmount + row.WeightUpdateCurrencyAmount), (fish.Count, fish.HeaviestWeight, fish.RewardAmount));
        // Each in its own currency.
        Assert.Equal(
            [((int)row.CollectionRewardCurrencyType, row.CollectionRewardCurrencyAmount), ((int)row.WeightUpdateCurrencyType, row.WeightUpdateCurrencyAmount)],
            Book.ReceiveAllRewardAtSpecificMap([Book.FishCollectionGroupDatas[row.GroupIndex]]).Select(item => (item.ItemGlobalIndex, (int)item.ItemAmount)));
        Assert.Empty(Book.ReceiveAllRewardAtSpecificMap([Book.FishCollectionGroupDatas[row.GroupIndex]]));
    }

    [Fact]
    public void A_complete_group_has_a_reward_once()
    {
        var group = Book.FishCollectionGroupDatas.Values.First();
        foreach (var fish in group.FishDatas)
        {
            // Looked at before each catch, so the reward can't come until the last fish of the
            // group is in.
            Assert.Equal(RewardReceiveState.None, group.RewardReceiveState);
            Book.CatchFish(new IngameFishData(fish, 1));
        }
        Assert.Equal(RewardReceiveState.AvailReceive, group.RewardReceiveState);
        Book.ReceiveCollectionReward(group.GroupIndex);
        // A further catch in a complete group must not make the reward available again.
        Book.CatchFish(new IngameFishData(group.FishDatas[0], 1));
        Assert.Equal(RewardReceiveState.Received, group.RewardReceiveState);
    }

    /// <summary>Each fish that isn't unique makes the next unique one likelier; then it starts over.</summary>
    [Fact]
    public void Unique_fish_of_the_map_come_after_a_while()
    {
        var generator = _game.Get<FishGenerator>();
        var chances = _game.Get<GenerateFishRepository>();
        var waited = 0;
        // Each common fish adds 100 to the chance: after three in a row it reads 300. At 10000,
        // after 100 common fish, a unique one is due at the latest.
        while (generator.GenerateForNormalMode(2, false).FishTableData.FishType == FishType.Common)
            Assert.Equal(++waited * 100, chances.ReadNormalWaveProb());
        Assert.InRange(waited, 1, 100);
        // The unique fish sets the chance back to 100, the value that one common fish leaves
        // behind.
        Assert.Equal(100, chances.ReadNormalWaveProb());

        chances.UpdateBossWaveProb(10000);
        // Map 2002 draws its unique boss from the fish of map 2.
        var boss = generator.GenerateForNormalMode(2002, true).FishTableData;
        Assert.Equal((FishType.UniqueBoss, 2), (boss.FishType, boss.AppearanceMap));
    }

    /// <summary>Those of a wild sea too: a heavier one would end all records on the calm one.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(2003)]
    public void Weights_stay_in_their_range(int map)
    {
        var fish = new FishData(Fish.Manager[0]);
        var usual = fish.FishTableData.DefaultWeight;
        // A weight is drawn at random, so one draw would prove little. The bit above 1.3 leaves
        // room for rounding in float.
        for (var i = 0; i < 200; i++)
            Assert.InRange(_game.Get<FishGenerator>().GenerateFishForFighting(fish, map).IngameWeight, usual * 0.4f, usual * 1.3001f);
    }
}
