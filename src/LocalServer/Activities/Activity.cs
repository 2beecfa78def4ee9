using System.Globalization;
using Quellor.Wire;
using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.Activities;

/// <summary>Something that is celebrated every month, from one of its days to another.</summary>
/// <param name="Picture">Of its notice; one that the game brings.</param>
sealed record Activity(ActivitiesType Type, int FirstDay, int LastDay, string Picture, params (int Aim, (int GlobalIndex, double Amount)[] Items)[] Steps)
{
    public static IReadOnlyList<Activity> All { get; } =
    [
        new(ActivitiesType.NiuDan, 1, 10, "bottles",
            (50, [(StarCoins, 50)]), (150, [(SeaEnergy, 100)]), (400, [(StarCoins, 150), (PaperBoats, 20)]), (1000, [(StarCoins, 300), (TicketForTenBottles, 1)])),
        new(ActivitiesType.LeiChong, 16, 25, "market",
            (1, [(StarCoins, 60)]), (3, [(SeaEnergy, 200)]), (5, [(StarCoins, 200), (TicketForTenBottles, 1)])),
    ];

    /// <summary>Its time in a month, both ends included.</summary>
    public (DateTimeOffset Start, DateTimeOffset Stop) In(DateTimeOffset month) =>
        (new(month.Year, month.Month, FirstDay, 0, 0, 0, TimeSpan.Zero), new(month.Year, month.Month, LastDay, 23, 59, 59, TimeSpan.Zero));

    public static string Write((int GlobalIndex, double Amount)[] items) => string.Join(';', items.Select(item => string.Create(CultureInfo.InvariantCulture, $"{item.GlobalIndex}+{item.Amount}")));
}
