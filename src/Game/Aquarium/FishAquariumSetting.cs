namespace Quellor.Game.Aquarium;

public sealed class FishAquariumSetting
{
    /// <summary>From which part of six hours on the gold looks more.</summary>
    public IReadOnlyList<float> StackedCountRatioPerLevel { get; init; } = [0, 0.25f, 0.5f, 0.75f, 1];
}
