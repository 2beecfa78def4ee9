/*
 * Builds a sheet with a question and two answers: staying closes the popup, leaving calls
 * AppHelper.Quit. Question chooses its text while the sheet is built, so it doesn't change while
 * the popup is open.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.App.Texts;
using Quellor.Game.Lobby.Away;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Lobby.Deck;

/// <summary>Asks before the game closes.</summary>
public sealed class ExitPopupController : PopupController
{
    /// <summary>
    /// Without this model the popup still works, and the question keeps to its single line.
    /// </summary>
    [Inject(Optional = true)] readonly OfflineRewardViewModel? _offlineRewardViewModel = null;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EXIT"), Icon = SystemIcons.Exit, ContentHeight = 150,
            Content = [new Label(Question()) { Anchor = Anchor.Fill, Size = 28, Wraps = true, Align = Alignment.MiddleCenter }],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_STAY"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_EXIT"), Click = AppHelper.Quit },
            ],
        },
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        // A press on the background counts as staying; a popup without one skips this.
        if (BackgroundButton is { } background) background.Clicked += OnClickClose;
    }

    /// <summary>Promises a catch only to those whose ship goes on fishing.</summary>
    string Question()
    {
        var question = LocalizeHelper.FromDescription("DESC_EXIT");
        // Comparing with true turns a missing model into a plain no.
        return _offlineRewardViewModel?.AvailStageForAllowOfflineReward() == true ? $"{question}\n{LocalizeHelper.FromDescription("DESC_EXIT_AWAY")}" : question;
    }
}
