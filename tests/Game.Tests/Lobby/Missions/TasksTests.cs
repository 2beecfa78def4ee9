/*
 * Checks the daily tasks from deed to gift: messages and behaviour counts raise progress, clicking
 * a finished task gives points for the day and the week, and points open gifts. The day and the
 * week are emptied through TimeManager or by the controller's own resets. The controller is
 * resolved at each use, since after ComeBack a new one works from the saved state.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.Growth.Character;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Save;
using Quellor.Game.Tests.Navigation;
using R3;

namespace Quellor.Game.Tests.Lobby.Missions;

public sealed class TasksTests : IDisposable
{
    const int LogIn = (int)DailyTaskKind.LogIn, DrawGear = (int)DailyTaskKind.DrawGear, Play = (int)DailyTaskKind.PlaySeconds;

    readonly Visit _visit = new();

    DailyTaskController Controller => _visit.Get<DailyTaskController>();

    public void Dispose() => _visit.Dispose();

    [Fact]
    public async Task A_finished_task_gives_its_points_once_also_after_a_restart()
    {
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(10));
        // Only this click pays, 15 points for the day and for the week. The second click, the one
        // after the restart and the one after ten more draws find the task already claimed,
        // although its progress goes on to 20.
        await Controller.ClickDailyTask(DrawGear);
        await Controller.ClickDailyTask(DrawGear);
        _visit.ComeBack();
        await Controller.ClickDailyTask(DrawGear);
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(10));
        await Controller.ClickDailyTask(DrawGear);

        Assert.Equal((15, 15, 20), (Controller.Tasks.DailyActivePoints, Controller.Tasks.WeeklyActivePoints, Controller.Tasks.GetDailyTaskInfo(DrawGear)!.progress));
    }

    /// <summary>The player may sit on the open sheet at midnight, and come back on another day.</summary>
    [Fact]
    public void Each_day_begins_with_the_player_aboard_and_nothing_else_done()
    {
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(10));
        // 1900 seconds are counted, but the progress of this task stops at 1800.
        for (var i = 0; i < 1900; i++) _visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, 1);
        Assert.Equal((1, 10, 1800), Progress);
        _visit.ComeBack();
        Assert.Equal((1, 10, 1800), Progress);

        _visit.Get<TimeManager>().Refresh(RefreshDurationType.Daily);
        Assert.Equal((1, 0, 0), Progress);
        // The new day counts from 0: one second gives 1, so the seconds from before the refresh
        // must not come in again.
        _visit.Counts.AddBehaviourValue(TrackingType.PlaySeconds, 1);
        Assert.Equal((1, 0, 1), Progress);
    }

    (int, int, int) Progress => (Controller.Tasks.GetDailyTaskInfo(LogIn)!.progress, Controller.Tasks.GetDailyTaskInfo(DrawGear)!.progress, Controller.Tasks.GetDailyTaskInfo(Play)!.progress);

    [Fact]
    public void Points_open_gifts_of_the_day_and_of_the_week_each_on_its_own()
    {
        using var rig = new NavigatorRig();
        Controller.Tasks.DailyActivePoints = Controller.Tasks.WeeklyActivePoints = 95;
        // 95 points are enough for gift 5 of the day but not for gift 1 of the week, which opens
        // below at 120. A refused gift comes back as an empty list.
        Assert.Empty(Controller.ClickWeeklyActiveRewards(1));
        Assert.Single(Controller.ClickDailyActiveRewards(5));
        // A gift is given once, so the same click now brings nothing and the coins stay at 80.
        Assert.Empty(Controller.ClickDailyActiveRewards(5));
        Assert.Equal(80, _visit.Coins);

        Controller.Tasks.WeeklyActivePoints = 120;
        Assert.Single(Controller.ClickWeeklyActiveRewards(1));
        // The week's gift adds 100 to the 80 of the day's gift.
        Assert.Equal(180, _visit.Coins);
        // A new day empties only the day's points. The week keeps its 120 and also remembers that
        // gift 1 was taken.
        _visit.Get<TimeManager>().Refresh(RefreshDurationType.Daily);
        Assert.Equal((0, 120), (Controller.Tasks.DailyActivePoints, Controller.Tasks.WeeklyActivePoints));
        Assert.Empty(Controller.ClickWeeklyActiveRewards(1));
        // Setting the next weekly date is enough to empty the week's points.
        _visit.Get<TimeManager>().SetNextRefreshDate(RefreshDurationType.Weekly);
        Assert.Equal(0, Controller.Tasks.WeeklyActivePoints);
    }

    [Fact]
    public void Day_and_week_can_be_emptied_each_on_its_own()
    {
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(10));
        Controller.Tasks.DailyActivePoints = Controller.Tasks.WeeklyActivePoints = 95;
        var told = 0;
        using var listening = Controller.Changed.Subscribe(_ => told++);

        Controller.CrossDayReset();
        // Called directly, the reset leaves even LogIn at 0, while after a refresh by TimeManager
        // it stands at 1 again.
        Assert.Equal(((0, 0, 0), 0, 95), (Progress, Controller.Tasks.DailyActivePoints, Controller.Tasks.WeeklyActivePoints));
        Controller.CrossWeekReset();
        // Each reset tells Changed once, so two resets make 2.
        Assert.Equal((0, 2), (Controller.Tasks.WeeklyActivePoints, told));
    }

    /// <summary>In the panel as well as on the strip beside the fight.</summary>
    [Fact]
    public void Raising_an_ability_counts_wherever_that_is_done()
    {
        _visit.Get<ItemViewModel>().VariateCurrency(CurrencyType.Gold, 1e6);
        var character = _visit.Get<CharacterViewModel>();
        // One raise for each origin. The list of abilities is asked for again before each, since
        // it holds what can be raised at that moment.
        foreach (var fromPanel in new[] { true, false }) character.NormalAbilityLevelUp(character.GetCanLevelUpAbilityCellViewData()[0], fromPanel);
        Assert.Equal(2, Controller.Tasks.GetDailyTaskInfo((int)DailyTaskKind.EnhanceAbility)!.progress);
    }

    [Fact]
    public void A_gift_may_be_drawn_by_lot()
    {
        // The indexes before the plus are a choice and the number after it is the amount. Chance
        // decides which items come, so only their sum and their membership are checked. A single
        // index leaves nothing to chance and gives exactly 80 of 5000.
        var items = DailyTaskController.Read("5000|5001|5004+20");
        Assert.Equal(20, items.Sum(item => item.ItemAmount));
        Assert.All(items, item => Assert.Contains(item.ItemGlobalIndex, new[] { 5000, 5001, 5004 }));
        Assert.Equal((5000, 80), (DailyTaskController.Read("5000+80").Single().ItemGlobalIndex, DailyTaskController.Read("5000+80").Single().ItemAmount));
    }
}
