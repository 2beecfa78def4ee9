/*
 * Plays whole event trips in a SimulatedGame, from the harbour to the return to the normal sea. A
 * test picks a sea with Sea, sets the angler's strength, then calls Enter, lets the loop run and
 * calls GoHome. Tasks are started without waiting and move on only as the game runs, so the
 * lengths of the runs matter. Complaints writes errors into _errors, which must be empty after an
 * ordinary trip.
 */
using System.Numerics;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.EventSeas;
using Quellor.Game.EventSeas.SecretSea;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.States;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Simulation;
using R3;

namespace Quellor.Game.Tests.EventSeas;

/// <summary>Trips of the real game, without a window: one ticket, one trip, one payment, and the usual sea afterwards.</summary>
public sealed class EventTripTests : IDisposable
{
    readonly SimulatedGame _game = new();
    readonly Complaints _hearing;
    readonly List<string> _errors = [];

    public EventTripTests()
    {
        _hearing = new Complaints(_errors.Add);
        _game.StartFishing();
        _game.Run(3);
    }

    /// <summary>
    /// Fails when the current mode is no event, so it can be used only between Enter and GoHome.
    /// </summary>
    EventModeManagerBase Trip => Assert.IsAssignableFrom<EventModeManagerBase>(_game.Manager.CurrentMode);

    public void Dispose()
    {
        _game.Dispose();
        _hearing.Dispose();
    }

    /// <summary>The clock, the last fish, the angler's end or the player's wish: each ends a trip, and only one of them.</summary>
    [Theory]
    [InlineData(GameMode.GoldenFishery, 1, EventEnd.TimeOver)]
    [InlineData(GameMode.GoldenFishery, 1e6, EventEnd.Complete)]
    [InlineData(GameMode.FishingContest, 1, EventEnd.TimeOver)]
    [InlineData(GameMode.FishingContest, 1e6, EventEnd.Complete)]
    [InlineData(GameMode.ConquerorOfSea, 1, EventEnd.TimeOver)]
    [InlineData(GameMode.MonsterOfSea, 1, EventEnd.Lost)]
    [InlineData(GameMode.ConquerorOfSea, 1, EventEnd.Left)]
    public void A_trip_takes_a_ticket_ends_once_pays_once_and_leads_home(GameMode mode, double strength, EventEnd end)
    {
        var sea = Sea(mode);
        var abilities = _game.Get<ICharacterAbilityManager>().GetAbilities();
        // The strength decides the end: with 1 the fish outlast the clock, with a million they are
        // all caught before it runs out.
        abilities.AddStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.Constellation, new BigInteger(strength), AbilityRefType.Number);
        // Nobody bites, so that only what is meant to end the trip does.
        foreach (var armour in (AbilityType[])[AbilityType.DecreaseBossFishDamagePercent, AbilityType.DecreaseNormalFishDamagePercent])
            abilities.AddStaticAbilityValue(armour, AbilityAllocator.Constellation, 10_000, AbilityRefType.Number);
        var tickets = Amount(sea.Fee.Type);
        var ends = 0;
        // Counts the finish messages, so that a trip which ends twice is noticed even if its end
        // state looks right.
        using var counting = MessageBrokerHelper.Receive<SecretSeaFinishMessage>().Subscribe(_ => ends++);

        Enter(sea);
        Assert.Equal(tickets - 1, Amount(sea.Fee.Type));
        // Gives the balance without this trip's rewards. Enter has already played some seconds,
        // and outside the damage seas what was caught by then is in the purse, so it is taken off.
        // A damage sea pays at the end, so nothing is subtracted there.
        var before = sea.Rewards.Select(reward => Amount(reward.Type) - (sea is SecretSeaDamageViewModelBase ? 0 : (double)reward.Amount)).ToArray();
        _game.Run(8);
        // Two of the ends must be brought about by hand, after 8 seconds of fishing; the others
        // come by themselves in the next 70.
        if (end == EventEnd.Left) Trip.MissFish();
        if (end == EventEnd.Lost) _game.Get<FishingShareData>().EndGameReason = EndGameReason.FishRelease;
        _game.Run(70);
        // The trip is over by now. Both calls ask for an end again, and neither may change the
        // end, send a second message or pay twice.
        Trip.MissFish();
        Trip.ChangeProgress();
        _game.Run(10);

