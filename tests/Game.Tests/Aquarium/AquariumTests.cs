/*
 * Tests the cabin aquarium, whose jar fills by the minute, and the grand aquariums, which have
 * piles, ornaments and gifts from their fish. The time comes from a TestClock placed in the static
 * TimeHelper.Clock, so a test can jump over days or backwards. Most steps go through Leave, which
 * plays briefly, moves the clock and starts the game again on the same visit; Play lets the loop
 * run without a restart. The constructor catches thirty fish first, because the tests put fish
 * into tanks by their index.
 */
using Quellor.Game.App.Clocks;
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Aquarium.Grand;
using Quellor.Game.Fishing.Book;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tests.Server;

namespace Quellor.Game.Tests.Aquarium;

/// <summary>Both kinds of aquarium over days, restarts and clocks that are wrong.</summary>
public sealed class AquariumTests : IDisposable
{
    readonly TestClock _time = new();
    /// <summary>
    /// The clock found before the test; Dispose puts it back, since other tests share the static
    /// one.
    /// </summary>
    readonly GameClock _clock = TimeHelper.Clock;
    readonly Visit _visit;

    public AquariumTests()
    {
        // The clock is replaced before the Visit is made, so that the game starts on test time.
        TimeHelper.Clock = new GameClock(_time);
        _visit = new Visit();
        foreach (var row in Fish.Manager.Take(30)) _visit.Get<FishViewModel>().CatchFish(new IngameFishData(_visit.Get<FishViewModel>().GetFish(row.Index)!, 1));
    }

    /// <summary>
    /// Looked up at each use, so that after ComeBack a test reads from the game that is running
    /// then.
    /// </summary>
    AquariumViewModel Cabin => _visit.Get<AquariumViewModel>();
    NewAquariumViewModel Grand => _visit.Get<NewAquariumViewModel>();
    NewAquariumModel Coral => Grand.Aquariums[0];
    ItemViewModel Purse => _visit.Get<ItemViewModel>();

    public void Dispose()
    {
        // The visit closes while the test clock is still in place.
        _visit.Dispose();
        TimeHelper.Clock = _clock;
    }

    /// <summary>
    /// One unit per full minute: 59 seconds give 0, and 21600 / 60 = 360 is the limit, which 40
    /// days don't pass. A clock put back by 40 days gives 0.
    /// </summary>
    [Theory]
    [InlineData(59, 0)]
    [InlineData(60, 1)]
    [InlineData(3600, 60)]
    [InlineData(21600, 360)]
    [InlineData(40 * 86400, 360)]
    [InlineData(-40 * 86400, 0)]
    public void An_absence_fills_the_jar_up_to_six_hours(int seconds, int minutes)
    {
        Assert.True(Cabin.AssignFishInAquarium(0, 1));
        Leave(seconds);
        Assert.Equal(minutes, Cabin.StackedCount);
        // A second look pays nothing more.
        Leave(0);
        Assert.Equal(minutes, Cabin.StackedCount);
    }

    [Fact]
    public void The_rest_of_a_minute_counts_in_the_next_visit()
    {
        Cabin.AssignFishInAquarium(0, 1);
        Leave(59);
        Play(0.1);
        // 59 + 1 seconds make one minute, so the rest of the first absence must outlive a restart.
        Leave(1);
        Assert.Equal(1, Cabin.StackedCount);
    }

    [Fact]
    public void Emptying_the_jar_costs_no_begun_minute_even_if_the_game_dies_at_once()
    {
        Cabin.AssignFishInAquarium(0, 1);
        _time.Now = _time.Now.AddSeconds(40);
        Play(0.1);
        _visit.Get<AquariumGetRewardUseCase>().Execute(1);
        _time.Now = _time.Now.AddSeconds(20);
        // ComeBack is called directly, because Leave would play a moment first, and that could
        // save what the claim itself has to save. The 40 seconds before the claim and the 20 after
        // it make the one minute.
        _visit.ComeBack();
        Assert.Equal(1, Cabin.StackedCount);
    }

    [Fact]
    public void Gold_is_paid_once_and_the_fish_go_on()
    {
        for (var fish = 1; fish <= 2; fish++) Cabin.AssignFishInAquarium(0, fish);
        Leave(86400);
        // Both are read before the claim: the balance to compare with, and the amount that Execute
        // must return the first time. The second claim finds an empty jar and returns 0.
        var (held, due) = (Purse.GetCurrencyAmount(CurrencyType.Gold), Cabin.GetGoldReward());
        Assert.True(due > 0);
        Assert.Equal(due, _visit.Get<AquariumGetRewardUseCase>().Execute(1));
        Assert.Equal(0, _visit.Get<AquariumGetRewardUseCase>().Execute(1));
        Assert.Equal(held + due, Purse.GetCurrencyAmount(CurrencyType.Gold));
        // The minute passes in the running game, without a restart, to show that the emptied jar
        // still fills.
        _time.Now = _time.Now.AddSeconds(61);
        Play(0.1);
        Assert.Equal(1, Cabin.StackedCount);
    }

