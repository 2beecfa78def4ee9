using System.Globalization;

namespace Quellor.Game.App.Settings;

/// <summary>A code that brings the same to everybody, once, between two dates of the player's own clock.</summary>
public sealed record CouponData(DateTime StartDate, DateTime EndDate, IReadOnlyList<(int GlobalIndex, int Amount)> Rewards, string CouponCode)
{
    internal static CouponData Parse(string text)
    {
        if (text.Split('_', 5) is not [var start, var end, var indices, var amounts, var code] || code.Length == 0) throw new FormatException($"No coupon: {text}");
        var (items, counts) = (Numbers(indices), Numbers(amounts));
        if (items.Length != counts.Length) throw new FormatException($"Each item of a coupon needs an amount: {text}");
        // The last day belongs to it.
        return new(Date(start), Date(end).AddDays(1), [.. items.Zip(counts)], code);
    }

    static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);

    static int[] Numbers(string list) => [.. list.Split(',').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
}
