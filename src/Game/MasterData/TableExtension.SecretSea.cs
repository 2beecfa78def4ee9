namespace Quellor.Game.MasterData;

/// <summary>Stages, waves and bosses of the event modes.</summary>
public static partial class TableExtension
{
    public static FishingContestWave? GetItemByStageWithWave(this FishingContestWaveManager manager, int stage, int wave) =>
        manager.FirstOrDefault(row => row.Stage == stage && row.WaveRange.Contains(wave));
}
