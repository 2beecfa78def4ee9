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
