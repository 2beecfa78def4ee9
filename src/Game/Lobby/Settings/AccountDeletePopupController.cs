/*
 * Shows a form with two fields and deletes the account once both pass. Build lays out the sheet
 * and keeps the controls that the later methods need. Confirm checks the name first and then the
 * address, so only one complaint stands in the rule line at a time. DeleteAsync sends the address
 * to the use case and leaves it to AccountDeletion to tell the outcome.
 */
using System.Net.Mail;
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account.Deletion;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Server;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Lobby.Settings;

/// <summary>Deletes the account in writing: with the player's name, so that nobody does it by accident, and an address for a harbour that asks back.</summary>
public sealed class AccountDeletePopupController : PopupController
{
    /// <summary>
    /// What mail transport allows: a path of 256 characters less its two angle brackets.
    /// </summary>
    const int LongestAddress = 254;

    [Inject] readonly IAuthenticationRepository _account = null!;
    [Inject] readonly AccountDeleteUseCase _accountDeleteUseCase = null!;

    PaperField _nickname = null!, _email = null!;
    Label _rule = null!;
    PaperButton _confirm = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            // The strips are placed by hand within these 344: text down to 118, the name from 134
            // to 206, the address from 222 to 294, and the rule in the last 44, from 300. A taller
            // strip needs the others moved.
            Title = LocalizeHelper.FromName("NAME_ACCOUNT_DELETE"), Icon = SystemIcons.Pencil, ContentHeight = 344,
            Content =
            [
                new Label(LocalizeHelper.FromDescription("DESC_ACCOUNT_DELETE_MAIL"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(-16, 118),
                    Size = 25, Weight = Weight.Semi, Wraps = true,
                },
                _nickname = new PaperField
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -134), SizeDelta = new(0, 72),
                    Hint = LocalizeHelper.FromDescription("DESC_ACCOUNT_DELETE_NAME", _account.Nickname),
                    Submitted = _ => _email.TakeFocus(),
                },
                _email = new PaperField
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -222), SizeDelta = new(0, 72),
                    MaxLength = LongestAddress, Hint = LocalizeHelper.FromName("NAME_MAIL_ADDRESS"),
                },
                _rule = new Label { Anchor = Anchor.BottomStrip, SizeDelta = new(-16, 44), Size = 22, Weight = Weight.Semi, Color = Theme.Alarm.Sink(0.1f) },
            ],
            Answers =
            [
                _confirm = new PaperButton { Text = LocalizeHelper.FromName("NAME_DELETE"), Kind = ButtonKind.Quiet, Click = Confirm },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_STAY"), Click = OnClickClose },
            ],
        },
    ];

    protected override void OnTransitionComplete() => _nickname.TakeFocus();

    void Confirm()
    {
        // Spaces around the name are forgiven, but not its case: " Ana " passes for "Ana", "ana"
        // doesn't. The address is tested for its form only, not for whether it exists.
        if (_nickname.Text.Trim() != _account.Nickname) _nickname.Complain(_rule, "DESC_ACCOUNT_DELETE_OTHER_NAME");
        else if (!MailAddress.TryCreate(_email.Text.Trim(), out _)) _email.Complain(_rule, "DESC_MAIL_ADDRESS_WRONG");
        else DeleteAsync().Forget();
    }

    async Task DeleteAsync()
    {
        // Locked while the request runs, so that a second press can't send another.
        _confirm.Interactable = false;
        var isDeleted = await _accountDeleteUseCase.Execute(_email.Text.Trim());
        // The popup may have been closed during the wait; the outcome is told even then.
        if (Pushed) _confirm.Interactable = true;
        await AccountDeletion.TellAsync(isDeleted);
    }
}
