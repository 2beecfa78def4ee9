using Quellor.Engine;
using Quellor.Game.Storage;

namespace Quellor.Game.Services.Platform;

/// <summary>How the player is known to the platform.</summary>
public enum LoginState { None, Guest, PlatformAuth }

/// <summary>Tells this device from others by a number made up once: nothing of the machine or its owner can be read from it.</summary>
public static class LoginHelper
{
    const string KeyUID = "KEY_UNIQUE_ID";
    const string KeyLoginState = "KEY_LOGIN_STATE";

    /// <summary>A device without a number gets one here, and keeps it.</summary>
    public static string UID
    {
        get
        {
            if (EncryptedPrefs.Default.GetString(KeyUID) is { Length: > 0 } stored) return stored;
            var made = Guid.NewGuid().ToString("N");
            SetNewUID(made);
            return made;
        }
    }

    public static LoginState State => (LoginState)EncryptedPrefs.Default.GetInt(KeyLoginState);

    public static void SetNewUID(string id)
    {
        Log.Verbose(nameof(LoginHelper), "SetNewUID = " + id);
        EncryptedPrefs.Default.SetString(KeyUID, id);
    }

    /// <summary>The next who asks gets a new one: nothing leads from there to what was before.</summary>
    public static void DeleteUID()
    {
        EncryptedPrefs.Default.DeleteKey(KeyUID);
        EncryptedPrefs.Default.Save();
    }

    public static void SetLoginState(LoginState state) => EncryptedPrefs.Default.SetInt(KeyLoginState, (int)state);

    public static bool IsGuest() => State == LoginState.Guest;

    public static bool IsPlatformAuth() => State == LoginState.PlatformAuth;
}
