using Quellor.Game.Foundation;

namespace Quellor.Game.Fishing;

/// <summary>How fish come, swim and weigh. Times are seconds, chances ten-thousandths.</summary>
public sealed class FishSetting
{
    public RangeF TargetFishArrivalSecondsBoundOnSwimming { get; init; } = new(0.8f, 1.2f);
    public RangeF EnvironmentFishArrivalSecondsBoundOnSwimming { get; init; } = new(10, 20);
    public float ArrivalSecondsOnRunning { get; init; } = 0.6f;
    public float ArrivalSecondsOnLanding { get; init; } = 1.2f;

    /// <summary>Fish in the background: unique bosses, unique ones, common ones. A sea's own are most of them, so that it looks like no other.</summary>
    public (int Bosses, int Uniques, int Commons) EnvironmentFishAmounts { get; init; } = (2, 6, 2);

    /// <summary>Added to the chance of a unique fish with every fish that wasn't one.</summary>
    public int UniqueNormalFishAppearanceProb { get; init; } = 100;
    public int UniqueBossFishAppearanceProb { get; init; } = 500;

    public float MultiplierPerMapIndex { get; init; } = 0.1f;
    public float MinWeightRatio { get; init; } = 0.4f;
    public float MultiplierPerCaughtCount { get; init; } = 2;
}
