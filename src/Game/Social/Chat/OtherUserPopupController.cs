/*
 * Shows who said a chat line and lets the player block them. The opener passes the ChatModel under
 * UserKey; OnPush stores it and repaints the card, which was built before the speaker was known.
 * Blocking goes through the ChatViewModel, which saves the user and tells the chat to drop their
 * lines.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Social.League;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Social.Chat;

/// <summary>Who said that. They can be blocked here.</summary>
public sealed class OtherUserPopupController : BrinefoldPopupController
{
    /// <summary>The <see cref="ChatModel"/> of what they said.</summary>
    public const string UserKey = "user";

    [Inject] readonly ChatViewModel _chatVm = null!;

    Picture _card = null!;
    ChatModel? _chatModel;

    protected override StatusBarOption StatusBarOption => StatusBarOption.AllDisable;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CHAT_OTHER"), Icon = SystemIcons.Person, ContentHeight = AnglerCard.Height,
            Content =
            [
                _card = new Picture((canvas, area) =>
                {
                    // The card can be painted before OnPush has set the model, and then stays
                    // empty.
                    if (_chatModel is not { } user) return;
                    // Harbour folk have their group's name in place of a level, and no id.
                    AnglerCard.Draw(canvas, area, OutfitPicture.Of(user.AvatarIndex),
                        user.IsFolk ? LocalizeHelper.FromName("NAME_CHAT_HARBOUR_FOLK") : StringDefines.ToFullLevelString(user.Level),
                        SpokenLine.NameOf(user), user.IsFolk ? "" : RankedRow.IdOf(user.VeskoId));
                }) { Anchor = Anchor.Fill },
            ],
            Answers =
            [
                new PaperButton
                {
                    Text = LocalizeHelper.FromName("NAME_CHAT_BLOCK"), Icon = HarbourIcons.Hushed, Kind = ButtonKind.Quiet,
                    Click = BlockButton_Click,
                },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CLOSE"), Kind = ButtonKind.Calm, Click = OnClickClose },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Without parameters this is null: the card stays empty and the block button does nothing.
        _chatModel = parameters?.GetValue<ChatModel>(UserKey);
        _card.Refresh();
    }

    void BlockButton_Click()
    {
        if (_chatModel is not { } user) return;
        // The limit is kept here, as AddBlockUser doesn't check it. With 99 blocked the hundredth
        // is still added; with 100 a toast says that the list is full and the popup stays open.
        if (_chatVm.BlockedUserModels.Count >= ChatViewModel.MostBlocked)
        {
            NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESE_CHAT_BLOCK_LIST_FULL"));
            return;
        }
        // Adds nobody twice: for a user who is blocked already it returns without a change, and
        // the toast and the closing follow all the same.
        _chatVm.AddBlockUser(user.Nickname, user.VeskoId, user.AvatarIndex);
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_CHAT_BLOCKED", SpokenLine.NameOf(user)));
        OnClickClose();
    }
}
