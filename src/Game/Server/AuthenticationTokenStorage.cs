/*
 * Holds the access token, the refresh token and their expiry in memory, and copies them to and
 * from the preferences as one JSON text. Update and Clear change memory only, so a change outlasts
 * the process only after Save, and a saved pair comes back only through Load. Authenticator checks
 * IsExpired before it hands out a token, and follows each Update with Save.
 */
using System.Globalization;
using System.Text.Json;
using Quellor.Game.Storage;

namespace Quellor.Game.Server;

/// <summary>The signed-in player's tokens: credentials, so they are stored enciphered and never logged.</summary>
public sealed class AuthenticationTokenStorage(EncryptedPrefs preferences, TimeProvider clock)
{
    const string SaveKey = "AUTHENTICATION_KEY";

    static readonly Lazy<AuthenticationTokenStorage> Shared = new(() => new(EncryptedPrefs.Default, TimeProvider.System));

    readonly Lock _gate = new();

    public static AuthenticationTokenStorage Current => Shared.Value;

    public string? Token { get; private set; }

    public string? RefreshToken { get; private set; }

    /// <summary>When the pair ends.</summary>
    public DateTimeOffset Expiration { get; private set; }

    /// <summary>
    /// A clock exactly at Expiration still counts as valid. Authenticator passes in the refresh
    /// token's expiry, so the server may reject an access token that isn't expired by this test;
    /// RenewAsync deals with that.
    /// </summary>
    public bool IsExpired => string.IsNullOrEmpty(Token) || Expiration < clock.GetUtcNow();

    /// <summary>Takes a pair or, where one of them is missing, nothing at all.</summary>
    public void Update(string token, string refreshToken, DateTimeOffset expiration)
    {
        ArgumentNullException.ThrowIfNull(token);
        ArgumentNullException.ThrowIfNull(refreshToken);
        // The lock keeps two simultaneous updates from leaving one's token beside the other's
        // refresh token.
        lock (_gate) (Token, RefreshToken, Expiration) = (token, refreshToken, expiration);
    }

    public void Clear()
    {
        lock (_gate) (Token, RefreshToken, Expiration) = (null, null, default);
    }

    /// <summary>
    /// Missing tokens are written as empty strings, so saving after Clear keeps a record. Load then
    /// restores an empty Token, which IsExpired treats like null.
    /// </summary>
    public void Save() => preferences.SetString(SaveKey, JsonSerializer.Serialize(
        new SaveDesc(Token ?? "", RefreshToken ?? "", Expiration.ToString("O", CultureInfo.InvariantCulture))));

    public void Load()
    {
        var text = preferences.GetString(SaveKey);
        // With nothing stored, the values in memory stay as they are.
        if (text.Length == 0) return;

        var stored = JsonSerializer.Deserialize<SaveDesc>(text)!;
        Update(stored.Token, stored.RefreshToken, DateTimeOffset.Parse(stored.Expiration, CultureInfo.InvariantCulture));
    }

    sealed record SaveDesc(string Token, string RefreshToken, string Expiration);
}
