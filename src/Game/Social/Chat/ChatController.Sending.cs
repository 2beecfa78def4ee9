/*
 * Takes the text from the input field to the chat room and keeps the pause between two lines.
 * SendButton_Click sends guests to the login, checks the text and then starts SendAsync and
 * CoolDownAsync side by side. The button's state comes from _cooldown, the connection and the
 * text, and has to be worked out again by ChatInputField_ValueChanged when one of them changes.
 */
using System.Globalization;
using Quellor.Art.Core;
using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;

namespace Quellor.Game.Social.Chat;

// What the player says: one line every three seconds, with no word in it that others shouldn't have to read.
public sealed partial class ChatController
{
    const int CooldownSeconds = 3;

    static readonly SkiaSharp.SKColor Complaint = new(0xFF, 0x72, 0x72);

    /// <summary>Seconds until the next line.</summary>
    int _cooldown;

    bool CanSend => _cooldown == 0 && !_isReconnecting && _chatView.Input.Text.AsSpan().Trim().Length > 0;

    void SendButton_Click()
    {
        // Comes before CanSend, because a guest's field is locked and empty and the button would
        // otherwise do nothing.
        if (_isGuest)
        {
            NavigationHelper.PushPopup(Popup.LoginSelectConnection);
            return;
        }
        if (!CanSend) return;
        var text = _chatView.Input.Text.Trim();
        // Forbidden words are looked for first, then letters that can't be drawn; null means that
        // the text may go. After a complaint the text stays in the field and no pause begins.
        if ((ForbiddenWords.Has(text) ? "DESC_CHAT_WORD" : Lettering.CanDraw(text) ? null : "DESC_CHAT_LETTERS") is { } complaint)
        {
            NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription(complaint), textColor: Complaint);
            return;
        }
        SendAsync(text).Forget();
        // The pause doesn't wait for the sending and runs even when that fails.
        CoolDownAsync().Forget();
    }

    /// <summary>The line appears when the room sends it back. One that got lost is the player's to send again.</summary>
    async Task SendAsync(string text)
    {
        // Emptied before the wait, so the player can already type the next line.
        _chatView.Input.Text = "";
        try
        {
            await _client!.SendMessageAsync(new()
            {
                VeskoId = _authenticationRepository.VeskoId, Nickname = _authenticationRepository.Nickname, AvatarIndex = _authenticationRepository.AvatarIndex,
                Level = _accountViewModel.Level.CurrentValue, Message = text, GroupName = _authenticationRepository.ChatGroupName, VIP = _cards.Kind,
            });
            AudioHelper.Play(Fx.EFFECT_CHAT_SEND);
            MessageBrokerHelper.Publish(new DailyTaskChatMsg(1));
        }
        catch (Exception failure) when (!_shutdown.IsCancellationRequested)
        {
            Log.Warning(nameof(ChatController), failure.Message);
            // The lost text comes back if the field is still empty; words typed in the meantime
            // are kept instead.
            if (_chatView.Input.Text.Length == 0) _chatView.Input.Text = text;
        }
    }

    async Task CoolDownAsync()
    {
        for (var left = CooldownSeconds; left > 0; left--)
        {
            SetCooldownSend(left);
            await Frame.DelayUnscaled(1, _shutdown.Token);
        }
        // After 3, 2 and 1 have been shown for a second each, this restores the label.
        // SetCooldownSend can disable the button but doesn't enable it, hence the call that
        // follows.
        SetCooldownSend(0);
        ChatInputField_ValueChanged();
    }

    void SetCooldownSend(int seconds)
    {
        _cooldown = seconds;
        _chatView.SendButton.Text = seconds > 0 ? seconds.ToString(CultureInfo.InvariantCulture) : LocalizeHelper.FromName(_isGuest ? "NAME_TITLE_SOCIAL" : "NAME_REPORT_0002");
        if (seconds > 0) _chatView.SendButton.Interactable = false;
    }

    void ChatInputField_ValueChanged() => _chatView.SendButton.Interactable = _isGuest || CanSend;
}
