/*
 * Shows one of two long texts in a scrolling sheet with a close button. Open pushes the popup with
 * the kind of text as its parameter. Build makes the sheet with an empty label, and OnPush then
 * looks up title and text for that kind, so it relies on Build having run.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Account.Title;

/// <summary>The terms of use or the privacy notice, to be read in peace.</summary>
public sealed class InfoNoticePopupController : PopupController
{
    const string TypeKey = "type", Privacy = "privacy";

    PopupSheet _sheet = null!;
    Label _text = null!;

    /// <param name="type">"privacy" or "service".</param>
    public static void Open(string type) => NavigationHelper.PushPopup(Popup.InfoNoticePopup, NavigationHelper.SpawnParam(TypeKey, type));

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            SheetWidth = PopupArt.Medium, ContentHeight = 520, Icon = SystemIcons.Info,
            Content =
            [
                new Picture((canvas, area) => Tray.Draw(canvas, area)) { Anchor = Anchor.Fill },
                new PaperScroll
                {
                    Anchor = Anchor.Fill, SizeDelta = new(-48, -36),
                    Content = new Column
                    {
                        FitsHeight = true, Stretches = true, Padding = new() { Right = 24 },
                        Children = [_text = new Label { Size = 25, Weight = Weight.Semi, Wraps = true, FitsHeight = true }],
                    },
                },
            ],
            Answers = [new PaperButton { Text = LocalizeHelper.FromName("NAME_CLOSE"), Kind = ButtonKind.Calm, Click = OnClickClose }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The comparison is exact: "privacy" gives NAME_NOTICE_PRIVACY and DESC_NOTICE_PRIVACY,
        // any other word the SERVICE pair. Parameters without a type fall back to privacy, while
        // no parameters at all compare as null and give SERVICE.
        var kind = parameters?.GetValueOrDefault(TypeKey, Privacy) == Privacy ? "PRIVACY" : "SERVICE";
        _sheet.Title = LocalizeHelper.FromName("NAME_NOTICE_" + kind);
        _text.Text = LocalizeHelper.FromDescription("DESC_NOTICE_" + kind);
    }
}
