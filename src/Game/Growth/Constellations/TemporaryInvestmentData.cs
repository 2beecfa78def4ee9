using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Constellations;

/// <summary>What the player has laid out for a jewel and not yet given to it.</summary>
public sealed class TemporaryInvestmentData(int remainExp, IEnumerable<CurrencyType> currencies)
{
    public Dictionary<CurrencyType, int> InvestedCurrencyCountDict { get; } = currencies.ToDictionary(currency => currency, _ => 0);
    public int InvestedExp { get; private set; }

    /// <summary>The jewel would still be hungry.</summary>
    public bool CanInvestigate => InvestedExp < remainExp;

    /// <summary>Units of a currency that would fill it, or the wish if that is less.</summary>
    public int CountFor(int wish, int ratio) => Math.Min(wish, (remainExp - InvestedExp + ratio - 1) / ratio);

    /// <param name="ratio">Growth for each unit.</param>
    public void AddCount(CurrencyType currency, int count, int ratio)
    {
        InvestedCurrencyCountDict[currency] += count;
        InvestedExp += count * ratio;
    }
}
