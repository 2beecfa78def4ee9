/*
 * Lists the blocked users in a popup, with their number in the title. Build makes the sheet and
 * the scroll list; OnPush then subscribes to BlockedCount, which fills both. An unblock in a cell
 * changes that count and so brings the list up to date without a direct call between cell and
 * popup.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Social.Chat;

/// <summary>Whom the player doesn't hear on the radio.</summary>
public sealed class ChatBlockedUserListPopupController : BrinefoldPopupWithRecyclingScroll<ChatBlockedUserModel>
{
    [Inject] readonly ChatViewModel _chatViewModel = null!;

    PopupSheet _sheet = null!;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    /// <summary>
    /// This is the view model's own list and not a copy, so it has to be read on the thread that
    /// changes it.
    /// </summary>
    protected override IEnumerable<ChatBlockedUserModel> GetData() => _chatViewModel.BlockedUserModels;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Icon = HarbourIcons.Hushed, ContentHeight = 340,
            Content =
            [
                ScrollLoader = new RecyclingScrollLoader
                {
                    Anchor = Anchor.Fill, CellTemplate = RecyclingScrollerResources.Add<ChatBlockedUserCellView>(),
                    ActivateOnEmptyStateObj = new Label(LocalizeHelper.FromDescription("DESC_CHAT_BLOCKED_NONE"))
                    {
                        Anchor = Anchor.Fill,
                        Size = 28, Color = Theme.InkSoft, Wraps = true, Align = Alignment.MiddleCenter,
                    },
                },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // A reactive property sends its current value on subscription, so title and list are
        // filled as soon as the popup is pushed. The view model changes its list before it sets
        // the count, so GetData has the new contents here. With three users blocked the title ends
        // in (3/100).
        _chatViewModel.BlockedCount.TakeUntilPopped(this).Subscribe(count =>
        {
            _sheet.Title = $"{LocalizeHelper.FromName("NAME_REPORT_0000")}({count}/{ChatViewModel.MostBlocked})";
            ScrollLoader.UpdateCellData(GetData());
        });
    }
}
