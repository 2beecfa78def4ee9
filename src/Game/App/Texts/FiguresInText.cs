using System.Globalization;
using System.Numerics;

namespace Quellor.Game.App.Texts;

/// <summary>Whole numbers in a text are written as everywhere else, "1,000", unless their place asks for another form.</summary>
sealed class FiguresInText : IFormatProvider, ICustomFormatter
{
    public static readonly FiguresInText Instance = new();

    public object? GetFormat(Type? formatType) =>
        formatType == typeof(ICustomFormatter) ? this : CultureInfo.InvariantCulture.GetFormat(formatType);

    public string Format(string? format, object? arg, IFormatProvider? formatProvider)
    {
        if (string.IsNullOrEmpty(format) && arg is int or long or double or BigInteger) format = "#,0.##";
        return arg is IFormattable value ? value.ToString(format, CultureInfo.InvariantCulture) : arg?.ToString() ?? "";
    }
}