        Assert.Equal((end, FishingFsmState.Idle, 1), (Trip.End, Trip.CurrentState, ends));
        Assert.All(sea.Rewards, reward => Assert.True(reward.Amount > 0));
        Assert.Equal(sea.Rewards.Select((reward, i) => before[i] + (double)reward.Amount), sea.Rewards.Select(reward => Amount(reward.Type)));
        // The first trip to this sea is also its best, so the record equals the rewards.
        Assert.Equal(sea.Rewards, sea.BestRewards);
        Assert.False(_game.Get<EventRunViewModel>().IsUnderWay);
        GoHome();
        Assert.Empty(_errors);
    }

    [Fact]
    public void A_catch_pays_what_the_harbour_has_promised()
    {
        var sea = Sea(GameMode.FishingContest);
        var abilities = _game.Get<ICharacterAbilityManager>().GetAbilities();
        abilities.AddStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.Constellation, 1_000_000, AbilityRefType.Number);
        // 5,000 raises the reward by half, which is the factor 1.5 in the promise below.
        abilities.AddStaticAbilityValue(sea.Mode.GetIncreaseRewardAbilityTypeFromGameMode(), AbilityAllocator.Constellation, 5_000, AbilityRefType.Number);
        var stage = FishingContestStage.Manager.GetItemByStage(sea.Chosen)!;
        var promise = sea.GainOf(stage.RewardCurrencyType, stage.RewardAmount);
        Assert.Equal(new BigInteger(stage.RewardAmount * 1.5), promise);

        Enter(sea);
        _game.Run(70);

        Assert.True(sea.Score > 1);
        // The promise is for one point, so the payment is the promise times the score. A score
        // above 1 is needed to show that.
        Assert.Equal(promise * sea.Score, sea.Rewards[0].Amount);
        GoHome();
    }

    [Fact]
    public void A_great_fish_that_gives_in_just_before_the_bell_still_lands()
    {
        Enter(Sea(GameMode.GoldenFishery));
        var catching = _game.Get<FishingShareData>();
        // Goes on until a boss fish is on the line and dead. Weaker fish on the way are worn down
        // in the same manner.
        while (catching is not { IngameFishData.IsBossFish: true, TargetFishFightingData.IsDead: true })
        {
            // The next blow is the last.
            if (Trip.CurrentState == FishingFsmState.InFighting && catching.TargetFishFightingData is { IsDead: false, HealthSet: var health }) health.DecreaseNowHealth(health.NowHealth - 1);
            Assert.False(Trip.IsOver);
            // One frame at a time, so that the test stops right at the death, before the fish is
            // landed.
            _game.Run(1 / 60.0);
        }
        // Leaves 0.1 seconds on the clock whatever was left: with 20 seconds to go it adds -19.9.
        Trip.Timer.AddTime(0.1f - Trip.Timer.LeftTime);
        _game.Run(3);
        Assert.Equal(EventEnd.TimeOver, Trip.End);
        // The run took 3 seconds and the clock stopped after 0.1, so a landing at most 2 ago came
        // after the end of time.
        Assert.InRange(_game.Stage.Ship.SinceLanding, 0, 2);
    }

    /// <summary>The fish and the angler's side of the fight vanish. No second trip begins, and nobody pays for nothing.</summary>
    [Theory]
    [InlineData(GameMode.GoldenFishery, 0, true)]
    [InlineData(GameMode.GoldenFishery, 30, false)]
    [InlineData(GameMode.ConquerorOfSea, 0, true)]
    public void An_error_ends_the_trip_and_returns_a_ticket_that_brought_nothing(GameMode mode, double seconds, bool isTicketBack)
    {
        // The moment of the error decides about the ticket: right after the entry nothing is
        // earned and it comes back, but after 30 seconds at this strength there is a catch and it
        // stays spent.
        var sea = Sea(mode);
        _game.Get<ICharacterAbilityManager>().GetAbilities().AddStaticAbilityValue(AbilityType.AttackDamage, AbilityAllocator.Constellation, 1000, AbilityRefType.Number);
        var tickets = sea.Tickets;
        Enter(sea);
        _game.Run(seconds);
        // Both sides of the fight are taken away under the running trip, which then has 40 seconds
        // to notice and end itself.
        _game.Stage.Environment.DespawnFish();
        _game.Get<FishingShareData>().CharacterData = null;
        _game.Run(40);
        Assert.Equal((EventEnd.Broken, isTicketBack, FishingFsmState.Idle), (Trip.End, Trip.IsTicketBack, Trip.CurrentState));
        Assert.Equal(tickets - (isTicketBack ? 0 : 1), sea.Tickets);
        GoHome();
    }

    SecretSeaViewModelBase Sea(GameMode mode) => _game.Get<SecretSeas>().Of(mode)!;

    /// <summary>
    /// Starts the entry and plays 6.6 seconds, by which time the task must be done and the event's
    /// mode current. Those seconds can include some fishing.
    /// </summary>
    void Enter(SecretSeaViewModelBase sea)
    {
        var entry = _game.Get<SecretSeaEnteringUseCase>().ExecuteAsync(sea);
        _game.Run(6.6);
        Assert.True(entry is { IsCompletedSuccessfully: true, Result: true });
        Assert.Equal(sea.Mode, _game.Manager.CurrentMode.Mode);
    }

    /// <summary>
    /// Starts the way back and looks twice: after half a second the transition must be closed, and
    /// 12 seconds later the normal mode must be on with nothing covering the screen.
    /// </summary>
    void GoHome()
    {
        _game.Manager.ReturnToNormalModeAsync().Forget();
        _game.Run(0.5);
        // The deck is back by now, but the event's sea is still there.
        Assert.True(_game.Get<GameTransitionController>().IsClosed);
        _game.Run(12);
        Assert.Equal(GameMode.Normal, _game.Manager.CurrentMode.Mode);
        Assert.False(_game.Screens.IsCovered);
    }

    double Amount(CurrencyType type) => _game.Get<ICurrencyManageable>().GetCurrencyAmount(type);
}
