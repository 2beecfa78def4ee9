using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Chances of a unique fish, gathered while none came.</summary>
public sealed class GenerateFishBundle : VersionedBundle
{
    public int stackedUniqueProbInNormalWave;
    public int stackedUniqueProbInBossWave;
}
