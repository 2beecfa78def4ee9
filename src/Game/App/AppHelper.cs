using System.Reflection;

namespace Quellor.Game.App;

public static class AppHelper
{
    /// <summary>The window's way to close; set where there is one.</summary>
    public static event Action? QuitRequested;

    /// <summary>As the settings show it: "1.0.0".</summary>
    public static string GetVersion() => Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "";

    public static void Quit() => QuitRequested?.Invoke();
}
