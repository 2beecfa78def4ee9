/*
 * Carries the requests and answers of signing in, as a guest, through a social account or as a
 * service, and the description of a token's owner. The classes hold data and no checks.
 * WireResolver gives them a RecordFormatter because they are classes of its own assembly.
 * RecordMember makes keys of property names, so both sides must agree on a rename.
 */
namespace Quellor.Wire;

public sealed class SignInWithGuestRequest
{
    public string? VeskoId { get; set; }
    public string? BundleId { get; set; }
    public DeviceType Device { get; set; }
    public string? Version { get; set; }
}

public sealed class SignInWithSocialRequest
{
    public SocialCredentialType SocialCredentialType { get; set; }
    public string? SocialUserId { get; set; }
    public string? SocialUserToken { get; set; }
    public string? BundleId { get; set; }
    public DeviceType Device { get; set; }
    public string? Version { get; set; }
}

public sealed class SignInResponse : ResponseBase
{
    public string? VeskoId { get; set; }
    public string? Nickname { get; set; }
    public int AvatarIndex { get; set; }
    public int ShiMingState { get; set; }
    public string? AccessToken { get; set; }

    /// <summary>The account's chat group.</summary>
    public string? ServerName { get; set; }

    /// <summary>With <see cref="ServiceStatusCode.OutVersion"/>: the address of the new version instead of a token.</summary>
    public string? RefreshToken { get; set; }
    public DateTimeOffset RefreshTokenExpiryTime { get; set; }
    public bool HasMail { get; set; }
    /// <summary>
    /// A DateTime travels as a UTC timestamp, so a local time comes back as the same instant in
    /// UTC. The DateTimeOffset above keeps its offset.
    /// </summary>
    public DateTime CreatedAt { get; set; }
    public PlayerState State { get; set; }

    /// <summary>Whether the settings offer to redeem gift codes.</summary>
    public bool ShowDuihuan { get; set; }
    public bool ShowZhuanPan { get; set; }
    public int Beike { get; set; }
    public string? NextLv { get; set; }
    public double Zhenzhu { get; set; }
    public string? BeikeConfig { get; set; }
    public int BeikeState { get; set; }
}

public sealed class SignInWithServiceRequest
{
    public string? Id { get; set; }
    public string? Password { get; set; }
}

/// <summary>Who a token belongs to.</summary>
public sealed class CurrentUserResponse : ResponseBase
{
    /// <summary>
    /// One instance for the whole process, with IsAuthenticated false and UserId 0. Its properties
    /// can be set, so a change to it would show to everyone who reads Anonymous.
    /// </summary>
    public static CurrentUserResponse Anonymous { get; } = new() { Name = nameof(Anonymous) };

    public bool IsAuthenticated { get; set; }
    public string? Name { get; set; }
    public long UserId { get; set; }
}
