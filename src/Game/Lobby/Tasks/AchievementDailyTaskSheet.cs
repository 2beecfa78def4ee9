/*
 * Lays out two activity bars above a three-column board of task cells and keeps them in step with
 * DailyTaskController. Build makes the parts, OnPush listens to Changed until the sheet is popped,
 * and OnShowAsync deals the tasks out to the cells afresh. Between showings UpdateView refreshes
 * each cell for the task it already holds.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Views;
using R3;
using SkiaSharp;

namespace Quellor.Game.Lobby.Tasks;

/// <summary>The day's tasks, and the two routes on which their points bring gifts nearer.</summary>
public sealed class AchievementDailyTaskSheet : BrinefoldTabSheetController
{
    const float Gap = 12, ContentWidth = PopupArt.Large - PopupArt.Edge * 2;
    const int Columns = 3;

    [Inject] readonly DailyTaskController _dailyTaskController = null!;

    /// <summary>
    /// Set by Build. StatusBarOption and UpdateView use them without a check, so neither may run
    /// earlier.
    /// </summary>
    ActivityBar _dailyActiveRewardComp = null!, _weeklyActiveRewardComp = null!;
    TaskComp[] _taskComps = [];

    /// <summary>What can be taken comes first: its place in the purse is seen before it is needed.</summary>
    protected override StatusBarOption StatusBarOption => StatusBarOption.PurseOverPopup(
    [
        .. _dailyActiveRewardComp.Gifts.Concat(_weeklyActiveRewardComp.Gifts).Where(gift => gift.State != RewardReceiveState.Received)
            .OrderByDescending(gift => gift.State).Select(gift => (CurrencyType)gift.Item.ItemGlobalIndex).Where(type => Enum.IsDefined(type)).Distinct().Take(4),
    ]);

    protected override IReadOnlyList<UiObject> Build()
    {
        // Made before the list below, because the pin board takes its size from the number of
        // cells.
        _taskComps = [.. _dailyTaskController.Tasks.GetDailyTaskInfoList().Select((task, i) => new TaskComp(_dailyTaskController, task.index, PlaceOf(i)))];
        return
        [
            _dailyActiveRewardComp = new ActivityBar(_dailyTaskController, isWeekly: false, SKRect.Create(0, AchievementPopupController.TabRoom, ContentWidth, ActivityRoute.Height)),
            _weeklyActiveRewardComp = new ActivityBar(_dailyTaskController, isWeekly: true, SKRect.Create(0, WeekTop, ContentWidth, ActivityRoute.Height)),
            new Picture((canvas, area) => PinBoard.Draw(canvas, area))
            {
                Area = SKRect.Inflate(SKRect.Union(PlaceOf(0), PlaceOf(_taskComps.Length - 1)), 16, 9), Bleed = Panel.ShadowRoom,
            },
            .. _taskComps,
        ];
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Prepend brings a first UpdateView at once; until then the bars have no stops to draw.
        _dailyTaskController.Changed.Prepend(Unit.Default).TakeUntilPopped(this).Subscribe(_ => UpdateView());
    }

    static float WeekTop => AchievementPopupController.TabRoom + ActivityRoute.Height + Gap;

    static SKRect PlaceOf(int index)
    {
        // Three columns have two gaps between them, so 24 is taken off the width before it is
        // divided.
        var (width, top) = ((ContentWidth - Gap * (Columns - 1)) / Columns, WeekTop + ActivityRoute.Height + Gap);
        // The remainder gives the column and the whole quotient the row: index 4 lies in column 1
        // of row 1, the middle of the second row.
        return SKRect.Create(index % Columns * (width + Gap), top + index / Columns * (TaskCell.Height + Gap), width, TaskCell.Height);
    }

    /// <summary>They stay where they are while the sheet is seen, whatever becomes of them.</summary>
    protected override Task OnShowAsync()
    {
        var tasks = _dailyTaskController.Tasks.GetDailyTaskInfoList();
        // Cells and tasks are matched by position. The number of cells was fixed by Build, so the
        // list must not have become shorter since.
        for (var i = 0; i < _taskComps.Length; i++) _taskComps[i].Show(tasks[i].index);
        return base.OnShowAsync();
    }

    void UpdateView()
    {
        _weeklyActiveRewardComp.Update();
        _dailyActiveRewardComp.Update();
        foreach (var task in _taskComps) task.Update();
    }
}