    [Fact]
    public void A_fish_may_live_in_two_tanks_but_once_in_each_and_a_full_one_takes_nobody()
    {
        Open();
        Assert.True(Cabin.AssignFishInAquarium(0, 1));
        Assert.True(Grand.AssignFishInAquarium(1, 1));
        Assert.False(Cabin.AssignFishInAquarium(0, 1));
        Assert.False(Grand.AssignFishInAquarium(1, 1));
        Assert.False(Grand.AssignFishInAquarium(2, 2)); // not bought
        // Fish 1 is in both tanks already. The cabin takes fish up to the tenth and the grand tank
        // up to the sixth; after that both refuse.
        for (var fish = 2; fish <= 20; fish++) Assert.Equal((fish <= 10, fish <= 6), (Cabin.AssignFishInAquarium(0, fish), Grand.AssignFishInAquarium(1, fish)));

        Cabin.WithdrawFish(0, 1);
        Leave(0);
        Assert.Equal(9, Cabin.GetAssignedFishModels(0).Count);
        Assert.Equal([1, 2, 3, 4, 5, 6], Coral.Fishes.Select(fish => fish.FishTableData.Index));
        var homes = _visit.Get<AquariumDelegator>();
        // Fish 1 has left the cabin but still lives in the grand tank, so the answer stays true.
        Assert.True(homes.GetFishAmountInAllOfAquarium(1));
        // The fish book counts the tank that a fish is wanted for.
        Assert.Equal((9, 10), ((IFishHomes)homes).Count);
        // Index 0 stands for the cabin with 9 of 10 places taken, index 1 for the first grand tank
        // with 6 of 6.
        homes.CurrentAquariumIndex = 1;
        Assert.Equal((6, 6), ((IFishHomes)homes).Count);
    }

    [Fact]
    public void Whoever_moves_out_leaves_its_gift_to_the_player_and_the_others_keep_theirs()
    {
        Open();
        for (var fish = 1; fish <= 3; fish++) Grand.AssignFishInAquarium(1, fish);
        // Gifts of 10, 11 and 12 coins are written straight into places 0 to 2, so that the test
        // needn't wait for them.
        for (var i = 0; i < 3; i++) _visit.Get<NewAquariumRepository>().Update(new NewAquariumProduceFishRewardDto(1, i, (int)CurrencyType.VeskoCoin, 10 + i));
        var coins = _visit.Coins;
        Grand.WithdrawFish(1, 1);
        Assert.Equal(coins + 10, _visit.Coins);
        // The fish behind move up together with their gifts: fish 2 with 11 coins now has place 0,
        // which is the place emptied next.
        Assert.Equal([(2, 11), (3, 12)], Coral.Entry!.fishRewards.Select(place => (place.fishIndex, (int)place.itemAmount)));
        Assert.Equal(11, _visit.Get<NewAquariumObtainFishRewardUseCase>().Execute(Coral, 0)!.ItemAmount);
        Assert.Null(_visit.Get<NewAquariumObtainFishRewardUseCase>().Execute(Coral, 0));
    }

    /// <summary>
    /// A full 600 seconds give 40, so 6000 give 400. The pile stops at 2000, which is reached after
    /// 50 such steps, or 30000 seconds.
    /// </summary>
    [Theory]
    [InlineData(599, 0)]
    [InlineData(600, 40)]
    [InlineData(6000, 400)]
    [InlineData(90 * 86400, 2000)]
    [InlineData(-90 * 86400, 0)]
    public void A_heart_works_on_until_its_pile_is_full(int seconds, int energy)
    {
        Open();
        Leave(seconds);
        Assert.Equal(energy, Coral.Pile);
        var held = Purse.GetCurrencyAmount(CurrencyType.EnergyOfLife);
        // The second claim finds nothing, so the balance may grow by the pile once.
        for (var i = 0; i < 2; i++) _visit.Get<NewAquariumObtainMainObjectRewardUseCase>().Execute(Coral);
        Assert.Equal(held + energy, Purse.GetCurrencyAmount(CurrencyType.EnergyOfLife));
        // Neither the time that it stood still nor a clock that was put back counts.
        _time.Now = _time.Now.AddSeconds(601);
        Play(0.1);
        // 601 seconds give at least one portion of 40. Up to 80 is allowed because a rest may be
        // left from before: 599 + 601 = 1200 seconds are two portions.
        Assert.InRange(Coral.Pile, 40, 80);
    }

