/*
 * Maps typed properties to string keys in a preference store: flags become 0 or 1, enums their
 * number and times UTC ticks written as text. Getters ask the store each time, so nothing is
 * cached here, and a missing key yields the fallback named in the getter. The keys are the format
 * on the disk: renaming one loses what players have stored. After setting values, Save or SaveSoon
 * has to be called; Delete saves by itself. The encrypted store serves only to have its account
 * keys removed.
 */
using System.Globalization;
using Quellor.Engine;
using Quellor.Game.App.Texts;
using Quellor.Game.Storage;

namespace Quellor.Game.App.Settings;

/// <summary>
/// What this computer remembers beside the saves: settings, answered prompts, the time of the last cloud save. Values are written
/// to the disk by <see cref="Save"/>.
/// </summary>
public sealed class GamePreferenceRepository(PrefsFacade store, EncryptedPrefs encrypted)
{
    const string SaveTimeKey = "DateTimeAtSaveDataPrefsKey";
    const string SaveAskedKey = "DateTimeAtSaveAskedPrefsKey";
    /// <summary>Misspelt from the first save on.</summary>
    const string ProceedKey = "ProceesIndefinitely";
    const string FramesKey = "FPS_PREFS_KEY";
    const string WeightUnitKey = "UsedWeightUnitPrefsKey";

    public int ApplicationPlayCount { get => store.GetInt("ApplicationPlayCount"); set => store.SetInt("ApplicationPlayCount", value); }
    /// <summary>
    /// The numbered keys differ only in their last digit: 0 is the music volume, 1 the effects
    /// volume and 2 AutoTryAtBossWave. Swapping them would hand one setting the stored value of
    /// another.
    /// </summary>
    public float BgmVolume { get => store.GetFloat("SettingKey_0", 1); set => store.SetFloat("SettingKey_0", value); }
    public float SfxVolume { get => store.GetFloat("SettingKey_1", 1); set => store.SetFloat("SettingKey_1", value); }
    public bool AutoTryAtBossWave { get => GetFlag("SettingKey_2", true); set => SetFlag("SettingKey_2", value); }
    public bool ShowEffect { get => GetFlag("SHOW_EFFECT", true); set => SetFlag("SHOW_EFFECT", value); }
    public bool ShowDamageFloating { get => GetFlag("SHOW_DAMAGE_FLOATING", true); set => SetFlag("SHOW_DAMAGE_FLOATING", value); }
    public bool AllowUICoverUp { get => GetFlag("ALLOW_UI_COVER_UP"); set => SetFlag("ALLOW_UI_COVER_UP", value); }
    public bool AllowPushNotification { get => GetFlag("AllowPushNotification", true); set => SetFlag("AllowPushNotification", value); }
    public bool AllowNightPushNotification { get => GetFlag("AllowNightPushNotification", true); set => SetFlag("AllowNightPushNotification", value); }
    public bool ToEvaluated { get => GetFlag("GoToEvaluated"); set => SetFlag("GoToEvaluated", value); }
    /// <summary>
    /// Reads true until somebody stores false, unlike ToEvaluated and ContentOpened, which start
    /// out false.
    /// </summary>
    public bool PopupedUnlockHardMap { get => GetFlag("PopupedUnlockHardMap", true); set => SetFlag("PopupedUnlockHardMap", value); }
    public bool ContentOpened { get => GetFlag("ContentOpened"); set => SetFlag("ContentOpened", value); }
    public bool ShowMorayBingoReward { get => GetFlag("ShowMorayBingoRewardPrefsKey"); set => SetFlag("ShowMorayBingoRewardPrefsKey", value); }
    public bool SkipEquipmentGachaDirection { get => GetFlag("SkipEquipmentGachaDirectionPrefsKey"); set => SetFlag("SkipEquipmentGachaDirectionPrefsKey", value); }
    public bool GameAccelerate { get => GetFlag("GameAccelerateKey"); set => SetFlag("GameAccelerateKey", value); }
    public bool ShowCdk { get => GetFlag("ShowCdkPrefsKey"); set => SetFlag("ShowCdkPrefsKey", value); }
    public bool ShowSupport { get => GetFlag("ShowSupportPrefsKey"); set => SetFlag("ShowSupportPrefsKey", value); }
    public bool ShowWheel { get => GetFlag("ShowWheelPrefsKey", true); set => SetFlag("ShowWheelPrefsKey", value); }
    public int UserAge { get => store.GetInt("UserAgePrefsKey"); set => store.SetInt("UserAgePrefsKey", value); }
    public bool Welcome1 { get => GetFlag("Welcome1PrefsKey"); set => SetFlag("Welcome1PrefsKey", value); }
    public bool Welcome2 { get => GetFlag("Welcome2PrefsKey"); set => SetFlag("Welcome2PrefsKey", value); }
    public bool Welcome3 { get => GetFlag("Welcome3PrefsKey"); set => SetFlag("Welcome3PrefsKey", value); }
    public string DontShowPopupForToday { get => store.GetString("DontShowPopupForTodayPrefsKey"); set => store.SetString("DontShowPopupForTodayPrefsKey", value); }
    public bool IsProceedIndefinitely { get => GetFlag(ProceedKey); set => SetFlag(ProceedKey, value); }

