using Quellor.Engine;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Storage;

namespace Quellor.Game.App.Settings;

/// <summary>Settings, and the few switches that the whole game looks at.</summary>
public static partial class ConfigHelper
{
    const string MapKey = "AnalyticsProgressMapDateKey";
    const string StageKey = "AnalyticsProgressStageDateKey";

    static ConfigHelper() => ResetGameSystemUnlockState();

    public static GamePreferenceRepository Preferences { get; } = new(PrefsFacade.Default, EncryptedPrefs.Default);

    public static IReadOnlyList<int> SupportFrameRates { get; } = [30, 60];

    /// <summary>Whether events such as a purchase save to the cloud at once.</summary>
    public static bool AutoSave { get; set; } = true;

    /// <summary>True from the start of the game scene on when the account plays for the first time.</summary>
    public static bool AccountFirstRun { get; set; }

    /// <summary>The power-saving screen is up.</summary>
    public static bool OnSavePower { get; set; }

    /// <summary>What has been bought for the whole game.</summary>
    public static Dictionary<GameSystem, bool> UnlockedGameSystem { get; private set; } = [];

    /// <summary>Tells each <see cref="GameSystem"/> when it is unlocked. Another account gets another one.</summary>
    public static MessageBroker UnlockedGameSystemMsg { get; private set; } = new();

    /// <summary>What the account's settings redeem by code; null where there are no coupons at all.</summary>
    public static IReadOnlyList<CouponData>? CouponDatas { get; private set; }

    /// <summary>Where a new furthest map and stage are told to.</summary>
    public static Action<int, int>? ProgressReached { get; set; }

    public static void Initialize()
    {
        GameLoop.Current.FrameRate = FPS;
        Preferences.ApplicationPlayCount++;
        Preferences.Save();
    }

    public static string GetTermsOfServiceUrl() => LocalizeHelper.FromCommon("TERMS_OF_SERVICE_URL");

    public static string GetPrivacyProtectionUrl() => LocalizeHelper.FromCommon("PRIVACY_POLICY_URL");

    /// <summary>False when it was unlocked before; nothing is told then.</summary>
    public static bool SetUnlockStateGameSystem(GameSystem gameSystem, bool unlock)
    {
        if (UnlockedGameSystem[gameSystem]) return false;

        UnlockedGameSystem[gameSystem] = unlock;
        UnlockedGameSystemMsg.Publish(gameSystem);
        return true;
    }

    public static void ResetGameSystemUnlockState()
    {
        UnlockedGameSystem = Enum.GetValues<GameSystem>().Where(system => system != GameSystem.None).ToDictionary(system => system, _ => false);
        UnlockedGameSystemMsg = new MessageBroker();
    }

    /// <summary>For when the account is left or replaced.</summary>
    public static void Delete()
    {
        ResetGameSystemUnlockState();
        Preferences.Delete();
    }

    /// <summary>Reads the coupons that are open to everybody. Each ends with its last day.</summary>
    /// <param name="couponInfo">As described in Directory.Build.props.</param>
    public static void SetCouponData(string couponInfo)
    {
        CouponDatas = [];
        if (couponInfo.Length > 0) CouponDatas = [.. couponInfo.Split('|').Select(CouponData.Parse)];
    }

    public static void Save() => Preferences.Save();

    /// <summary>Tells a position once, and only when it lies further than any before.</summary>
    public static void CheckAnalyticsProgress(int map, int stage)
    {
        var store = PrefsFacade.Default;
        var (furthestMap, furthestStage) = (store.GetInt(MapKey), store.GetInt(StageKey));
        Log.Verbose("ConfigHelper", $"CheckAnalyticsProgress Now loadMap: {furthestMap}, loadStage: {furthestStage}, Map: {map}, Stage: {stage}");
        if ((map, stage).CompareTo((furthestMap, furthestStage)) <= 0) return;

        store.SetInt(MapKey, map);
        store.SetInt(StageKey, stage);
        Log.Verbose("ConfigHelper", $"CheckAnalyticsProgress Send Map: {map}, Stage: {stage}");
        ProgressReached?.Invoke(map, stage);
    }
}
