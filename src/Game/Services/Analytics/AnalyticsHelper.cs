using Quellor.Engine;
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
        ConfigHelper.ProgressReached = Log_Progress;
        NavigationHelper.SceneChanging += scene =>
        {
            TapDBHelper.TrackEvent(TapDBHelper.CreateLoadSceneGameEvent(scene.ToString()));
            TapDBHelper.TrackEvent(TapDBHelper.CreateEnterGameGameEvent());
        };
        BrinefoldPopupController.WindowOpened += name => TapDBHelper.TrackEvent(TapDBHelper.CreateOpenWindowGameEvent(name));
        BrinefoldPopupController.WindowClosed += name => TapDBHelper.TrackEvent(TapDBHelper.CreateCloseWindowGameEvent(name));
        try
        {
            TapDBHelper.Init(new EventFile(DataFolder.PathOf("events.jsonl")));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning(Category, e.Message);
        }
    }

    static AnalyticsManager Services => VeskoService.Instance.Analytics;

    public static void SetUserId(string veskoId, string nickname) => TapDBHelper.SetUser(veskoId, nickname);

    public static void LevelUp(int level)
    {
        TapDBHelper.TrackEvent(TapDBHelper.CreateUserLevelGameEvent(level));
        Services.Level(level);
    }

    public static void Log_MainAchievement(int index)
    {
        if (index > TutorialEnd) Log.Info(Category, $"Tutorial_Complete_{index - TutorialEnd:000}");
    }

    public static void Log_Progress(int map, int stage) => Log.Verbose(Category, $"Progress_{map}_{stage}");

    public static void Log_Contents(string logId) => LogEvent(logId);

    public static void Log_Shop(string logId) => LogEvent(logId);

    public static void World(int map, int stage) => Log.Debug(Category, $"World {map:D2}-{stage:D3}");

    /// <param name="price">In yuan.</param>
    public static void Purchase(double price, string transactionId, int itemId, string itemName)
    {
        Log.Info(Category, FormattableString.Invariant($"Purchase {price}.{transactionId}.{itemId}.{itemName}"));
        Services.Purchased((float)price, "CNY", itemName, $"{itemId}");
    }

    static void LogEvent(string logId)
    {
        Log.Verbose(Category, logId);
        Services.LogEvent(logId);
    }
}