    [Fact]
    public void More_room_on_a_full_pile_is_not_filled_at_once()
    {
        Open();
        Purse.VariateCurrency(CurrencyType.EnergyOfLife, 1000);
        Leave(30 * 86400);
        Assert.True(_visit.Get<NewAquariumUnlockSubObjectUseCase>().Execute(Coral, 2));
        Play(0.1);
        // The ornament raises the limit by 20. The pile stays at 2000, since the days it stood
        // full must not count towards the new room.
        Assert.Equal((2000, 2020), (Coral.Pile, Coral.Limit));
    }

    [Fact]
    public void Ornaments_help_once_they_are_bought_and_grow_on_life_energy()
    {
        Open();
        ICatchBonus bonus = Grand;
        Assert.Equal(0, bonus.EnergyOfLife);
        // The ornament costs 200; the other 150 are left for feeding it.
        Purse.VariateCurrency(CurrencyType.EnergyOfLife, 200 + 150);
        Assert.True(_visit.Get<NewAquariumUnlockSubObjectUseCase>().Execute(Coral, 0));
        Assert.Equal(1, bonus.EnergyOfLife);
        var feed = _visit.Get<NewAquariumEnhanceSubObjectUseCase>();
        Assert.True(feed.Execute(Coral, 0)); // all there is, which isn't enough
        Assert.Equal((1, 150, 0), (Coral.SubLevel(0).Level, Coral.SubLevel(0).Exp, Purse.GetCurrencyAmount(CurrencyType.EnergyOfLife)));
        Assert.False(feed.Execute(Coral, 0));
        Purse.VariateCurrency(CurrencyType.EnergyOfLife, 80);
        Assert.True(feed.Execute(Coral, 0));
        // Level 2 needs 200 in all. With 150 already fed, 50 of the new 80 are used and 30 stay in
        // the purse.
        Assert.Equal((2, 0, 30), (Coral.SubLevel(0).Level, Coral.SubLevel(0).Exp, Purse.GetCurrencyAmount(CurrencyType.EnergyOfLife)));
        Leave(0);
        Assert.Equal(2, bonus.EnergyOfLife);
    }

    /// <summary>However long the player was away, nobody holds more than one gift.</summary>
    [Fact]
    public void Fish_bring_gifts_while_the_player_is_away()
    {
        Open();
        for (var fish = 1; fish <= 6; fish++) Grand.AssignFishInAquarium(1, fish);
        Leave(60 * 86400);
        Assert.Equal(6, Coral.Entry!.fishRewards.Count(place => place.itemAmount > 0));
    }

    /// <summary>The wreck gives gear that exists, at every level.</summary>
    [Fact]
    public void All_tanks_can_be_bought_and_every_gear_they_make_can_be_taken()
    {
        Purse.VariateCurrency(CurrencyType.VeskoCoin, 4000);
        foreach (var tank in Grand.Aquariums) Assert.True(_visit.Get<NewAquariumUnlockUseCase>().Execute(tank));
        foreach (var level in new[] { 1, 20 })
        {
            // The levels are written to the repository, and the restart in Leave follows before
            // the piles are judged.
            foreach (var tank in Grand.Aquariums) _visit.Get<NewAquariumRepository>().Update(new NewAquariumMainObjectLevelDto(tank.Index, level, 0));
            Leave(60 * 86400);
            // Grand is read again here, so the tanks are those of the game after the restart.
            foreach (var tank in Grand.Aquariums)
            {
                Assert.True(tank.IsPileFull);
                _visit.Get<NewAquariumObtainMainObjectRewardUseCase>().Execute(tank);
                Assert.Equal(0, tank.Pile);
            }
        }
    }

    /// <summary>
    /// Buys the first grand tank with a new player's coins. The assertion stops a test here if the
    /// purchase fails.
    /// </summary>
    void Open() => Assert.True(_visit.Get<NewAquariumUnlockUseCase>().Execute(Coral));

    /// <summary>
    /// Plays a moment so that the last changes take effect, then moves the clock and restarts.
    /// Negative seconds put the clock back, and 0 gives a plain restart.
    /// </summary>
    void Leave(int seconds)
    {
        Play(0.1);
        _time.Now = _time.Now.AddSeconds(seconds);
        _visit.ComeBack();
    }

    void Play(double seconds) => _visit.Loop.Run(seconds);
}
