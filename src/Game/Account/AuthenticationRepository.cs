/*
 * Holds the account of this device in the preferences, under one key for each stored property,
 * next to the sign-in token in its own storage. Getters read the preferences at each access, so
 * there is no second copy to keep in step. Setters leave the saving to the caller, who ends a
 * group of changes with Save; that does not save the tokens. Delete empties both stores and saves
 * them itself.
 */
using System.Globalization;
using Quellor.Engine;
using Quellor.Engine.Window;
using Quellor.Game.App;
using Quellor.Game.Server;
using Quellor.Wire;

namespace Quellor.Game.Account;

public sealed class AuthenticationRepository(PrefsFacade preferences, AuthenticationTokenStorage tokens) : IAuthenticationRepository
{
    const string VeskoIdKey = "AccountVeskoId";
    const string OrrinIdKey = "AccountOrrinId";
    const string UsernameKey = "AccountUsername";
    const string NicknameKey = "AccountNickname";
    const string AvatarIndexKey = "AccountAvatarIndex";
    const string CreateDateKey = "AccountCreateDate";
    const string ChatGroupNameKey = "AccountChatGroupName";
    const string SocialTypeKey = "AccountSocialType";
    const string SocialUserIdKey = "AccountSocialUserId";
    const string SocialNameKey = "AccountSocialName";

    /// <summary>
    /// Left out of Keys on purpose of its use: the guest set aside while linking must still be
    /// known after Delete has removed the account.
    /// </summary>
    const string KeptGuestKey = "AccountKeptGuest";

    /// <summary>
    /// What Delete removes. A new stored property needs its key here too, or its value outlives the
    /// account.
    /// </summary>
    static readonly string[] Keys =
    [
        VeskoIdKey, OrrinIdKey, UsernameKey, NicknameKey, AvatarIndexKey,
        CreateDateKey, ChatGroupNameKey, SocialTypeKey, SocialUserIdKey, SocialNameKey,
    ];

    public string BundleId => "quellor";

    /// <summary>The server tells devices apart only to choose a store; the desktop counts as this one.</summary>
    public DeviceType Device => DeviceType.Android;

    /// <summary>
    /// Found once, when the repository is made; a later change of the system's locale is not seen.
    /// </summary>
    public string CountryCode { get; } = FindCountry();

    public string Version => AppHelper.GetVersion();

    /// <summary>
    /// Kept in memory only, so it starts as false in each new repository.
    /// </summary>
    public bool Checked { get; set; }

    public string VeskoId
    {
        get => preferences.GetString(VeskoIdKey);
        set => preferences.SetString(VeskoIdKey, value);
    }

    public string OrrinId
    {
        get => preferences.GetString(OrrinIdKey);
        set => preferences.SetString(OrrinIdKey, value);
    }

    public string Username
    {
        get => preferences.GetString(UsernameKey);
        set => preferences.SetString(UsernameKey, value);
    }

    public string Nickname
    {
        get => preferences.GetString(NicknameKey);
        set => preferences.SetString(NicknameKey, value);
    }

    public int AvatarIndex
    {
        get => preferences.GetInt(AvatarIndexKey);
        set => preferences.SetInt(AvatarIndexKey, value);
    }

    public DateTime CreateDate
    {
        // The "O" format and RoundtripKind belong together: they bring back the same ticks and the
        // same kind, UTC or local. Missing or unreadable text gives the default date, in the year
        // 1.
        get => DateTime.TryParse(preferences.GetString(CreateDateKey), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date)
            ? date
            : default;
        set => preferences.SetString(CreateDateKey, value.ToString("O", CultureInfo.InvariantCulture));
    }

    public string ChatGroupName
    {
        get => preferences.GetString(ChatGroupNameKey);
        set => preferences.SetString(ChatGroupNameKey, value);
    }

    public SocialCredentialType SocialCredentialType
    {
        // Stored as the enum's number, so renumbering its members would change what saved accounts
        // mean.
        get => (SocialCredentialType)preferences.GetInt(SocialTypeKey);
        set => preferences.SetInt(SocialTypeKey, (int)value);
    }

    public string SocialUserId
    {
        get => preferences.GetString(SocialUserIdKey);
        set => preferences.SetString(SocialUserIdKey, value);
    }

    public string SocialName
    {
        get => preferences.GetString(SocialNameKey);
        set => preferences.SetString(SocialNameKey, value);
    }

    public string KeptGuest
    {
        get => preferences.GetString(KeptGuestKey);
        set => preferences.SetString(KeptGuestKey, value);
    }

    public void Save() => preferences.Save();

    public void Delete()
    {
        foreach (var key in Keys) preferences.DeleteKey(key);
        preferences.Save();
        tokens.Clear();
        tokens.Save();
    }

    /// <summary>
    /// Both halves are needed: an account with an id but no token has no key.
    /// </summary>
    public bool HasAuthKey() => VeskoId.Length > 0 && !string.IsNullOrEmpty(tokens.Token);

    /// <summary>
    /// Takes a code of exactly two letters in lower case, so "DE" gives "de"; null or a longer
    /// region such as "419" gives "us".
    /// </summary>
    static string FindCountry() => HostSystem.Locale().Country is { Length: 2 } code ? code.ToLowerInvariant() : "us";
}
