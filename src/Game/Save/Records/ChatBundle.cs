/*
 * Remembers the chat users the player has blocked, with avatar and nickname noted beside the id.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class ChatBundle : VersionedBundle
{
    public List<ChatBlockedUser> blockedUsers = [];

    public sealed class ChatBlockedUser
    {
        public int avatarIndex;
        public string nickname = "";
        public string veskoId = "";
    }
}
