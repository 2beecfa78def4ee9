/*
 * Sets up a lobby in which chosen popups are the real ones and other screens are blank, so tests
 * can open a question and press its answers. The constructor registers the views, fixes the
 * preferences, adds the navigation and pushes the lobby page, in that order. Ask opens a confirm
 * popup, and Answers finds the buttons in it.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Start;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Lobby;

/// <summary>A visit with its real view models, at whose lobby the popups that stop a player open as in the game.</summary>
sealed class LobbyWithPopups : IDisposable
{
    readonly SingleNavigation _navigation;

    public LobbyWithPopups()
    {
        GameStart.RegisterViews();
        // Preferences outlive a visit, and other tests write them too.
        (ConfigHelper.ContentOpened, ConfigHelper.PopupedUnlockHardMap) = (false, true);
        // A popup missing from this list opens as a Blank without buttons, so a test that needs a
        // further real one has to add its name here.
        _navigation = Screens.Add(Visit.Loop, name =>
            name is nameof(Popup.ConfirmPopup) or nameof(Popup.ContentOpenPopup) or nameof(Popup.OfflineRewardPopup) or nameof(Popup.AskConfirmPopup) or nameof(Popup.GiftFilmPopup)
                ? Screens.Make(name, Visit.Scene) : new Blank());
        Visit.Loop.Step(0);
        _navigation.PushAsync<ViewController>(new Configuration.Builder().SetName(nameof(Page.LobbyPage)).Build()).Forget();
        Visit.Loop.Run(1);
    }

    /// <summary>
    /// Initialised before the constructor body runs, which already uses it.
    /// </summary>
    public Visit Visit { get; } = new();
    public string TopView => _navigation.GetTopViewName();

    public void Dispose() => Visit.Dispose();

    public Task<PopupResponse> Ask(ConfirmType type, object param)
    {
        // The task ends only when the popup is answered, so it is returned unawaited: press an
        // answer, run the loop, then await it.
        var answer = NavigationHelper.WaitForPopPushPopupAsync(Popup.ConfirmPopup, NavigationHelper.SpawnParam(ConfirmPopupController.ConfirmPopupParamKey, new ConfirmPopupParameter(type, param)));
        Visit.Loop.Run(1);
        return answer;
    }

    /// <summary>The buttons of a popup, the main answer last.</summary>
    public static List<PaperButton> Answers(Popup popup = Popup.ConfirmPopup)
    {
        var buttons = new List<PaperButton>();
        Collect(NavigationHelper.GetViewController<PopupController>(popup)!);
        return buttons;

        void Collect(Engine.Objects.SceneObject at)
        {
            // Buttons are gathered depth first in the order of the children, which is what puts
            // the main answer last. Hidden buttons and the close button don't count as answers.
            if (at is PaperButton { Active: true } button and not CloseButton) buttons.Add(button);
            foreach (var child in at.Children) Collect(child);
        }
    }

    sealed class Blank : PopupController;
}
