using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Constellations;

/// <summary>What shining jewels eat.</summary>
public sealed class ConstellationSetting
{
    /// <param name="Amount">Growth for each unit.</param>
    public readonly record struct EnhanceCurrencyRatio(CurrencyType RequireCurrencyType, int Amount);

    public IReadOnlyList<EnhanceCurrencyRatio> CurrencyRatio { get; init; } =
        [new(CurrencyType.EnergyOfSea, 1), new(CurrencyType.FishMedal, 10), new(CurrencyType.VeskoCoin, 50)];

    /// <summary>0 for what they don't like.</summary>
    public int GetRatio(CurrencyType currencyType) => CurrencyRatio.FirstOrDefault(food => food.RequireCurrencyType == currencyType).Amount;
}
