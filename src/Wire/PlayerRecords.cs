/*
 * Describes accounts for IPlayerService at two sizes: PlayerDto is the short row that a search
 * returns by the page, PlayerDetailDto the full account that is fetched and sent back to update.
 * The responses wrap these and inherit StatusCode for the outcome. Property names serve as the
 * keys of the map that RecordMap writes, so renaming one breaks the match with the other side.
 */
namespace Quellor.Wire;

/// <summary>One row of a search for players.</summary>
public sealed class PlayerDto
{
    public DateTime CreatedAt { get; set; }
    public string? Nickname { get; set; }
    public string? VeskoId { get; set; }
    public string? CountryCode { get; set; }
    public long NumberOfPurchaseSuccessful { get; set; }
    public long NumberOfPurchaseFailures { get; set; }
    public int ShiMingState { get; set; }
    public PlayerState State { get; set; }
}

/// <summary>All that the server keeps of an account.</summary>
public sealed class PlayerDetailDto
{
    public DateTime CreatedAt { get; set; }
    public SocialCredentialType SocialCredentialType { get; set; }
    public string? SocialUserId { get; set; }
    public DateTimeOffset LastSignInTime { get; set; }
    public string? Username { get; set; }
    public string? Nickname { get; set; }
    public string? VeskoId { get; set; }
    public string? BundleId { get; set; }
    public string? CountryCode { get; set; }
    public int AvatarIndex { get; set; }
    public int ShiMingState { get; set; }
    /// <summary>
    /// The detail carries the token; the search row PlayerDto leaves it out.
    /// </summary>
    public string? RefreshToken { get; set; }
    public DateTimeOffset RefreshTokenExpiryTime { get; set; }
    public long NumberOfPurchaseSuccessful { get; set; }
    public long NumberOfPurchaseFailures { get; set; }
    public PlayerState State { get; set; }
    public List<string>? Roles { get; set; }
    /// <summary>
    /// Not nullable, so an absent key reads as the default date, not as null; a test for "no
    /// request" has to compare with that.
    /// </summary>
    public DateTimeOffset DeletionRequestTime { get; set; }
    public string? DeleteConfirmationEmail { get; set; }
}

public sealed class PlayerGetRequest
{
    public string? VeskoId { get; set; }
}

public sealed class PlayerUpdateRequest
{
    public PlayerDetailDto? PlayerDetail { get; set; }
}

public sealed class PlayerGetResponse : ResponseBase
{
    public PlayerDetailDto? PlayerDetail { get; set; }
}

public sealed class PlayerSearchResponse : ResponseBase
{
    public List<PlayerDto>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }
}

/// <summary>
/// Pages full details under the same paging names as PlayerSearchResponse, whose rows are the
/// shorter PlayerDto.
/// </summary>
public sealed class PlayerDetailResponse : ResponseBase
{
    public List<PlayerDetailDto>? Data { get; set; }
    public int CurrentPage { get; set; }
    public int TotalPages { get; set; }
    public int TotalCount { get; set; }
    public int PageSize { get; set; }
}

/// <summary>
/// A row of ResFishCard.rankNames; its lower-case names are the keys as they travel.
/// </summary>
public sealed class PlayerRank
{
    public string? name { get; set; }
    public double money { get; set; }
}
