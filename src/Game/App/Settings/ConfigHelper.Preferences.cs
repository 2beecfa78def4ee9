/*
 * Passes each setting through to the one repository in Preferences and keeps no copy, so the next
 * reader sees a change at once. Setting a property doesn't write to the disk: Save has to follow.
 * What has no setter here is changed on the repository itself, as the volume and push use cases
 * do. The two properties at the end join a stored toggle with OnSavePower, which lives only in
 * memory.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;

namespace Quellor.Game.App.Settings;

/// <summary>The player's settings and answered prompts, as every feature reads them.</summary>
public static partial class ConfigHelper
{
    public static DateTime? SaveDataTime => Preferences.SaveDataTime;
    public static int ApplicationPlayCount => Preferences.ApplicationPlayCount;
    public static float BgmVolume => Preferences.BgmVolume;
    public static float SfxVolume => Preferences.SfxVolume;
    /// <summary>
    /// The assignments run from right to left: the value goes into the preferences first, and the
    /// same value then to the running loop, so setting 30 is both remembered and in force without a
    /// restart. Initialize does the second half at the start, with the stored rate.
    /// </summary>
    public static int FPS { get => Preferences.FramePerSeconds; set => GameLoop.Current.FrameRate = Preferences.FramePerSeconds = value; }
    public static bool AllPush => Preferences.AllowPushNotification;
    public static bool NightPush => Preferences.AllowNightPushNotification;
    public static bool ToEvaluated { get => Preferences.ToEvaluated; set => Preferences.ToEvaluated = value; }
    public static bool PopupedUnlockHardMap { get => Preferences.PopupedUnlockHardMap; set => Preferences.PopupedUnlockHardMap = value; }
    public static bool ContentOpened { get => Preferences.ContentOpened; set => Preferences.ContentOpened = value; }
    public static bool GameAccelerate { get => Preferences.GameAccelerate; set => Preferences.GameAccelerate = value; }
    public static bool ShowMorayBingoReward { get => Preferences.ShowMorayBingoReward; set => Preferences.ShowMorayBingoReward = value; }
    public static bool AutoTryAtBossWave { get => Preferences.AutoTryAtBossWave; set => Preferences.AutoTryAtBossWave = value; }
    public static bool ProceedIndefinitely { get => Preferences.IsProceedIndefinitely; set => Preferences.IsProceedIndefinitely = value; }
    public static bool ShowEffectToggleValue { get => Preferences.ShowEffect; set => Preferences.ShowEffect = value; }
    public static bool ShowDamageFloatingToggleValue { get => Preferences.ShowDamageFloating; set => Preferences.ShowDamageFloating = value; }
    public static bool AllowUICoverUpStateValue { get => Preferences.AllowUICoverUp; set => Preferences.AllowUICoverUp = value; }
    public static bool SkipEquipmentGachaDirection { get => Preferences.SkipEquipmentGachaDirection; set => Preferences.SkipEquipmentGachaDirection = value; }
    public static WeightUnitType WeightUnitType { get => Preferences.UsedWeightUnit; set => Preferences.UsedWeightUnit = value; }
    public static bool ShowCdk { get => Preferences.ShowCdk; set => Preferences.ShowCdk = value; }
    public static bool ShowSupport { get => Preferences.ShowSupport; set => Preferences.ShowSupport = value; }
    public static bool ShowWheel { get => Preferences.ShowWheel; set => Preferences.ShowWheel = value; }
    public static int UserAge { get => Preferences.UserAge; set => Preferences.UserAge = value; }
    public static bool Welcome1 { get => Preferences.Welcome1; set => Preferences.Welcome1 = value; }
    public static bool Welcome2 { get => Preferences.Welcome2; set => Preferences.Welcome2 = value; }
    public static bool Welcome3 { get => Preferences.Welcome3; set => Preferences.Welcome3 = value; }
    public static string DontShowPopupForToday { get => Preferences.DontShowPopupForToday; set => Preferences.DontShowPopupForToday = value; }

    /// <summary>
    /// Whether effects may be shown right now, as opposed to what the player chose. With the toggle
    /// on and the power-saving screen up this is false, yet the stored toggle stays true, so
    /// effects return by themselves afterwards. A settings switch must bind to
    /// ShowEffectToggleValue instead.
    /// </summary>
    public static bool ShowEffectAvailable => ShowEffectToggleValue && !OnSavePower;
    public static bool ShowDamageFloatingAvailable => ShowDamageFloatingToggleValue && !OnSavePower;
}
