using Quellor.Game.Storage;

namespace Quellor.Game.Account;

/// <summary>Tells this device from others by a number made up once: nothing of the machine or its owner can be read from it.</summary>
public static class LoginHelper
{
    const string KeyUID = "KEY_UNIQUE_ID";

    public static string UID
    {
        get
        {
            var stored = EncryptedPrefs.Default.GetString(KeyUID);
            if (stored.Length > 0) return stored;

            var made = Guid.NewGuid().ToString("N");
            EncryptedPrefs.Default.SetString(KeyUID, made);
            return made;
        }
    }
}
