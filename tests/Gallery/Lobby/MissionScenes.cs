/*
 * Stages the achievement and attendance pages with progress already made. A scene names its page
 * through Content and fills the game's models in Prepare; derived scenes inherit that filling and
 * vary the tab, the language or the moment shown. AttendanceTakenScene also works the pointer in
 * ShowAsync, so that a present is taken while the scene runs.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Game.App.Messages;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Lobby;

public class GoalsScene : GrowthScene
{
    protected override ContentType Content => ContentType.Achievement;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var counts = game.Get<BehaviourTrackingManager>();
        counts.AddBehaviourValue(TrackingType.CatchFishCount, CustomIdentifierType.Common, 137);
        counts.AddBehaviourValue(TrackingType.Gacha, CustomIdentifierType.Equipment, 60);
        counts.AddBehaviourValue(TrackingType.UseCharacterSkill, CustomIdentifierType.All, 212);
        counts.AddBehaviourValue(TrackingType.PlaySeconds, CustomIdentifierType.None, 2400);
        MessageBrokerHelper.Publish(new DailyTaskGachaEquipMsg(10));
        MessageBrokerHelper.Publish(new DailyTaskEnhanceAttrMsg(34));
        MessageBrokerHelper.Publish(new DailyTaskUseSkillMsg(212));
        MessageBrokerHelper.Publish(new DailyTaskOpenAdsMsg(1));
        // Claimed after the messages above have reported progress; Forget leaves both claims
        // unawaited.
        game.Get<DailyTaskController>().ClickDailyTask((int)DailyTaskKind.DrawGear).Forget();
        game.Get<DailyTaskController>().ClickDailyTask((int)DailyTaskKind.LogIn).Forget();
        // Written last, so 285 replaces whatever the claims have added by this point.
        game.Get<DailyTaskController>().Tasks.WeeklyActivePoints = 285;
    }
}

public class TasksScene : GoalsScene
{
    protected override int Tab => 2;
}

public sealed class TasksChineseScene : TasksScene
{
    protected override string Language => "zh";
}

public sealed class GoalsOfTheDayScene : GoalsScene
{
    protected override int Tab => 1;
    protected override string Language => "zh";
}

public class AttendanceScene : GrowthScene
{
    protected override ContentType Content => ContentType.Attendance;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        var calendar = game.Get<AttendanceViewModel>();
        // Eleven rounds, day 0 to 10: each claims one reward and then runs a daily refresh before
        // the next claim. The last round refreshes too, so the calendar is left just after a
        // refresh, not just after a claim.
        for (var day = 0; day < 11; day++)
        {
            calendar.GetAttendanceReward(day);
            calendar.Refresh(RefreshDurationType.Daily);
        }
    }
}

public sealed class AttendanceChineseScene : AttendanceScene
{
    protected override string Language => "zh";
}

/// <summary>The day's present is on its way.</summary>
public sealed class AttendanceTakenScene : AttendanceScene
{
    /// <summary>
    /// The waits in ShowAsync come to 1.3, which leaves at most 1.32 between the press and the
    /// picture.
    /// </summary>
    public override double ShootAt => 2.62;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // The popup must be open when this wait ends: the lookup below uses view and button
        // unchecked, and a missing one ends the task with a null reference.
        await Frame.Delay(1);
        var leaf = Game.Navigation.NavigationHelper.GetViewController<AttendancePopupController>("AttendancePopup")!.GetInChildren<PaperButton>()!;
        var at = leaf.ToScreenPoint(new(60, 20));
        loop.Pointer.Move(at.X, at.Y);
        await Frame.Delay(0.3);
        loop.Pointer.Press();
        loop.Pointer.Release();
        leaf.Submit();
    }
}
