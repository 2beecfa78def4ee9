using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Wire;
using R3;

namespace Quellor.Game.Social.Chat;

/// <summary>What was said on the ship's radio, and whom the player doesn't want to hear there.</summary>
public sealed class ChatViewModel : ViewModelBase
{
    public const int MostBlocked = 100;
    const int MostLines = 100;

    [Inject] readonly ChatRepository _chatRepository = null!;

    readonly List<ChatModel> _lines = [];
    readonly List<ChatBlockedUserModel> _blocked = [];
    readonly ReactiveProperty<int> _blockedCount = new();

    /// <summary>The ship has a radio once the first steps are done.</summary>
    public ReactiveProperty<bool> IsAboard { get; } = new();

    /// <summary>Somebody leads the player to the radio.</summary>
    public Subject<Unit> Called { get; } = new();

    public IReadOnlyList<ChatBlockedUserModel> BlockedUserModels => _blocked;
    public ReadOnlyReactiveProperty<int> BlockedCount => _blockedCount;

    /// <summary>What the player gets to see, the oldest first.</summary>
    public List<ChatModel> ChatModels => _lines.FindAll(line => !IsBlockedUser(line.VeskoId));

    public override void Initialize()
    {
        _lines.Clear();
        _blocked.Clear();
        _blocked.AddRange(_chatRepository.GetBlockedUsers().Select(user => new ChatBlockedUserModel(user.Nickname, user.VeskoId, user.AvatarIndex)));
        _blockedCount.Value = _blocked.Count;
    }

    /// <summary>The new line; null when it was there already, as after a reconnection.</summary>
    public ChatModel? ReceiveMessage(MessageResponse message)
    {
        if (_lines.Exists(line => line.Id == message.Id)) return null;
        var line = new ChatModel(message);
        _lines.Add(line);
        if (_lines.Count > MostLines) _lines.RemoveAt(0);
        StateHasChanged(true);
        return line;
    }

    public bool IsBlockedUser(string veskoId) => _blocked.Exists(user => user.VeskoId == veskoId);

    public void AddBlockUser(string nickname, string veskoId, int avatarIndex)
    {
        if (IsBlockedUser(veskoId)) return;
        _blocked.Add(new(nickname, veskoId, avatarIndex));
        _chatRepository.AddBlockedUser(new(nickname, veskoId, avatarIndex));
        _blockedCount.Value = _blocked.Count;
        StateHasChanged(true);
    }

    public void RemoveBlockUser(string veskoId)
    {
        _blocked.RemoveAll(user => user.VeskoId == veskoId);
        _chatRepository.RemoveBlockedUser(veskoId);
        _blockedCount.Value = _blocked.Count;
        StateHasChanged(true);
    }
}
