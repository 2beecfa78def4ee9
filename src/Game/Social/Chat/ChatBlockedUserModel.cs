using Quellor.Game.Ui.Cells;

namespace Quellor.Game.Social.Chat;

/// <summary>Somebody the player doesn't want to hear.</summary>
public sealed class ChatBlockedUserModel(string nickname, string veskoId, int avatarIndex) : CellModelBase
{
    public string Nickname => nickname;
    public string VeskoId => veskoId;
    public int AvatarIndex => avatarIndex;
}
