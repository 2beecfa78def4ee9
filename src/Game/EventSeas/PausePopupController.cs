/*
 * Shows the pause window of an event trip and holds the game's time while it is open. OnPush stops
 * time and OnPop starts it again, so the two must stay paired. Going on merely closes the window;
 * sailing home also sets a result and publishes the message that ends the trip.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Foundation;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.EventSeas;

/// <summary>A trip stands still, fish and clock alike, until the player goes on or sails home.</summary>
public sealed class PausePopupController : PopupController
{
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EVENT_PAUSE"), Icon = SystemIcons.Hourglass, SheetWidth = PopupArt.Medium, ContentHeight = 330,
            Content =
            [
                new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.TopStrip, SizeDelta = new(0, 230) },
                new SleepingCat(29) { Anchor = Anchor.Top, AnchoredPosition = new(-16, -154) },
                new Label(LocalizeHelper.FromDescription("DESC_EVENT_PAUSE"))
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(0, 84),
                    Size = 28, Wraps = true, Align = Alignment.MiddleCenter,
                },
            ],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_EVENT_SAIL_HOME"), Kind = ButtonKind.Quiet, Click = FinishButton_Click },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_TUTORIAL_BOOK"), Kind = ButtonKind.Calm, Click = TutorialButton_Click },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_EVENT_GO_ON"), Click = OnClickClose },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        Util.PauseTime();
    }

    protected override void OnPop()
    {
        base.OnPop();
        // Done here and not in a button, so settings are saved whichever answer closes the window.
        ConfigHelper.Save();
        Util.ResumeTime();
    }

    /// <summary>
    /// Opens the book without closing the pause, so this window's OnPop has not run and does not
    /// resume time yet.
    /// </summary>
    static void TutorialButton_Click() => NavigationHelper.PushPopup(Popup.TutorialPopup);

    void FinishButton_Click()
    {
        // The result is set before closing, so that it is already there when the window goes. The
        // finish message follows the request to close.
        SetResult(DialogResult.Ok);
        OnClickClose();
        MessageBrokerHelper.Publish(new ForceFinishMessage());
    }
}
