using Quellor.Game.MasterData;

namespace Quellor.Game.Aquarium;

/// <summary>What the great tanks ask and give. Lists of pairs start at the first entry that fits and hold until the next.</summary>
public sealed class NewAquariumSetting
{
    public CurrencyType CurrencyTypeForUnlockSlotGroup { get; init; } = CurrencyType.VeskoCoin;
    /// <summary>The first places come with the tank.</summary>
    public IReadOnlyList<int> CurrencyAmountForUnlockSlotGroup { get; init; } = [0, 500, 1500, 3000];

    public int MakeForFishRewardDurationSeconds { get; init; } = 1800;
    /// <summary>In ten-thousandths.</summary>
    public int MakeForFishRewardProbability { get; init; } = 5000;

    /// <summary>From so many fish on, so many chances of a gift in each round.</summary>
    public IReadOnlyList<(int Fish, int Rewards)> EnergyOfLifeRewardAmountPerFishAmount { get; init; } = [(0, 1), (10, 3), (20, 6)];
    public IReadOnlyList<(int Fish, int Rewards)> VeskoCoinRewardAmountPerFishAmount { get; init; } = [(0, 1), (10, 2), (20, 3)];

    /// <summary>Least and most in a gift, by the level of the tank's heart.</summary>
    public IReadOnlyList<(int Min, int Max)> VeskoCoinRewardAmountPerMainObjLv { get; init; } =
        [(1, 2), (1, 3), (2, 4), (2, 5), (3, 6), (3, 7), (4, 8), (4, 9), (5, 10), (5, 15)];
    public IReadOnlyList<(int Min, int Max)> EnergyOfLifeRewardAmountPerMainObjLv { get; init; } =
        [(10, 20), (10, 30), (20, 40), (20, 50), (30, 60), (30, 70), (40, 80), (40, 90), (50, 100), (50, 150)];

    /// <summary>From which part of its room on a pile looks larger.</summary>
    public IReadOnlyList<float> StackedCountRatioPerLevel { get; init; } = [0, 0.25f, 0.5f, 1];
}
