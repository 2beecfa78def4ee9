using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Quellor.Engine.Window;

/// <summary>What the game runs on, for those who read its log. Nothing here tells whose computer it is.</summary>
public static class SystemInformation
{
    const string Unknown = "unknown";

    /// <summary>Which the player has chosen for all programs, such as "zh".</summary>
    public static string Language => HostSystem.Locale().Language is { Length: > 0 } known ? known : Unknown;

    public static string Platform => RuntimeInformation.RuntimeIdentifier;

    public static string OSName => RuntimeInformation.OSDescription;

    /// <summary>Megabytes that the game may use.</summary>
    public static long SystemMemorySize => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20;

    public static string ProcessorType { get; } = Read(
        static () => File.ReadLines("/proc/cpuinfo").FirstOrDefault(static line => line.StartsWith("model name", StringComparison.Ordinal))?.Split(':', 2)[1],
        @"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\CentralProcessor\0", "ProcessorNameString");

    public static string DeviceModel { get; } = Read(
        static () => File.ReadAllText("/sys/class/dmi/id/product_name"), @"HKEY_LOCAL_MACHINE\HARDWARE\DESCRIPTION\System\BIOS", "SystemProductName").Replace(' ', '_');

    /// <summary>Of the runtime.</summary>
    public static string EngineVersion => RuntimeInformation.FrameworkDescription;

    /// <summary>All of it in one line.</summary>
    public static string Describe() => FormattableString.Invariant(
        $"{OSName} ({Platform}), {ProcessorType} x{Environment.ProcessorCount}, {SystemMemorySize} MB, {DeviceModel}, {Language}, {EngineVersion}");

    static string Read(Func<string?> onLinux, string key, string value)
    {
        try
        {
            var told = OperatingSystem.IsLinux() ? onLinux() : OperatingSystem.IsWindows() ? Registry.GetValue(key, value, null) as string : null;
            return told?.Trim() is { Length: > 0 } known ? known : Unknown;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or System.Security.SecurityException)
        {
            return Unknown;
        }
    }
}
