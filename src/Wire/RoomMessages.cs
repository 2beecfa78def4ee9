namespace Quellor.Wire;

// What the game and the server's rooms send each other, as JSON with these very names. Structs are what a call can't do without.

/// <summary>Who wants to talk. The server believes only the token that comes along.</summary>
public struct JoinRequest
{
    public string? GroupName { get; set; }
    public string? Nickname { get; set; }
    public string? VeskoId { get; set; }
}

/// <summary>A line that the player says.</summary>
public sealed class MessageRequest
{
    public string? Nickname { get; set; }
    public string? VeskoId { get; set; }
    public int AvatarIndex { get; set; }
    public int Level { get; set; }
    public string? Message { get; set; }
    public string? GroupName { get; set; }

    /// <summary>0 none, 1 the card of a month, 2 that of a lifetime.</summary>
    public int VIP { get; set; }
}

/// <summary>A line that somebody has said.</summary>
public struct MessageResponse
{
    /// <summary>How the ids of harbour folk begin. Their names and lines are terms of the game's texts.</summary>
    public const string FolkPrefix = "folk-";

    public MessageResponse()
    {
    }

    public Guid Id { get; set; }
    public string? Nickname { get; set; }

    /// <summary>The speaker's public id; speakers themselves get their own account's.</summary>
    public string? VeskoId { get; set; }
    public int AvatarIndex { get; set; }
    public int Level { get; set; }

    /// <summary>A board on which the speaker has a place; -1 for none.</summary>
    public int LeaderboardType { get; set; } = -1;
    public long Rank { get; set; }
    public string? Message { get; set; }
    public int VIP { get; set; }
}

public struct NotificationJoinRequest
{
    public string? VeskoId { get; set; }
}

public struct NotificationMessageResponse
{
    public NotificationType Type { get; set; }
    public string? Message { get; set; }
}

public enum NotificationType
{
    None = 0,

    /// <summary>Playing time is over: back to the title.</summary>
    ForceOffline = 1,
}
