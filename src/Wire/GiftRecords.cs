/*
 * Describes presents and the three answers that carry them: a single one, a list, or a page of a
 * longer list.
 */
namespace Quellor.Wire;

/// <summary>The occasion of a present.</summary>
public enum GiftEvent
{
    None = 0,
    SignInDaily = 1,
    SignUpCelebration = 2,
    Maintenance = 3,
}

public sealed class GiftProductDto
{
    public string? Id { get; set; }
    public string? Name { get; set; }
    public string? SubjectTerm { get; set; }
    public string? ContentTerm { get; set; }
    /// <summary>
    /// Starts as an empty list but may be set to null, so readers have to allow for both.
    /// </summary>
    public List<RewardGameItem>? Rewards { get; set; } = [];
}

public sealed class GiftProductGetResponse : ResponseBase
{
    public GiftProductDto? Data { get; set; }
}

public sealed class GiftProductGetByEventResponse : ResponseBase
{
    public List<GiftProductDto>? Data { get; set; }
}

/// <summary>
/// Has the same paging fields that Pages.Find fills for other lists.
/// </summary>
public sealed class GiftProductSearchResponse : ResponseBase
{
    public List<GiftProductDto>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }
}
