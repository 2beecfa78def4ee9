/*
 * Shows one task in a cell whose button either leads to the task or takes its points. Show reads
 * progress and state from the record into _task and dresses the button to match; Paint then draws
 * from that copy. Press leaves the decision to the controller, whose change comes back through
 * Update. The sheet calls Show to deal out a task.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Lobby.Tasks;

/// <summary>One task of the day: its button leads to where it can be done, and then takes its points.</summary>
sealed class TaskComp : Painted
{
    readonly DailyTaskController _controller;
    readonly PaperButton _button;
    (int Index, int Progress, RewardReceiveState State) _task;

    public TaskComp(DailyTaskController controller, int index, SKRect place)
    {
        (_controller, Area) = (controller, place);
        // Sound is null because Press chooses between two sounds itself.
        Children = [_button = new PaperButton { Area = TaskCell.Act(SKRect.Create(place.Width, place.Height)), FontSize = 23, Sound = null, Click = Press }];
        Show(index);
    }

    public void Show(int index)
    {
        // The index must have a record; a missing one fails here on null.
        var (progress, state) = (_controller.Tasks.GetDailyTaskInfo(index)!.progress, DailyTaskController.ClaimOf(_controller.Tasks.GetDailyTaskState(index)));
        // Progress stops at the aim for display: 7 with an aim of 5 is kept as 5.
        Show(ref _task, (index, Math.Min(progress, DailyTask.Manager.GetItemByIndex(index).Aim), state));
        _button.Active = state != RewardReceiveState.Received;
        var isReady = state == RewardReceiveState.AvailReceive;
        (_button.Text, _button.Kind) = (LocalizeHelper.FromName(isReady ? "NAME_COLLECT" : "NAME_MISSIONS_GO"), isReady ? ButtonKind.Calm : ButtonKind.Quiet);
    }

    public void Update() => Show(_task.Index);

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var row = DailyTask.Manager.GetItemByIndex(_task.Index);
        // Time at sea is counted in seconds and told in minutes.
        var unit = row.Index == (int)DailyTaskKind.PlaySeconds ? 60 : 1;
        // Whole division drops the rest: 119 seconds with an aim of 600 are told as 1 of 10.
        TaskCell.Draw(canvas, area, IconOf((DailyTaskKind)row.Index), _controller.DescriptionOf(row), _task.Progress / unit, row.Aim / unit, $"+{row.Integral}", (Claim)_task.State);
    }

    /// <summary>
    /// Attack has no case of its own and takes the default, as would any kind added later.
    /// </summary>
    static Icon IconOf(DailyTaskKind kind) => kind switch
    {
        DailyTaskKind.LogIn => HarbourIcons.PaperBoat,
        DailyTaskKind.DrawGear => MenuIcons.Bottle,
        DailyTaskKind.PlaySeconds => SystemIcons.Hourglass,
        DailyTaskKind.Chat => HarbourIcons.Radio,
        DailyTaskKind.DrawRelics => ArtifactIcons.Named("Drowned Crown"),
        DailyTaskKind.EnterSecretSea => CurrencyIcons.Ticket,
        DailyTaskKind.EnhanceAbility => StatIcons.Attack,
        DailyTaskKind.WatchClip => SystemIcons.Clip,
        _ => SkillIcons.Thunder,
    };

    void Press()
    {
        // Played before the click is passed on: a claim raises Changed at once, and the state read
        // afterwards would already be Received and choose the wrong sound.
        AudioHelper.Play(_task.State == RewardReceiveState.AvailReceive ? Fx.EFFECT_TASK_DONE : Fx.EFFECT_BUTTON_CLICK);
        _controller.ClickDailyTask(_task.Index).Forget();
    }
}
