/*
 * Keeps two separate built-up chances, one for normal waves and one for boss waves, directly in
 * the loaded bundle, so Initialize must come before any reading or writing.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Fishing.Catch;

/// <summary>The chance of a unique fish that has built up.</summary>
public sealed class GenerateFishRepository : IRepository
{
    GenerateFishBundle _chances = null!;

    public void Initialize() => _chances = Loaded.Bundle<GenerateFishBundle>();

    public int ReadNormalWaveProb() => _chances.stackedUniqueProbInNormalWave;

    public int ReadBossWaveProb() => _chances.stackedUniqueProbInBossWave;

    /// <summary>
    /// The given value replaces the old one; adding up is left to the caller.
    /// </summary>
    public void UpdateNormalWaveProb(int prob) => _chances.stackedUniqueProbInNormalWave = prob;

    public void UpdateBossWaveProb(int prob) => _chances.stackedUniqueProbInBossWave = prob;
}
