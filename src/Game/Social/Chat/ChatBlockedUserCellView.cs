/*
 * Shows one blocked user as a card with avatar and name, and a button that lifts the block. The
 * scroll list hands a model to SetCellData, which repaints the card; PaintCard reads the current
 * CellModel each time, so a reused cell shows its new user. Unblocking goes through the
 * ChatViewModel, whose count then makes the popup reload its list.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Social.League;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Social.Chat;

/// <summary>Somebody who is blocked, and the way back.</summary>
public sealed class ChatBlockedUserCellView : BrinefoldCellView
{
    [Inject] readonly ChatViewModel _chatViewModel = null!;

    readonly Picture _card;

    public ChatBlockedUserCellView()
    {
        SizeDelta = new(620, 92);
        Children =
        [
            _card = new Picture(PaintCard) { Anchor = Anchor.Fill },
            new PaperButton
            {
                Anchor = Anchor.Right, AnchoredPosition = new(-14, 0), SizeDelta = new(170, 60),
                Kind = ButtonKind.Quiet, FontSize = 24, Text = LocalizeHelper.FromName("NAME_CHAT_UNBLOCK"),
                Click = UnblockButton_Click,
            },
        ];
    }

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        RefreshCellData();
    }

    public override void RefreshCellData() => _card.Refresh();

    void UnblockButton_Click()
    {
        if (CellModel is not ChatBlockedUserModel user) return;
        // The user is held in a local, so the toast below names the right one even if the removal
        // gives this cell another model.
        _chatViewModel.RemoveBlockUser(user.VeskoId);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_CHAT_UNBLOCKED", SpokenLine.NameOf(user.Nickname, user.VeskoId)));
    }

    void PaintCard(SKCanvas canvas, SKRect area)
    {
        if (CellModel is not ChatBlockedUserModel user) return;
        Panel.Card(canvas, area);
        var room = area.Inset(14, 10);
        OutfitPicture.Of(user.AvatarIndex).At(canvas, room.TakeLeft(72, 16).MidX, room.MidY, 76);
        // Keeps the name off the button. In a cell 620 wide the button begins at 620 - 14 - 170 =
        // 436, and the text ends at 606 - 184 = 422.
        room.Right -= 184;
        var name = SpokenLine.NameOf(user.Nickname, user.VeskoId);
        // The id is added when NameOf gives back the nickname unchanged; any other result is drawn
        // as it is.
        Words.Draw(canvas, name == user.Nickname ? $"{name} {RankedRow.IdOf(user.VeskoId)}" : name, room, 26, Theme.Ink);
    }
}
