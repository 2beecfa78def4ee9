using Quellor.Game.MasterData;

namespace Quellor.Game.App.Texts;

/// <summary>How large numbers are written.</summary>
public sealed record PointStringSetting
{
    /// <summary>From one letter to the next.</summary>
    public int NumberOfDigitsForPointStr { get; init; } = 3;
    public int NumberOfDigitsForDecimalPoint { get; init; } = 3;

    /// <summary>All others are written in full.</summary>
    public IReadOnlyCollection<CurrencyType> UsePointStrInThisCurrencyTypes { get; init; } = [CurrencyType.Gold];
}
