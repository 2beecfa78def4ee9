/*
 * Checks how counted deeds become progress, rewards and opened contents, with the real view models
 * of a Visit and its own save folder. Deeds go in through the visit's Counts, its Goals turn them
 * into progress, and claims show as coins or as the sums that CompleteAll returns. GoTo claims
 * main goals until the wanted one is in progress. ComeBack saves and starts a new visit from the
 * same folder, so what a test reads after it has been through the save.
 */
using Quellor.Game.Aquarium;
using Quellor.Game.Aquarium.Cabin;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Player;
using Quellor.Game.Server;
using Quellor.Game.Start;
using R3;

namespace Quellor.Game.Tests.Lobby.Missions;

public sealed class GoalsTests : IDisposable
{
    readonly Visit _visit = new();

    /// <summary>
    /// Read through the visit at each use, because ComeBack replaces the container and the view
    /// models in it.
    /// </summary>
    AchievementProgressModel Main => _visit.Goals.GetMainAchievementProgressModel;

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void A_count_with_a_name_of_its_own_counts_among_all()
    {
        var told = new List<(string, double)>();
        _visit.Counts.OnBehaviourValueAdded += done => told.Add((done.CustomIdentifierType, done.Value));
        _visit.Counts.AddBehaviourValue(TrackingType.GetEquipment, "Rod", 2);
        _visit.Counts.AddBehaviourValue(TrackingType.GetEquipment, "Rod", 2);
        _visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, 1);

