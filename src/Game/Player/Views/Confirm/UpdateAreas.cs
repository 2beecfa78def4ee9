/*
 * Builds two sheets that ask the player to go to a web page, one for a newer game and one for a
 * rating. Both hand their text keys and two actions to Ask, which lays out the buttons. The
 * actions run directly and not through Confirm, so neither answer sets an Ok result.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Engine.Window;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Player.Views.Confirm;

/// <summary>Confirm popups that send the player to a page outside the game.</summary>
static class UpdateAreas
{
    /// <summary>The game is too old to go on; gets the address of the newer one.</summary>
    public static PopupSheet GameUpdate(ConfirmPopupController popup, object? param) =>
        Ask(popup, "DESC_UnderVersion", "DESC_UPDATE_GUIDE_0001", "NAME_QUIT", AppHelper.Quit, "NAME_UPDATE", () =>
        {
            // With an address the popup stays open after the page is opened, so the old game
            // remains blocked. A null, empty or non-string parameter just closes it.
            if (param is string { Length: > 0 } address) HostSystem.OpenUrl(address);
            else popup.OnClickClose();
        });

    public static PopupSheet ToEvaluate(ConfirmPopupController popup, object? param)
    {
        // Set as soon as the sheet is built, so choosing later counts as having been asked too.
        ConfigHelper.ToEvaluated = true;
        return Ask(popup, "DESC_EVALUATE_TITLE", "DESC_EVALUATE", "NAME_LATER", popup.OnClickClose, "NAME_EVALUATE_GO", () =>
        {
            HostSystem.OpenUrl(AppHelper.StorePage);
            popup.OnClickClose();
        });
    }

    /// <summary>
    /// The title and explanation are description keys, while the two button texts are name keys.
    /// </summary>
    static PopupSheet Ask(ConfirmPopupController popup, string title, string explain, string no, Action refuse, string yes, Action accept)
    {
        var text = new Label(LocalizeHelper.FromDescription(explain)) { Anchor = Anchor.Fill, Size = 28, Wraps = true, Align = Alignment.MiddleCenter };
        var sheet = new PopupSheet(popup)
        {
            Title = LocalizeHelper.FromDescription(title), Icon = SystemIcons.News, HasCloseButton = false,
            Content = [text],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName(no), Kind = ButtonKind.Quiet, Click = refuse },
                new PaperButton { Text = LocalizeHelper.FromName(yes), Click = accept },
            ],
        };
        sheet.FitContent(text);
        return sheet;
    }
}
