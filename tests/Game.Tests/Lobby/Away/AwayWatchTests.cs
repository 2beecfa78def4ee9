using Quellor.Engine.Loop;
using Quellor.Game.Account;
using Quellor.Game.App;
using Quellor.Game.Navigation;
using Quellor.Game.Save;
using Quellor.Game.Services.Reminders;
using Quellor.Game.Start;
using Quellor.Game.Tests.Account;

namespace Quellor.Game.Tests.Lobby.Away;

public sealed class AwayWatchTests : IDisposable
{
    readonly TitleVisit _visit = new();

    public void Dispose() => _visit.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Play_stands_still_while_minimised_unless_something_is_asked(bool isAsking)
    {
        _visit.Start(withGame: true);
        PushHelper.Init();
        _visit.Register("Marlow");
        _visit.Press("NAME_TITLE_SET_SAIL");
        _visit.Wait(() => NavigationHelper.IsShowingView(Page.LobbyPage), "the lobby");
        var scene = GameSceneController.Instance.Container;
        if (isAsking)
        {
            scene.Resolve<ToTitleUseCase>().Execute("Really?").Forget();
            _visit.Wait(() => NavigationHelper.IsTopMostView(Popup.ConfirmPopup), "the question");
        }

        var (clock, time) = (GameLoop.Current.Clock, scene.Resolve<TimeManager>());
        var pace = clock.Scale;
        AppHelper.SetBackground(true);
        Assert.Equal((isAsking, !isAsking), (clock.Scale == pace, time.Pause));
        AppHelper.SetBackground(false);
        Assert.Equal((pace, false), (clock.Scale, time.Pause));
    }
}
