/*
 * Draws one chat line in the scroll list and opens the speaker's popup when it is clicked.
 * SetCellData takes the model and repaints; the picture reads CellModel while painting, so a
 * reused cell doesn't keep the words of its former line.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Social.Chat;

/// <summary>A line of talk. A press on somebody else's shows who that is.</summary>
public sealed class ChatCellView : BrinefoldCellView, IPressTarget
{
    [Inject] readonly IAuthenticationRepository _authenticationRepository = null!;

    readonly Picture _line;

    public ChatCellView()
    {
        (SizeDelta, TakesTouches) = (new(ChatController.LineWidth, 72), true);
        Children =
        [
            _line = new Picture((canvas, area) =>
            {
                // The player's own id goes along so that SpokenLine can tell their lines from
                // those of others.
                if (CellModel is ChatModel line) ChatLine.Draw(canvas, area, SpokenLine.Of(line, _authenticationRepository.VeskoId));
            }) { Anchor = Anchor.Fill },
        ];
    }

    public override void SetCellData(CellModelBase model)
    {
        base.SetCellData(model);
        RefreshCellData();
    }

    public override void RefreshCellData() => _line.Refresh();

    public void BlockButton_Click()
    {
        // The player's own lines open nothing, so nobody reaches the block button for themselves
        // from here. Lines of the harbour folk do open the popup.
        if (CellModel is not ChatModel line || line.VeskoId == _authenticationRepository.VeskoId) return;
        AudioHelper.Play_Button();
        NavigationHelper.PushPopup(Popup.OtherUserPopup, NavigationHelper.SpawnParam(OtherUserPopupController.UserKey, line));
    }

    void IPressTarget.PointerDown(SkiaSharp.SKPoint at) { }

    void IPressTarget.PointerUp(SkiaSharp.SKPoint at, bool inside) { }

    void IPressTarget.Click() => BlockButton_Click();
}
