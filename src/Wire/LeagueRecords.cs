namespace Quellor.Wire;

/// <summary>One row of a board.</summary>
public sealed class PlayerScoreDto
{
    public long Rank { get; set; }
    public double Score { get; set; }

    /// <summary>The fish of the score; -1 for damage, -2 for levels.</summary>
    public int FishIndex { get; set; }
    public string? Nickname { get; set; }

    /// <summary>The account's id in the asking player's own row. Of everybody else a public one: with an account's id one can sign in.</summary>
    public string? VeskoId { get; set; }
    public string? CountryCode { get; set; }
    public int AvatarIndex { get; set; }

    /// <summary>0 none, 1 the card of a month, 2 that of a lifetime.</summary>
    public int VIP { get; set; }
}

public sealed class MyLeaderboardRequest
{
    public int LeaderboardType { get; set; }
    public int Offset { get; set; }
    public int Limit { get; set; }
}

public sealed class MyLeaderboardResponse : ResponseBase
{
    public List<PlayerScoreDto>? Scores { get; set; }

    /// <summary>Null while the player isn't on the board.</summary>
    public PlayerScoreDto? MyScore { get; set; }
    public DateTimeOffset ClosingTime { get; set; }
}

public sealed class LeaderboardResponse : ResponseBase
{
    public List<PlayerScoreDto>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }
    public DateTimeOffset ClosingTime { get; set; }
}

public sealed class LeaderboardRankResponse : ResponseBase
{
    public List<LeaderboardRankDto>? Ranks { get; set; }
}

public sealed class LeaderboardRankDto
{
    public int LeaderboardType { get; set; }
    public long Rank { get; set; }
}

public sealed class LeaderboardScoreDto
{
    public int LeaderboardType { get; set; }
    public long Score { get; set; }
}
