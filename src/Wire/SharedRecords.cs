namespace Quellor.Wire;

/// <summary>One granted item: a global item index and how many.</summary>
public sealed class RewardGameItem
{
    public string? Type { get; set; }
    public int Index { get; set; }
    public double Amount { get; set; }
}

/// <summary>Which page of a search is asked for.</summary>
public sealed class PaginationFilter
{
    public string? Keyword { get; set; }
    public int PageNumber { get; set; }
    public int PageSize { get; set; } = int.MaxValue;
    public string[]? OrderBy { get; set; }
}

public sealed class LeaderboardClosingTimeDto
{
    public int LeaderboardType { get; set; }
    public DateTimeOffset ClosingTime { get; set; }
}

/// <summary>One page of a search, whatever it found.</summary>
public sealed class PaginationDto<T>
{
    public List<T>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }

    public bool HasPreviousPage() => CurrentPage > 1;

    public bool HasNextPage() => CurrentPage < TotalPages;
}

/// <summary>The numbers of the server's own settings.</summary>
public static class GlobalID
{
    public const int ShowDuihuam = 1, ShowZhuanPan = 2, IOSserverId = 3, AndserverId = 4, Notify = 5;
}
