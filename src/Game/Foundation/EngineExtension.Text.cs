using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quellor.Game.Foundation;

/// <summary>Colours, names and times as text.</summary>
public static partial class EngineExtension
{
    /// <summary>From RRGGBB or RRGGBBAA, as the tables write colours.</summary>
    public static SKColor HexadecimalToColor(this string code)
    {
        var alpha = code.Length == 8 ? Pair(6) : (byte)255;
        return new SKColor(Pair(0), Pair(2), Pair(4), alpha);

        byte Pair(int at) => byte.Parse(code.AsSpan(at, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
    }

    /// <summary>"#RRGGBB", as rich text writes colours.</summary>
    public static string ToRGBHex(this SKColor color) => $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";

    /// <summary>For labels that read tags: "&lt;size=30&gt;text&lt;/size&gt;".</summary>
    public static string AddTag(this string text, string tagName, string value) => $"<{tagName}={value}>{text}</{tagName}>";

    /// <summary>"main_lobby" for "MainLobby".</summary>
    public static string CamelToSnakeCase(this string name) => Capital().Replace(name, "_$0").TrimStart('_').ToLowerInvariant();

    /// <summary>"01:30" for 90 minutes; whole days are left out.</summary>
    public static string IntToTimeSpan(this int minutes, string separator)
    {
        var span = TimeSpan.FromMinutes(minutes);
        return $"{span.Hours:00}{separator}{span.Minutes:00}";
    }

    public static bool IsZero(this float value) => MathF.Abs(value) < float.Epsilon;

    public static bool IsZero(this double value) => Math.Abs(value) < float.Epsilon;

    [GeneratedRegex("[A-Z]")]
    private static partial Regex Capital();
}