    public int FramePerSeconds
    {
        // Without a stored rate the last supported one counts, 60 of [30, 60], so appending a rate
        // to that list changes the default. ConfigHelper creates its repository before it fills
        // the list, so the constructor must not read this property.
        get => store.GetInt(FramesKey, ConfigHelper.SupportFrameRates[^1]);
        set => store.SetInt(FramesKey, value);
    }

    public WeightUnitType UsedWeightUnit
    {
        // The stored number is cast back unchecked, so reordering the members of WeightUnitType
        // would change the unit of existing players.
        get => (WeightUnitType)store.GetInt(WeightUnitKey);
        set => store.SetInt(WeightUnitKey, (int)value);
    }

    /// <summary>When the save last reached the server; UTC, so that travelling doesn't make a save look newer.</summary>
    public DateTime? SaveDataTime { get => GetTime(SaveTimeKey); set => SetTime(SaveTimeKey, value); }

    /// <summary>When the player last had the save uploaded by hand, UTC.</summary>
    public DateTime? SaveAskedTime { get => GetTime(SaveAskedKey); set => SetTime(SaveAskedKey, value); }

    /// <summary>The account that the save files on this computer belong to; empty when nobody knows.</summary>
    public string SaveOwner { get => store.GetString("SaveOwnerPrefsKey"); set => store.SetString("SaveOwnerPrefsKey", value); }

    /// <summary>Forgets what belongs to an account; the settings stay.</summary>
    public void Delete()
    {
        // A new preference that belongs to an account has to be added here, or the next account
        // inherits it. Some of these keys have no property in this class and are known here only
        // by their text. SaveOwner isn't among them and outlives the call.
        string[] ofTheAccount = [SaveTimeKey, SaveAskedKey, "RecommendedEquipmentOrderPrefsKey", ProceedKey, "UserAgePrefsKey"];
        foreach (var key in ofTheAccount) store.DeleteKey(key);
        for (var slot = 0; slot < 3; slot++) store.DeleteKey($"RecommendedEquipmentIndex_{slot}");
        encrypted.DeleteKey("LastLogOnTimePrefsKey");
        encrypted.DeleteKey("PlaySecondsPrefsKey");
        encrypted.DeleteKey("OfflineRewardPrefsKey");
        Save();
    }

    public void Save() => store.Save();

    public void SaveSoon() => store.SaveSoon();

    /// <summary>
    /// Only plain digits are accepted, so a missing, signed or garbled text gives null rather than
    /// an exception. The upper bound is needed because the DateTime constructor throws beyond
    /// MaxValue.Ticks; a lower one isn't, since "-5" already fails to parse.
    /// </summary>
    DateTime? GetTime(string key) =>
        long.TryParse(store.GetString(key), NumberStyles.None, CultureInfo.InvariantCulture, out var ticks) && ticks <= DateTime.MaxValue.Ticks
            ? new DateTime(ticks, DateTimeKind.Utc)
            : null;

    /// <summary>
    /// A local time is converted first: 09:00 at UTC+9 is stored as the ticks of 00:00 UTC. A time
    /// of unspecified kind is taken for local too, so UTC values must be marked as such or they
    /// shift by the offset.
    /// </summary>
    void SetTime(string key, DateTime? time) => store.SetString(key, time?.ToUniversalTime().Ticks.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// The fallback counts only while the key is missing; a stored 0 stays false even where the
    /// fallback is true.
    /// </summary>
    bool GetFlag(string key, bool fallback = false) => store.GetInt(key, fallback ? 1 : 0) != 0;

    void SetFlag(string key, bool value) => store.SetInt(key, value ? 1 : 0);
}
