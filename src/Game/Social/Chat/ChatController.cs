/*
 * Connects the player to the chat room and shows the talk in a panel or, folded away, on a strip.
 * ConnectButton_Click makes the client and its keeper, waits for entry and unfolds the panel;
 * afterwards the client's callbacks deliver lines and report the connection. The ChatViewModel
 * stores the lines, and its change notice reloads the list. ShowWords sets labels and controls
 * from _isOn, _isReconnecting and _isGuest, so it has to run after a change of connection, account
 * or language. Cancelling _shutdown ends the waits when the view is destroyed.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Server;
using Quellor.Game.Shop.Cards;
using Quellor.Game.Social.Rooms;
using Quellor.Game.Ui;
using Quellor.Game.Ui.Cells;
using Quellor.Game.Ui.Controls;
using Quellor.Wire;
using R3;

namespace Quellor.Game.Social.Chat;

/// <summary>The ship's radio beside the game: switched on by the player, folded away, and back again after every lost connection.</summary>
public sealed partial class ChatController : SubViewController, IChatClient, IRecyclingScrollerLoaderDataSource
{
    /// <summary>Of what is said; the scroll bar has its own room.</summary>
    public const float LineWidth = 616;

    [Inject] readonly IAuthenticationRepository _authenticationRepository = null!;
    [Inject] readonly ChatViewModel _chatViewModel = null!;
    [Inject] readonly AccountViewModel _accountViewModel = null!;
    [Inject] readonly SavingPotAndVIPController _cards = null!;
    /// <summary>
    /// May be missing; ConnectButton_Click then returns at once, and _client and _keeper stay null.
    /// </summary>
    [Inject(Optional = true)] readonly ServerClient? _serverClient = null;

    readonly CancellationTokenSource _shutdown = new();
    readonly PaperButton _connectButton = new()
    {
        Anchor = Anchor.BottomRight, AnchoredPosition = new(-24, 148), SizeDelta = new(396, 72), Kind = ButtonKind.Quiet, Icon = HarbourIcons.Radio, FontSize = 26,
    };
    readonly ChatStrip _maximizeButton = new() { Active = false };
    readonly ChatPanel _chatView;
    ChatClient? _client;
    RoomKeeper? _keeper;
    bool _isOn, _isReconnecting, _isGuest;

    public ChatController()
    {
        _chatView = new(SendButton_Click, () => NavigationHelper.PushPopup(Popup.ChatBlockedUserListPopup), CloseButton_Click, _ => ChatInputField_ValueChanged()) { Active = false };
        _connectButton.Clicked += () => ConnectButton_Click().Forget();
        _maximizeButton.Clicked += MaximizeButton_Click;
        Components = [new FollowsLanguage(ShowWords)];
    }

    /// <summary>It covers the right of the sea.</summary>
    public ReactiveProperty<bool> IsUnfolded { get; } = new();

    public IEnumerable<CellModelBase> GetModels()
    {
        // The view model builds this list anew on each read, without the lines of blocked users. A
        // new line has no MeasuredIn yet, so it gets its height on the first reload and keeps it
        // until the language changes.
        var lines = _chatViewModel.ChatModels;
        foreach (var line in lines)
        {
            // The folk's words change with the language.
            if (line.MeasuredIn == LanguageConfig.Language.CurrentValue) continue;
            line.CellSize = ChatLine.Height(SpokenLine.Of(line, _authenticationRepository.VeskoId), LineWidth);
            line.MeasuredIn = LanguageConfig.Language.CurrentValue;
        }
        return lines;
    }

    /// <summary>For the back key. False when there was nothing to fold away.</summary>
    public bool TryFold()
    {
        if (!_chatView.Active || !Active) return false;
        CloseButton_Click();
        return true;
    }

    public async Task ConnectButton_Click()
    {
        if (_isOn || _serverClient is null) return;
        // Client and keeper are made once and used for later entries too. The callbacks can rely
        // on _keeper, because it is set right after the client and before anything connects.
        _client ??= new ChatClient(this, _serverClient.GetRoomTokenAsync);
        _keeper ??= new RoomKeeper(_serverClient, _client, ChatClient.Path, JoinAsync, nameof(ChatController));
        // Also serves as the sign that entry is under way: ShowWords reads it to choose between
        // the switch-on and the connecting text.
        _connectButton.Interactable = false;
        _connectButton.Text = LocalizeHelper.FromDescription("DESC_CHAT_CONNECTING");
        await _keeper.EnterAsync(_shutdown.Token);
        // The wait can outlast the view, so nothing is shown once it is gone or shutting down.
        if (IsAlive && !_shutdown.IsCancellationRequested) Unfold();
    }

    /// <summary>Shows the radio as it is once somebody answers.</summary>
    internal void Unfold()
    {
        // From here on Answer unfolds the panel instead of connecting, and ShowWords leaves the
        // connect button alone.
        _isOn = true;
        _connectButton.Active = false;
        MaximizeButton_Click();
        ChatInputField_ValueChanged();
    }

    public void OnMessageReceived(MessageResponse message)
    {
        // Null means a line that was there already. A blocked user's line is stored but stays off
        // the strip and makes no sound; since the filter works on reading, it appears in the list
        // if that user is unblocked while it is still kept.
        if (_chatViewModel.ReceiveMessage(message) is not { } line || _chatViewModel.IsBlockedUser(line.VeskoId)) return;
        _maximizeButton.Say(SpokenLine.Of(line, _authenticationRepository.VeskoId), line.IsFolk ? LocalizeHelper.FromName("NAME_CHAT_HARBOUR_FOLK") : "");
        // The player's own line comes back from the room too, but its sound was played on sending.
        if (_chatView.Active && line.VeskoId != _authenticationRepository.VeskoId) AudioHelper.Play(Fx.EFFECT_CHAT_GET);
    }

    public void OnJoin(string nickname) => Log.Debug(nameof(ChatController), $"\n{nickname} entered the room.");

    public void OnLeave(string nickname) => Log.Debug(nameof(ChatController), $"\n<color=grey>{nickname} left the room.</color>");

    public void OnConnected() => SetReconnecting(false);

    public void OnReconnecting() => SetReconnecting(true);

    public void OnReconnected() => ComeBackAsync().Forget();

    public void OnClosed()
    {
        SetReconnecting(true);
        // A close that follows the shutdown must not enter the room again.
        if (!_shutdown.IsCancellationRequested) _keeper!.EnterAsync(_shutdown.Token).Forget();
    }

    protected override IReadOnlyList<UiObject> Build() => [_connectButton, _maximizeButton, _chatView];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // The source is set before the subscriptions, since these can lead to a reload. IsAboard
        // sends its present value at once; Called reports later calls alone.
        _chatView.Lines.SetDataSource(this);
        _chatViewModel.IsAboard.TakeUntilPopped(this).Subscribe(isAboard => Active = isAboard);
        _chatViewModel.Called.TakeUntilPopped(this).Subscribe(_ => Answer());
        _chatViewModel.StateChangedAsObservable().TakeUntilPopped(this).Subscribe(_ => ReloadLines());
    }

    protected override void OnDestroyed()
    {
        // Cancelled before the disconnection, so that an OnClosed caused by it finds the shutdown
        // under way and doesn't reconnect.
        _shutdown.Cancel();
        _client?.DisconnectAsync().Forget();
        base.OnDestroyed();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // An account can be linked here as well as in the settings.
        if (_isGuest != _authenticationRepository.IsGuest()) ShowWords();
    }

    void Answer()
    {
        if (_isOn) MaximizeButton_Click();
        else ConnectButton_Click().Forget();
    }

    void MaximizeButton_Click()
    {
        (_chatView.Active, _maximizeButton.Active) = (true, false);
        IsUnfolded.Value = true;
        // Needs the panel to be active already, because ReloadLines skips a folded one. Lines that
        // came in while it was folded appear through this call.
        ReloadLines();
        // Guests can't send, so for them opening the radio counts towards the daily task that
        // others fulfil by sending a line.
        if (_isGuest) MessageBrokerHelper.Publish(new DailyTaskChatMsg(1));
    }

    void CloseButton_Click()
    {
        (_chatView.Active, _maximizeButton.Active) = (false, true);
        IsUnfolded.Value = false;
    }

    void ReloadLines()
    {
        if (_chatView.Active) _chatView.Lines.ReloadFromSource(1);
    }

    Task JoinAsync() => _client!.JoinAsync(_authenticationRepository.VeskoId, _authenticationRepository.Nickname, _authenticationRepository.ChatGroupName);

    async Task ComeBackAsync()
    {
        // When this fails the reconnecting state stays, and with it the block on sending.
        if (await _keeper!.TryRejoinAsync(_shutdown.Token)) SetReconnecting(false);
    }

    void SetReconnecting(bool isReconnecting)
    {
        _isReconnecting = isReconnecting;
        ShowWords();
    }

    void ShowWords()
    {
        if (!_isOn) _connectButton.Text = _connectButton.Interactable ? LocalizeHelper.FromName("NAME_CHAT_SWITCH_ON") : LocalizeHelper.FromDescription("DESC_CHAT_CONNECTING");
        // Read before the lines below, which choose the hint, the button's look and its label by
        // it.
        _isGuest = _authenticationRepository.IsGuest();
        _chatView.Input.Interactable = !_isGuest;
        // A lost connection is named first, even to a guest.
        _chatView.Input.Hint = LocalizeHelper.FromDescription(_isReconnecting ? "DESC_CHAT_RECONNECTING" : _isGuest ? "DESC_CHAT_GUEST" : "DESC_CHAT_INPUT");
        _chatView.SendButton.Kind = _isGuest ? ButtonKind.Quiet : ButtonKind.Main;
        _chatView.Silence.Text = LocalizeHelper.FromDescription("DESC_CHAT_SILENCE");
        // Puts the running countdown or the label back on the button without starting a new pause.
        // The next call then decides whether it can be pressed.
        SetCooldownSend(_cooldown);
        ChatInputField_ValueChanged();
        ReloadLines();
    }
}
