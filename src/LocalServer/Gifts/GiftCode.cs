namespace Quellor.LocalServer.Gifts;

/// <param name="Code">In capitals.</param>
/// <param name="LastDay">From the day after on it is too late; null for never.</param>
sealed record GiftCode(string Code, DateOnly? LastDay, params (int GlobalIndex, double Amount)[] Items)
{
    const int StarCoins = 5000, TicketForTenBottles = 5011;

    /// <summary>The first is Postie Pam's, who can't keep it to herself.</summary>
    public static IReadOnlyList<GiftCode> All { get; } =
    [
        new("GULL-4471", null, (StarCoins, 300)),
        new("FIRST-SPLASH", null, (TicketForTenBottles, 1)),
        new("HELLO-CAT", null, (StarCoins, 100), (TicketForTenBottles, 1)),
        new("OLD-TIDE", new(2026, 6, 30), (StarCoins, 500)),
    ];
}
