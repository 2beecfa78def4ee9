using System.Reflection;

namespace Quellor.Game.App;

public static class AppHelper
{
    /// <summary>As the settings show it: "1.0.0".</summary>
    public static string GetVersion() => Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "";
}
