using Quellor.Game.Ui.Cells;
using Quellor.Wire;

namespace Quellor.Game.Social.Chat;

/// <summary>Something that was said.</summary>
public sealed class ChatModel(MessageResponse message) : CellModelBase
{
    public Guid Id { get; } = message.Id;
    public string Nickname { get; } = SpokenText.Clean(message.Nickname);

    /// <summary>The speaker's public id.</summary>
    public string VeskoId { get; } = message.VeskoId ?? "";
    public int AvatarIndex { get; } = message.AvatarIndex;
    public int Level { get; } = message.Level;
    public string Message { get; } = SpokenText.Clean(message.Message);
    public int LeaderboardType { get; } = message.LeaderboardType;
    public long Rank { get; } = message.Rank;
    public int VIPType { get; } = message.VIP;

    /// <summary>The language for which the cell's size was found.</summary>
    public string? MeasuredIn { get; set; }

    /// <summary>One of the harbour's own people: name and words are terms.</summary>
    public bool IsFolk => SpokenLine.IsFolk(VeskoId);
}
