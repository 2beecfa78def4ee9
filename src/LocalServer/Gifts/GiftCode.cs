using static Quellor.LocalServer.Data.GameItem;

namespace Quellor.LocalServer.Gifts;

/// <param name="Code">In capitals; how it is divided doesn't count.</param>
sealed record GiftCode(string Code, params (int GlobalIndex, double Amount)[] Items)
{
    /// <summary>The first is Postie Pam's, who can't keep it to herself.</summary>
    public static IReadOnlyList<GiftCode> All { get; } =
    [
        new("GULL-4471", (StarCoins, 300)),
        new("FIRST-SPLASH", (TicketForTenBottles, 1)),
        new("HELLO-CAT", (StarCoins, 100), (TicketForTenBottles, 1)),
        new("STARS-IN-MY-POCKET") { Product = "coins_0060" },
        new("OLD-TIDE", (StarCoins, 500)) { LastDay = new(2026, 6, 30) },
    ];

    /// <summary>From the day after on it is too late; null for never.</summary>
    public DateOnly? LastDay { get; init; }

    /// <summary>Something from the shop.</summary>
    public string? Product { get; init; }

    public bool Fits(string? typed) => Bare(typed ?? "") == Bare(Code);

    static string Bare(string code) => new([.. code.Where(char.IsLetterOrDigit).Select(char.ToUpperInvariant)]);
}
