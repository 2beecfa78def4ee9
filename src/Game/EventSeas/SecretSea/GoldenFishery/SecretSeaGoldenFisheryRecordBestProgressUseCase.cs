using Quellor.Game.App;

namespace Quellor.Game.EventSeas.SecretSea.GoldenFishery;

/// <summary>Keeps a trip that caught more, or as much and earned more.</summary>
public sealed class SecretSeaGoldenFisheryRecordBestProgressUseCase(SecretSeaGoldenFisheryRepository repository) : IUseCase
{
    public void Execute(SecretSeaGoldenFisheryRecordDto trip)
    {
        var best = repository.GetRecord(trip.Stage);
        if ((trip.NormalCount + trip.BossCount, trip.Reward1).CompareTo((best.NormalCount + best.BossCount, best.Reward1)) > 0) repository.Update(trip);
    }
}
