/*
 * Builds the sheets for short and long notices. Both methods unpack their own parameter and leave
 * the rest to Tell, so they differ only in width and alignment. OK goes through Confirm, which
 * sets the result that AskAsync reports as agreement; Cancel just closes.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Player.Views.Confirm;

/// <summary>Confirm popups that say something.</summary>
static class NoticeAreas
{
    public static PopupSheet Notice(ConfirmPopupController popup, object? param)
    {
        // Unboxes a struct, so null throws here just as a wrong type does.
        var notice = (NoticeParameter)param!;
        return Tell(popup, PopupArt.Small, notice.Title, notice.Explain, Alignment.MiddleCenter, notice.ActiveCancel);
    }

    public static PopupSheet LargeNotice(ConfirmPopupController popup, object? param)
    {
        var notice = (LargeNoticeParameter)param!;
        // Long text reads from the left unless the caller asks for it centred.
        return Tell(popup, PopupArt.Medium, notice.Title, notice.Explain, notice.CenterAlignment ? Alignment.MiddleCenter : Alignment.MiddleLeft, notice.ActiveCancel);
    }

    /// <summary>
    /// Without canCancel the cancel button is inactive and OK is the one answer offered.
    /// </summary>
    static PopupSheet Tell(ConfirmPopupController popup, float width, string title, string explain, Alignment align, bool canCancel)
    {
        var text = new Label(MarkedWords.Highlight(explain)) { Anchor = Anchor.Fill, Size = 28, Wraps = true, Align = align };
        var sheet = new PopupSheet(popup)
        {
            SheetWidth = width, Title = title, Icon = SystemIcons.News, HasCloseButton = false,
            Content = [text],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Active = canCancel, Click = popup.OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = () => popup.Confirm() },
            ],
        };
        // Comes last, as the height of wrapped text depends on the sheet's width.
        sheet.FitContent(text);
        return sheet;
    }
}
