namespace Quellor.LocalServer.Market;

/// <summary>How often a product's limit starts over.</summary>
enum LimitPeriod
{
    None, Daily, Weekly, Monthly,
}

/// <param name="Name">A term of the game's texts.</param>
/// <param name="IsForGood">Bought once, and owned from then on.</param>
/// <param name="Limit">0: none.</param>
sealed record ProductRow(string Id, string Name, int Price, bool IsForGood, int Limit, LimitPeriod Period, int[] Outfits);
