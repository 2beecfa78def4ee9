/*
 * Makes the player's daily round. LookAround takes the day's gifts, looks after the tanks, sails
 * to the event seas while the game is in its normal mode, then turns to licence and stars and goes
 * shopping. Nearly every stop runs through Diary.Do under a label, and the gifts are taken only
 * where HasScreen finds the feature open. Watch is the common way to a clip, for the wheel here
 * and for the cheers elsewhere.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.Lobby.Attendances;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Lobby.Mail;
using Quellor.Game.Lobby.Tasks;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Ads;
using Quellor.Game.Save.Records;
using Quellor.Game.Shop.Passes;
using Quellor.Game.Shop.Wheel;

namespace Quellor.Simulation;

/// <summary>The round through the harbour: whatever the day has brought is taken.</summary>
public sealed partial class Player
{
    void LookAround()
    {
        TakeTheDay();
        Diary.Do("tanks", LookAfterTanks);
        // Somebody else may have sent the ship away.
        if (_game.Manager.CurrentMode.Mode == GameMode.Normal)
        {
            Diary.Do("event seas", SailToSecretSeas);
            Diary.Do("invaders", FightInvaders);
        }
        Diary.Do("licence", LookAfterLicence);
        Diary.Do("stars", LookAfterStars);
        // Shopping comes last, so that coins from the stops before it are already in the purse and
        // in the total that Save reads.
        GoShopping();
    }

    /// <summary>Call once at the start of a visit.</summary>
    public void ComeBack() => Diary.Do("away", () => _game.Get<GetOffLineRewardUseCase>().Execute(1));

    void TakeTheDay()
    {
        if (HasScreen(ContentType.Attendance)) Diary.Do("calendar", TakeAttendance);
        if (HasScreen(ContentType.Mail)) Diary.Do("mail", TakeMail);
        if (HasScreen(ContentType.SeasonPass)) Diary.Do("passes", () =>
        {
            foreach (var pass in _game.Get<SeasonPassViewModel>().Passes) _game.Get<SeasonPassViewModel>().ReceiveAll(pass);
        });
        if (HasScreen(ContentType.Achievement)) Diary.Do("tasks", TakeTasks);
        if (HasScreen(ContentType.Roulette)) Diary.Do("wheel", Spin);
    }

    void TakeAttendance()
    {
        var calendar = _game.Get<AttendanceViewModel>();
        // FindIndex gives -1 when no day is waiting, and the pattern then ends the step. At most
        // one day is taken per call, and its items are handed over only if the calendar accepts
        // the claim.
        if (calendar.AttendanceRewardDatas.FindIndex(day => day.ReceiveState == RewardReceiveState.AvailReceive) is >= 0 and var day && calendar.GetAttendanceReward(day))
            Take([calendar.AttendanceRewardDatas[day]]);
    }

    void TakeMail()
    {
        var mail = _game.Get<MailViewModel>();
        // Nothing waits for this request, so the counts below show only the mail that is there by
        // now.
        mail.RequestMailDatas().Forget();
        foreach (var group in (MailGroup[])[MailGroup.Common, MailGroup.Purchase])
            if (mail.GetMailDatas(group).Count > 0) mail.ReceiveAllMailAsync(group).Forget();
    }

    void TakeTasks()
    {
        var tasks = _game.Get<DailyTaskController>();
        // The loop runs over a copy of the table. The states of the prizes further down are read
        // only after the tasks have been claimed.
        foreach (var task in DailyTask.Manager.ToArray())
            if (IsReady(tasks.Tasks.GetDailyTaskState(task.Index))) tasks.ClickDailyTask(task.Index).Forget();
        foreach (var prize in DailyActiveReward.Manager.ToArray())
            if (IsReady(tasks.Tasks.GetDailyActiveState(prize.Index))) tasks.ClickDailyActiveRewards(prize.Index);
        foreach (var prize in WeeklyActiveReward.Manager.ToArray())
            if (IsReady(tasks.Tasks.GetWeeklyActiveState(prize.Index))) tasks.ClickWeeklyActiveRewards(prize.Index);

        static bool IsReady(int state) => DailyTaskController.ClaimOf(state) == RewardReceiveState.AvailReceive;
    }

    void Spin()
    {
        var wheel = _game.Get<RouletteViewModel>();
        // The clip comes before the spins, so that a coin earned by then can still be used in the
        // loop below, which turns the wheel until a spin brings nothing.
        if (_habit.WatchesClips) Watch(AdsType.rv_reward_roulette_freecoin, wheel.GetCoolTime(AdsType.rv_reward_roulette_freecoin), () => wheel.DoOnSuccess(AdsType.rv_reward_roulette_freecoin));
        while (wheel.Spin(1).Length > 0) Note("spin", grows: false);
    }

    void Watch(AdsType clip, double coolTime, Action earned)
    {
        var ads = _game.Get<AdsManager>();
        // A clip is shown when the count left today isn't zero and its waiting time has run out.
        // With 3 left and 12 still to wait, nothing happens and the earned action isn't passed on.
        if (ads.GetLeftToday(clip) != 0 && ads.GetRemainCoolTime(clip) <= 0) ads.Show(clip, coolTime, earned);
    }
}
