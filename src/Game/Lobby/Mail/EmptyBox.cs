/*
 * Fills the place of the letter list when there is nothing to show. The constructor lays out tray,
 * cat, two labels and a retry button; IsLost then fills in the words and picks which of the lower
 * two parts is seen. MailSheet sets IsLost with each update of its list.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Mail;

/// <summary>Nothing but the cat, who has slept through whatever was in there; or the gull got lost, and one can send her again.</summary>
public sealed class EmptyBox : UiObject
{
    readonly Label _words, _explain;
    readonly PaperButton _retryButton;

    public EmptyBox(Action retry)
    {
        Anchor = Anchor.Fill;
        Children =
        [
            new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill },
            new SleepingCat(40) { AnchoredPosition = new(-20, 22) },
            _words = new Label
            {
                Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 58), SizeDelta = new(-60, 44),
                Size = 30, Weight = Weight.Heavy, Align = Alignment.MiddleCenter,
            },
            _explain = new Label
            {
                Anchor = Anchor.BottomStrip, AnchoredPosition = new(0, 22), SizeDelta = new(-60, 36),
                Size = 23, Weight = Weight.Semi, Color = Theme.InkSoft, Align = Alignment.MiddleCenter,
            },
            _retryButton = new PaperButton
            {
                Anchor = Anchor.Bottom, AnchoredPosition = new(0, 16), SizeDelta = new(260, 66),
                Text = LocalizeHelper.FromName("NAME_SERVER_RETRY"), Kind = ButtonKind.Calm,
                Click = retry,
            },
        ];
    }

    /// <summary>Whether the box is empty, or only couldn't be looked into.</summary>
    public bool IsLost
    {
        // Button and explanation share the bottom strip, so just one of them is active at a time.
        set
        {
            (_retryButton.Active, _explain.Active) = (value, !value);
            // The button starts at 16 and is 66 high, so it ends at 82 and the words go to 86. The
            // explanation ends at 22 + 36 = 58, where the words otherwise stand.
            _words.AnchoredPosition = new(0, value ? 86 : 58);
            _words.Text = value ? LocalizeHelper.FromDescription("DESC_MAIL_LOST") : LocalizeHelper.FromName("NAME_MAIL_EMPTY");
            _explain.Text = LocalizeHelper.FromDescription("DESC_MAIL_EMPTY");
        }
    }
}
