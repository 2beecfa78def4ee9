/*
 * Passes the game's events on to up to three places: TapDBHelper, the platform's analytics manager
 * and the engine log. SetupService hooks scene changes, popup windows and stage progress, so those
 * report themselves from then on; features call the other methods directly. Named events, watched
 * clips included, all end in LogEvent, while progress, world and tutorial steps reach only the
 * log.
 */
using Quellor.Engine;
using Quellor.Game.App;
using Quellor.Game.App.Settings;
using Quellor.Game.Navigation;
using Quellor.Game.Services.Platform;
using Quellor.Game.Ui.Views;

namespace Quellor.Game.Services.Analytics;

/// <summary>What the game's features tell about the player's way through the game.</summary>
public static class AnalyticsHelper
{
    const string Category = "AnalyticsHelper";
    const int TutorialEnd = 32; // the main achievements up to here belong to the tutorial's first steps

    /// <summary>Called once, before the first scene change.</summary>
    public static void SetupService()
    {
        // Assigned, so it replaces an earlier handler, whereas the events below are added to: a
        // second call of SetupService would report each scene and window twice.
        ConfigHelper.ProgressReached = Log_Progress;
        NavigationHelper.SceneChanging += scene =>
        {
            // One scene change yields two events, the load first and then the entry.
            TapDBHelper.TrackEvent(TapDBHelper.CreateLoadSceneGameEvent(scene.ToString()));
            TapDBHelper.TrackEvent(TapDBHelper.CreateEnterGameGameEvent());
        };
        BrinefoldPopupController.WindowOpened += name => TapDBHelper.TrackEvent(TapDBHelper.CreateOpenWindowGameEvent(name));
        BrinefoldPopupController.WindowClosed += name => TapDBHelper.TrackEvent(TapDBHelper.CreateCloseWindowGameEvent(name));
        try
        {
            // Runs after the handlers are attached, so they stay in place when the file can't be
            // opened; the game then starts with just a warning.
            TapDBHelper.Init(new EventFile(DataFolder.PathOf("events.jsonl")));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Needs the Engine prefix, because plain Log means this class's own methods here.
            Engine.Log.Warning(Category, e.Message);
        }
    }

    /// <summary>
    /// Looked up on each use, so nothing is held from before the platform service was set.
    /// </summary>
    static AnalyticsManager Services => VeskoService.Instance.Analytics;

    public static void SetUserId(string veskoId, string nickname) => TapDBHelper.SetUser(veskoId, nickname);

    public static void LevelUp(int level)
    {
        TapDBHelper.TrackEvent(TapDBHelper.CreateUserLevelGameEvent(level));
        Services.Level(level);
    }

    public static void Log_MainAchievement(int index)
    {
        // Counts on from the tutorial's end: index 33 logs Tutorial_Complete_001, while 32 and
        // below log nothing.
        if (index > TutorialEnd) Engine.Log.Info(Category, $"Tutorial_Complete_{index - TutorialEnd:000}");
    }

    public static void Log_Progress(int map, int stage) => Engine.Log.Verbose(Category, $"Progress_{map}_{stage}");

    /// <summary>
    /// The enum member's name is the event id, so renaming a member changes what is reported.
    /// </summary>
    public static void Log(AppEventType type) => LogEvent($"{type}");

    /// <summary>A clip was watched to its end.</summary>
    public static void Log(AdsType watched) => Log(watched switch
    {
        AdsType.rv_reward_buff_atkX2 => AppEventType.AD_Buff_ATK,
        AdsType.rv_reward_buff_hpX2 => AppEventType.AD_Buff_HP,
        AdsType.rv_reward_buff_goldX2 => AppEventType.AD_Buff_Gold,
        AdsType.rv_reward_buff_auraX2 => AppEventType.AD_Buff_EnergyOfLife,
        AdsType.rv_reward_buff_expX2 => AppEventType.AD_Buff_Exp,
        AdsType.rv_reward_aquarium_goldX2 => AppEventType.AD_Aquarium_Gold,
        AdsType.rv_reward_offlinerewardX2 => AppEventType.AD_OffLine_Gold,
        AdsType.rv_reward_roulette_freecoin => AppEventType.AD_Roulette_Coin,
        AdsType.rv_reward_shop_freeVC_1000 => AppEventType.AD_Shop_1,
        AdsType.rv_reward_shop_freeVC_2000 => AppEventType.AD_Shop_2,
        AdsType.rv_reward_gacha_rod => AppEventType.AD_Gacha_Rod,
        AdsType.rv_reward_gacha_reel => AppEventType.AD_Gacha_Reel,
        AdsType.rv_reward_gacha_lure => AppEventType.AD_Gacha_Lure,
        _ => throw new ArgumentOutOfRangeException(nameof(watched), watched, null),
    });

    public static void Log_Shop(string logId) => LogEvent(logId);

    /// <summary>
    /// Pads both numbers: map 3, stage 7 gives "World 03-007".
    /// </summary>
    public static void World(int map, int stage) => Engine.Log.Debug(Category, $"World {map:D2}-{stage:D3}");

    /// <param name="price">In yuan.</param>
    public static void Purchase(double price, string transactionId, int itemId, string itemName)
    {
        // Invariant formatting keeps the decimal point whatever the player's culture: 6.5 never
        // becomes "6,5".
        Engine.Log.Info(Category, FormattableString.Invariant($"Purchase {price}.{transactionId}.{itemId}.{itemName}"));
        // The manager takes the price as a float, so it is narrowed here; the log line above keeps
        // the full double.
        Services.Purchased((float)price, "CNY", itemName, $"{itemId}");
    }

    static void LogEvent(string logId)
    {
        Engine.Log.Verbose(Category, logId);
        Services.LogEvent(logId);
    }
}
