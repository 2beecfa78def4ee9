/*
 * Typed settings pass through two methods here: setters turn a value into culture-independent text
 * for Seal, and getters parse what Unseal returns. Seal appends a hash to the text, encrypts both
 * with AES and stores the result under a hashed key; Unseal reverses this and checks the hash. An
 * entry that is missing, damaged or changed comes back as empty text, which makes the getters
 * return their fallback. The key material is derived once from constants, when the static fields
 * are initialised.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>
/// Preferences whose keys are hashed and whose values are enciphered together with their own hash,
/// so that a stored entry can be neither read nor changed unnoticed.
/// </summary>
public sealed class EncryptedPrefs(PrefsFacade store)
{
    /// <summary>
    /// An MD5 hash has 16 bytes, and Hash writes each as two hex digits.
    /// </summary>
    const int HashLength = 32;

    // Entries can be read only with the values that wrote them: never change these.
    const string KeyPassPhrase = "5f584a3229f61f138048ce1b2ddce2c7";
    const string CipherPassPhrase = "c2a1318b9b253560142869e9167866a4";
    /// <summary>
    /// Static fields are initialised in the order they stand here, so this one has to stay above
    /// SaltForKey and Secret, whose initialisers use it through Derive.
    /// </summary>
    static readonly byte[] DerivationSalt = [0x51, 0x75, 0x65, 0x6c, 0x9d, 0x1f, 0x72, 0x03];

    static readonly string SaltForKey = Convert.ToBase64String(Derive(KeyPassPhrase, 16));
    /// <summary>
    /// The first 32 bytes are the AES key, the last 16 the initialisation vector.
    /// </summary>
    static readonly byte[] Secret = Derive(CipherPassPhrase, 48);
    static readonly Lazy<EncryptedPrefs> Shared = new(() => new EncryptedPrefs(PrefsFacade.Default));

    public static EncryptedPrefs Default => Shared.Value;

    /// <summary>
    /// A stored empty text counts as missing: after SetString(key, ""), a call with fallback "x"
    /// returns "x".
    /// </summary>
    public string GetString(string key, string fallback = "") => Unseal(key) is { Length: > 0 } text ? text : fallback;

    public int GetInt(string key, int fallback = 0) =>
        int.TryParse(Unseal(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        float.TryParse(Unseal(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public bool GetBool(string key, bool fallback = false) => bool.TryParse(Unseal(key), out var value) ? value : fallback;

    public void SetString(string key, string? value) => Seal(key, value ?? "");

    public void SetInt(string key, int value) => Seal(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetFloat(string key, float value) => Seal(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetBool(string key, bool value) => Seal(key, value.ToString());

    public void DeleteKey(string key) => store.DeleteKey(StoredKey(key));

    public void Save() => store.Save();

    /// <summary>
    /// Each call also saves the store, so a setter needs no Save after it.
    /// </summary>
    void Seal(string key, string value)
    {
        using var cipher = MakeCipher();
        // The hash goes behind the value, where Unseal cuts it off by length: "7" becomes 33
        // characters, padded by the cipher to 48 bytes.
        var sealedValue = cipher.EncryptCbc(Encoding.UTF8.GetBytes(value + Hash(value)), Iv);
        store.SetString(StoredKey(key), Convert.ToBase64String(sealedValue));
        store.Save();
    }

    string Unseal(string key)
    {
        var stored = store.GetString(StoredKey(key));
        if (stored.Length == 0) return "";
        try
        {
            using var cipher = MakeCipher();
            var text = Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(stored), Iv));
            // The length is tested first because cutting a shorter text would throw an exception
            // that the catch below lets through. Exactly 32 characters are the hash of an empty
            // value.
            if (text.Length >= HashLength && Hash(text[..^HashLength]) == text[^HashLength..]) return text[..^HashLength];
            Log.Warning("EncryptedPrefs", $"{key} was changed from outside and counts as missing");
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            // Bad Base64 raises the first exception type, a wrong block length or padding the
            // second.
            Log.Warning("EncryptedPrefs", $"{key} is damaged and counts as missing: {error.Message}");
        }

        return "";
    }

    static ReadOnlySpan<byte> Iv => Secret.AsSpan(32, 16);

    static Aes MakeCipher()
    {
        var cipher = Aes.Create();
        cipher.Key = Secret[..32];
        return cipher;
    }

    static string StoredKey(string key) => Hash(key + SaltForKey);

    static string Hash(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    static byte[] Derive(string passPhrase, int length) =>
        Rfc2898DeriveBytes.Pbkdf2(passPhrase, DerivationSalt, 1000, HashAlgorithmName.SHA1, length);
}
