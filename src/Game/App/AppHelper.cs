using System.Reflection;

namespace Quellor.Game.App;

public static class AppHelper
{
    /// <summary>The window's way to close; set where there is one.</summary>
    public static event Action? QuitRequested;

    /// <summary>Of how many frames one is to be drawn; for the window to follow.</summary>
    public static event Action<int>? DrawingPaced;

    /// <summary>True when the player puts the game aside, false when they come back to it.</summary>
    public static event Action<bool>? BackgroundChanged;

    /// <summary>The window closes after this.</summary>
    public static event Action? Quitting;

    /// <summary>The game's own page in a store; empty until it has one.</summary>
    public static string StorePage { get; set; } = BuildSetting(nameof(StorePage));

    /// <summary>Where players write to when they need help; empty until somebody reads it.</summary>
    public static string SupportMail { get; set; } = BuildSetting(nameof(SupportMail));

    /// <summary>As the settings show it: "1.0.0".</summary>
    public static string GetVersion() => Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "";

    /// <summary>Tells also builds of one version apart: "1.0.0 (1)".</summary>
    public static string GetDisplayBuildVersion() => $"{GetVersion()} ({Assembly.GetEntryAssembly()?.GetName().Version?.Revision})";

    /// <summary>By which systems know the game among all others.</summary>
    public static string GetApplicationIdentifier() => BuildSetting("ApplicationIdentifier");

    /// <summary>One of those in Directory.Build.props.</summary>
    public static string BuildSetting(string name) =>
        Assembly.GetExecutingAssembly().GetCustomAttributes<AssemblyMetadataAttribute>().First(data => data.Key == name).Value ?? "";

    public static void Quit() => QuitRequested?.Invoke();

    /// <summary>The game itself goes on at full rate.</summary>
    public static void DrawEvery(int frames) => DrawingPaced?.Invoke(frames);

    /// <summary>Nobody looks: the window is minimised.</summary>
    public static bool IsInBackground { get; private set; }

    /// <summary>For the window to tell.</summary>
    public static void SetBackground(bool inBackground)
    {
        IsInBackground = inBackground;
        BackgroundChanged?.Invoke(inBackground);
    }

    /// <summary>For the window to tell, once, while everything still lives.</summary>
    public static void TellQuitting() => Quitting?.Invoke();
}
