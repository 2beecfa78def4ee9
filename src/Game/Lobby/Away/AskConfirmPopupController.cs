using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Market;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Lobby.Away;

/// <summary>
/// Before a reward is collected without being doubled: the card for life would do it, and without a clip. Answers Ok for the card,
/// Cancel to collect; who only closes it is where they were.
/// </summary>
public sealed class AskConfirmPopupController : BrinefoldPopupController
{
    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_OFFLINE_GIVE_UP"), Icon = SystemIcons.Trophy, ContentHeight = 190,
            Content =
            [
                new Picture((canvas, area) => Goods.AdmiralsCard.At(canvas, area.MidX, area.MidY, 200)) { Anchor = Anchor.LeftStrip, SizeDelta = new(190, 0) },
                new Label(LocalizeHelper.FromDescription("DESC_OFFLINE_GIVE_UP"))
                {
                    Anchor = Anchor.Fill, AnchoredPosition = new(105, 0), SizeDelta = new(-210, 0), Size = 27, Wraps = true, Color = Theme.Ink, Align = Alignment.MiddleLeft,
                },
            ],
            Answers =
            [
                new PaperButton
                {
                    Text = LocalizeHelper.FromName("NAME_OFFLINE_COLLECT_ONCE"), Kind = ButtonKind.Quiet,
                    Click = () => Answer(DialogResult.Cancel),
                },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_OFFLINE_CARD"), Click = () => Answer(DialogResult.Ok) },
            ],
        },
    ];

    void Answer(DialogResult result)
    {
        SetResult(result);
        OnClickClose();
    }
}
