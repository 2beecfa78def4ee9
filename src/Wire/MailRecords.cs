/*
 * Carries letters between the game and the mailbox service. AddMailFilter and AddMailRequest bring
 * new mails in, MailDto is the shape of one that is listed or fetched, and TakeItemsResponse
 * brings back rewards alone. Outcomes stand in the inherited StatusCode, and payloads are
 * nullable, so callers check both.
 */
namespace Quellor.Wire;

/// <summary>
/// An enum travels as its number, so renumbering a member changes what the other side reads; Event,
/// for instance, goes out as 3.
/// </summary>
public enum MailSender
{
    None = 0,
    System = 1,
    Shop = 2,
    Event = 3,
    Maintenance = 4,
}

public sealed class MailDto
{
    public string? Id { get; set; }
    public string? OwnerId { get; set; }
    public string? BundleId { get; set; }
    /// <summary>
    /// IMailboxService.TakeAllItems picks its mails by this number.
    /// </summary>
    public int Group { get; set; }
    public DateTimeOffset ReceiveTime { get; set; }
    public DateTimeOffset? ExpiryTime { get; set; }
    public DateTimeOffset? ReadTime { get; set; }
    public DateTimeOffset? TakeTime { get; set; }
    public MailSender Sender { get; set; }
    public string? Subject { get; set; }
    public string? Content { get; set; }
    /// <summary>
    /// The empty list holds for records built in code; RecordMap clears members before it reads, so
    /// an absent key leaves null.
    /// </summary>
    public List<RewardGameItem>? RewardItems { get; set; } = [];
    public bool Refund { get; set; }
}

public sealed class MailSearchResponse : ResponseBase
{
    public List<MailDto>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }
}

/// <summary>A mail for many players.</summary>
public sealed class AddMailFilter
{
    public List<string>? OwnerIds { get; set; } = [];
    public string? BundleId { get; set; }
    public int Group { get; set; }
    public DateTimeOffset? ExpiryTime { get; set; }
    public MailSender Sender { get; set; }
    public string? Subject { get; set; }
    public string? Content { get; set; }
    public List<RewardGameItem>? RewardItems { get; set; } = [];
}

public sealed class AddMailRequest
{
    public List<MailDto>? Items { get; set; }
}

public sealed class MailGetResponse : ResponseBase
{
    public MailDto? Data { get; set; }
}

/// <summary>What was taken. The type of each item is the id of the mail that brought it.</summary>
public sealed class TakeItemsResponse : ResponseBase
{
    public List<RewardGameItem>? Items { get; set; } = [];
}

public sealed class MailAddManyResponse : ResponseBase
{
    public List<string>? MailIds { get; set; }
}
