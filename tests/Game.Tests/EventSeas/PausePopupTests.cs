/*
 * Opens the pause popup above the lobby page, shows that the clock stands still meanwhile, and
 * clicks one of its two answers. Both answers must set the clock going again and lead back to the
 * root page. Sailing home also publishes one ForceFinishMessage, which a subscription counts.
 */
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.EventSeas;
using Quellor.Game.Navigation;
using Quellor.Game.Tests.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;
using R3;

namespace Quellor.Game.Tests.EventSeas;

public sealed class PausePopupTests
{
    [Theory]
    [InlineData("NAME_EVENT_GO_ON", 0)]
    [InlineData("NAME_EVENT_SAIL_HOME", 1)]
    public async Task A_trip_stands_still_until_the_player_goes_on_or_home(string answer, int ends)
    {
        using var rig = new NavigatorRig();
        _ = rig.Push("LobbyPage");
        // From here on whatever page is asked for becomes a pause popup, as the name is ignored.
        rig.Navigation.SpawnAsync = (_, parent) =>
        {
            var view = new PausePopupController();
            parent.AddChild(view);
            return Task.FromResult<ViewController>(view);
        };
        var asked = 0;
        using var listening = MessageBrokerHelper.Receive<ForceFinishMessage>().Subscribe(_ => asked++);

        // The task is kept and awaited only after frames have run, because the test itself drives
        // the loop.
        var pause = rig.Push(nameof(Popup.PausePopup));
        rig.Loop.Run(1);
        var before = rig.Loop.Clock.Time;
        rig.Loop.Run(5);
        Assert.Equal(before, rig.Loop.Clock.Time, 0.01);

        rig.Loop.ClickOn(Find((await pause)!, LocalizeHelper.FromName(answer))!);
        rig.Loop.Run(1);
        Assert.Equal((1, ends, true), (rig.Loop.Clock.Scale, asked, rig.Navigation.IsInRoot()));
    }

    /// <summary>
    /// Searches depth first and gives the first button with exactly this text, or null if there is
    /// none.
    /// </summary>
    static PaperButton? Find(UiObject above, string text) =>
        above is PaperButton button && button.Text == text ? button : above.Children.OfType<UiObject>().Select(child => Find(child, text)).FirstOrDefault(found => found is not null);
}
