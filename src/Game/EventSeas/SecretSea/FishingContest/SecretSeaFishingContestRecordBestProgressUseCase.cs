using Quellor.Game.App;

namespace Quellor.Game.EventSeas.SecretSea.FishingContest;

/// <summary>Keeps a trip that caught more, or as much and earned more.</summary>
public sealed class SecretSeaFishingContestRecordBestProgressUseCase(SecretSeaFishingContestRepository repository) : IUseCase
{
    public void Execute(SecretSeaFishingContestRecordDto trip)
    {
        var best = repository.GetRecord(trip.Stage);
        if ((trip.CatchCount, trip.Reward).CompareTo((best.CatchCount, best.Reward)) > 0) repository.Update(trip);
    }
}
