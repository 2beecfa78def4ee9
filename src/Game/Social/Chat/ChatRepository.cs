/*
 * Keeps the blocked users in the loaded save bundle. Initialize has to run first, as the other
 * methods work on the bundle it fetches. They change it in memory and don't write the save
 * themselves.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Social.Chat;

public sealed class ChatRepository : IRepository
{
    ChatBundle _chat = null!;

    public void Initialize() => _chat = Loaded.Bundle<ChatBundle>();

    /// <summary>
    /// Builds new records, so a caller can change the list without touching the save.
    /// </summary>
    public List<ChatBlockedUserDto> GetBlockedUsers() =>
        [.. _chat.blockedUsers.Select(user => new ChatBlockedUserDto(user.nickname, user.veskoId, user.avatarIndex))];

    public void AddBlockedUser(ChatBlockedUserDto user)
    {
        // The id decides: a user already stored gets the new nickname and avatar instead of a
        // second entry.
        var stored = _chat.blockedUsers.Find(other => other.veskoId == user.VeskoId);
        if (stored is null) _chat.blockedUsers.Add(stored = new ChatBundle.ChatBlockedUser());
        (stored.avatarIndex, stored.nickname, stored.veskoId) = (user.AvatarIndex, user.Nickname, user.VeskoId);
    }

    public void RemoveBlockedUser(string veskoId) => _chat.blockedUsers.RemoveAll(user => user.veskoId == veskoId);
}

public record struct ChatBlockedUserDto(string Nickname, string VeskoId, int AvatarIndex);
