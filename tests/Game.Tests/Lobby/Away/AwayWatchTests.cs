/*
 * Checks that time spent minimised or asleep ends up as offline seconds, while time played
 * doesn't. A simulated computer supplies the time: Sail builds the game on it and enters the
 * lobby, Play moves computer and game loop together, and sleep moves the computer without stepping
 * the loop. Settle has to follow a return or a wake before Absence is read, since the time is
 * first checked again. The clock is static, so Dispose puts the system clock back for the tests
 * that come after.
 */
using Quellor.Engine.Loop;
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Away;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Start;
using Quellor.Game.Tests.Account;
using Quellor.Game.Tests.App;

namespace Quellor.Game.Tests.Lobby.Away;

/// <summary>Each second is paid once: as play or as absence.</summary>
public sealed class AwayWatchTests : IDisposable
{
    TitleVisit _visit = null!;
    Computer _computer = null!;

    static Engine.Injection.Container Scene => GameSceneController.Instance.Container;
    static double Absence => Scene.Resolve<OfflineRewardViewModel>().OfflineRewardData.CalcedSeconds;

    public void Dispose()
    {
        _visit.Dispose();
        TimeHelper.Clock = new GameClock(TimeProvider.System);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Play_stands_still_while_minimised_unless_something_is_asked(bool isAsking)
    {
        Sail();
        if (isAsking) Ask();

        var (clock, time) = (GameLoop.Current.Clock, Scene.Resolve<TimeManager>());
        var pace = clock.Scale;
        AppHelper.SetBackground(true);
        // With a question open the scale is kept and nothing pauses, giving (true, false); without
        // one the scale changes and the pause is on, giving (false, true).
        Assert.Equal((isAsking, !isAsking), (clock.Scale == pace, time.Pause));
        Play(400);
        AppHelper.SetBackground(false);
        Assert.Equal((pace, false), (clock.Scale, time.Pause));
        Settle();
        // The same 400 seconds count as play behind a question, and as absence otherwise.
        Assert.Equal(isAsking ? 0 : 400, Absence, 1.0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Sleep_is_time_away_and_a_new_day_comes_with_it(bool timerSleeps)
    {
        Sail(timerSleeps);
        Play(60);
        _computer.Sleep(hours: 8);
        Settle();
        Assert.Equal(8 * 3600, Absence, 1.0);
        Play(60);
        _computer.Sleep(hours: 30);
        Settle();
        // Thirty hours are beyond the longest paid absence, so the limit itself is expected,
        // whether or not the eight hours from before are still waiting.
        Assert.Equal(OfflineRewardViewModel.LongestSeconds, Absence, 1.0);
        Assert.Equal(_computer.GetUtcNow().UtcDateTime.Date.AddDays(1), Scene.Resolve<TimeRepository>().NextDailyRefreshUtcTime);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Sleep_behind_an_open_question_counts_without_the_play_around_it(bool timerSleeps)
    {
        Sail(timerSleeps);
        Ask();
        AppHelper.SetBackground(true);
        Play(400);
        _computer.Sleep(hours: 1);
        Settle();
        Play(400);
        AppHelper.SetBackground(false);
        Settle();
        // The 800 seconds around the sleep were played behind the question, so just the hour of
        // sleep remains.
        Assert.Equal(3600, Absence, 1.0);
    }

    /// <param name="timerSleeps">As on Linux and macOS.</param>
    void Sail(bool timerSleeps = true)
    {
        _computer = new Computer(timerSleeps);
        // The clock is replaced before the visit starts, so that the game starts on simulated
        // time.
        TimeHelper.Clock = new GameClock(_computer);
        _visit = new TitleVisit(_computer);
        _visit.Start(withGame: true);
        PushHelper.Init();
        _visit.Register("Marlow");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.Wait(() => NavigationHelper.IsShowingView(Page.LobbyPage), "the lobby");
        // A newcomer earns nothing for absence, so the ship is moved on to the last stage of this
        // sea.
        var sea = Map.Manager.GetItemByIndex(1);
        Scene.Resolve<ProgressViewModel>().GotoNormalModeSpecificStage(sea.Index, sea.StageAmount, 1);
    }

    void Ask()
    {
        Scene.Resolve<ToTitleUseCase>().Execute("Really?").Forget();
        _visit.Wait(() => NavigationHelper.IsTopMostView(Popup.ConfirmPopup), "the question");
    }

    void Play(double seconds)
    {
        // Taking 0.1 away again and again leaves rounding errors, so the loop stops at half a step
        // instead of zero: 400 seconds make 4000 steps.
        for (; seconds > 0.05; seconds -= 0.1)
        {
            _computer.Run(0.1);
            GameLoop.Current.Step(0.1);
        }
    }

    /// <summary>The server is asked for the time, and answers.</summary>
    void Settle()
    {
        GameLoop.Current.Step(0.01);
        // Absence is final once the return has been handled and the clock no longer differs from
        // the time it was given.
        _visit.Wait(() => !Scene.Resolve<TimeManager>().IsBack && !TimeHelper.Clock.HasDrifted, "the time");
    }
}
