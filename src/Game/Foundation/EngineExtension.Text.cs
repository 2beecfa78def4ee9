using System.Globalization;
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
}
