/*
 * Carries the requests that open an account, as a guest or through a social account, and the
 * answers that describe it.
 */
namespace Quellor.Wire;

public sealed class SignUpWithGuestRequest
{
    public string? BundleId { get; set; }
    public string? Nickname { get; set; }
    public string? CountryCode { get; set; }
    public string? OS { get; set; }
    /// <summary>
    /// Null says that no avatar was given, which differs from avatar 0; the social request has a
    /// plain int and can't tell the two apart.
    /// </summary>
    public int? AvatarIndex { get; set; }
}

public sealed class SignUpWithSocialRequest
{
    public string? BundleId { get; set; }
    public SocialCredentialType SocialCredentialType { get; set; }
    public string? SocialUserId { get; set; }
    public string? Nickname { get; set; }
    public string? CountryCode { get; set; }
    public int AvatarIndex { get; set; }
}

public sealed class SignUpResponse : ResponseBase
{
    public string? Username { get; set; }
    public string? Nickname { get; set; }
    public string? VeskoId { get; set; }
}

public sealed class AccountResponse : ResponseBase
{
    public string? Username { get; set; }
    public string? Nickname { get; set; }
    public string? VeskoId { get; set; }
    public int? AvatarIndex { get; set; }
}