        // A count with a name is told twice, under its own name and then under All, each time with
        // the amount added and not the sum. The last count has no name, is told once as None and
        // leaves All at 0.
        Assert.Equal([("Rod", 2), ("All", 2), ("Rod", 2), ("All", 2), ("None", 1)], told);
        Assert.Equal(4, _visit.Counts.GetBehaviourValue(TrackingType.GetEquipment, "All"));
        Assert.Equal(0, _visit.Counts.GetBehaviourValue(TrackingType.PlaySeconds, "All"));
    }

    [Fact]
    public void The_first_catch_reaches_the_first_goal_and_its_reward_is_kept()
    {
        // Nothing has been caught yet, so this claim must change neither the goal nor the coins.
        _visit.Goals.CompleteMainAchievementProcess();
        Assert.Equal((11200, 0.0), (_visit.Goals.InProgressMainAchievementGid, _visit.Coins));

        Catch(1);
        Assert.True(Main.Completable);
        _visit.Goals.CompleteMainAchievementProcess();
        Assert.Equal((11201, 50.0), (_visit.Goals.InProgressMainAchievementGid, _visit.Coins));

        _visit.ComeBack();
        Assert.Equal((11201, 50.0), (_visit.Goals.InProgressMainAchievementGid, _visit.Coins));
        // The order counts from 1: 11200 is the first goal, so 11201 is number 2. The index 1 has
        // no place among the main goals and gives 0.
        Assert.Equal((2, 0), (_visit.Goals.GetMainAchievementOrder(11201), _visit.Goals.GetMainAchievementOrder(1)));
    }

    /// <summary>Also after a restart, and also when the player has gone back since.</summary>
    [Fact]
    public void A_stage_reached_before_its_goal_came_up_counts()
    {
        // SetBehaviourValue states the stage instead of adding to it. The last call goes back to
        // stage 1, yet the goal must see 3, the furthest stage reached.
        foreach (var stage in new[] { 1, 2, 3, 1 }) _visit.Counts.SetBehaviourValue(TrackingType.ReachStage, stage);
        _visit.ComeBack();
        GoTo(11203);
        // Progress isn't cut off at what is required: 3 of 2 is a valid state.
        Assert.Equal((3, 2), (Main.ProgressValue, Main.RequireProgressValue));

        GoTo(11211);
        // A lower stage told while the goal is in progress must not pull it down from 3 to 2.
        _visit.Counts.SetBehaviourValue(TrackingType.ReachStage, 2);
        Assert.Equal((3, 5), (Main.ProgressValue, Main.RequireProgressValue));
    }

    /// <summary>A player can't start what runs already, and doesn't want to raise again what was raised.</summary>
    [Theory]
    [InlineData(11220, TrackingType.UseBuff, "1", 1)]
    [InlineData(11204, TrackingType.NormalAbilityUpgrade, "2", 2)]
    [InlineData(11217, TrackingType.NormalAbilityUpgrade, "4", 2)]
    public void What_was_done_before_its_goal_came_up_counts(int goal, TrackingType deed, string kind, int times)
    {
        // The deed is done while an earlier goal is in progress. After the restart only a saved
        // count can tell the later goal about it.
        _visit.Counts.AddBehaviourValue(deed, kind, times);
        _visit.ComeBack();
        GoTo(goal);
        Assert.True(Main.Completable);
    }

    [Fact]
    public void A_repeating_goal_asks_for_more_each_time_and_keeps_what_is_left_over()
    {
        Catch(130);
        Assert.True(_visit.Contents.GetNotificationState(ContentType.Achievement));
        // CompleteAll returns what it paid, 30 for the common goals and 20 for the daily ones. The
        // notification goes out once both lists are claimed.
        Assert.Equal(30 + 20, _visit.Goals.CompleteAll(AchievementType.Common) + _visit.Goals.CompleteAll(AchievementType.Daily));
        Assert.False(_visit.Contents.GetNotificationState(ContentType.Achievement));

        // The second round falls due at 300 catches in all. 130 + 169 = 299 is one short, and the
        // single catch below pays it, which works only if what the first round left over still
        // counts.
        Catch(169);
        Assert.Equal(0, _visit.Goals.CompleteAll(AchievementType.Common));
        Catch(1);
        Assert.Equal(30, _visit.Goals.CompleteAll(AchievementType.Common));
    }

    [Fact]
    public void The_goals_of_the_day_start_again_the_next_day()
    {
        Catch(50);
        Assert.Equal(20, _visit.Goals.CompleteAll(AchievementType.Daily));
        Catch(50);
        Assert.Equal(0, _visit.Goals.CompleteAll(AchievementType.Daily));

        // The weekly refresh must leave the goals of the day alone, so the claim after it still
        // pays nothing. The daily refresh lets 50 catches pay again.
        _visit.Goals.Refresh(RefreshDurationType.Weekly);
        Assert.Equal(0, _visit.Goals.CompleteAll(AchievementType.Daily));
        _visit.Goals.Refresh(RefreshDurationType.Daily);
        Catch(50);
        Assert.Equal(20, _visit.Goals.CompleteAll(AchievementType.Daily));
    }

    [Fact]
    public void Contents_open_with_the_level_and_the_main_quest_and_stay_open()
    {
        Assert.False(_visit.Contents.GetOpenState(ContentType.Constellation));
        _visit.Get<AccountViewModel>().AccountData.Level = 34;
        Assert.True(_visit.Contents.GetOpenState(ContentType.Constellation));
        // Opening is one-way: falling back to level 1 must not close what level 34 opened.
        _visit.Get<AccountViewModel>().AccountData.Level = 1;
        Assert.True(_visit.Contents.GetOpenState(ContentType.Constellation));

        GoTo(11225);
        Assert.False(_visit.Contents.GetOpenState(ContentType.Attendance));
        var told = new List<ContentType>();
        // Subscribed only now, so that contents opened on the way to 11225 aren't heard. The one
        // claim left to reach 11226 must tell of Attendance alone.
        _visit.Contents.OpenContentMsg.Receive<ContentType>().Subscribe(told.Add);
        GoTo(11226);
        Assert.True(_visit.Contents.GetOpenState(ContentType.Attendance));
        Assert.Equal([ContentType.Attendance], told);
    }

    [Fact]
    public void Every_goal_leads_to_a_screen_of_the_game()
    {
        // HasView is asked about registered views, so they are registered first.
        GameStart.RegisterViews();
        // Goals without a door drop out at OfType, which skips null. Each door that is left is
        // checked once, and its name is the message on failure.
        Assert.All(Achievement.Manager.Select(GoalHints.DoorOf).OfType<ContentType>().Distinct(), door => Assert.True(_visit.Contents.HasView(door), $"{door}"));
    }

    [Fact]
    public void A_fish_that_moves_into_the_aquarium_reaches_its_goal()
    {
        AquariumViews.Register();
        GoTo(11225);
        Assert.False(Main.Completable);
        _visit.Get<FishViewModel>().CatchFish(new IngameFishData(_visit.Get<FishViewModel>().GetFish(1)!, 1));
        _visit.Get<AquariumViewModel>().AssignFishInAquarium(AquariumViewModel.Tank, 1);
        Assert.True(Main.Completable);
    }

    [Fact]
    public void A_level_is_told_to_its_board_once_signed_in_and_a_catch_to_three()
    {
        var account = _visit.Get<AccountViewModel>();
        account.IncreaseExp(account.RequireExp);
        Assert.Equal(2, account.Level.CurrentValue);
        // Nobody is signed in yet, so level 2 is reached without a report. It isn't made up for
        // later either, as the list below shows.
        Assert.Empty(_visit.League.Reports);

        _visit.Get<IAuthenticationRepository>().VeskoId = "angler";
        _visit.Tokens.Update("token", "refresh", DateTimeOffset.MaxValue);
        // An amount that is not a number must be ignored. Once in the sum it would make every
        // later comparison false, and level 3 could not be reached.
        account.IncreaseExp(double.NaN);
        account.IncreaseExp(account.RequireExp + 1);
        _visit.Get<Quellor.Game.Player.Tracking.ILeagueReport>().ReportAsync(140, 7, 2003);

        // Level 3 is told once, to board 2000. The catch goes to the board it names and to the two
        // that lie 10000 and 20000 above it: 2003, 12003 and 22003.
        Assert.Equal([(3, -2, 2000), (140, 7, 2003), (140, 7, 12003), (140, 7, 22003)], _visit.League.Reports);
        _visit.ComeBack();
        Assert.Equal(3, _visit.Get<AccountViewModel>().Level.CurrentValue);
        _visit.Tokens.Clear();
    }

    void Catch(int fish) => _visit.Counts.AddBehaviourValue(TrackingType.CatchFishCount, CustomIdentifierType.Common, fish);

    /// <summary>Claims the main quest's goals until one is in progress.</summary>
    void GoTo(int globalIndex)
    {
        // Relies on global indexes rising from goal to goal, and does nothing when the wanted goal
        // is already reached or passed. Claimed goals pay their rewards on the way, so coins may
        // change.
        while (_visit.Goals.InProgressMainAchievementGid < globalIndex)
        {
            // Lifts the goal to what it requires, so that the claim succeeds. Max keeps progress
            // that is already higher.
            Main.ProgressValue = Math.Max(Main.ProgressValue, Main.RequireProgressValue);
            _visit.Goals.CompleteMainAchievementProcess();
        }
    }
}
