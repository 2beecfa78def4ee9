using Quellor.Game.App;

namespace Quellor.Game.EventSeas.SecretSea.MonstersOfSea;

/// <summary>Keeps a trip with more damage to that monster.</summary>
public sealed class SecretSeaMonstersOfSeaRecordBestProgressUseCase(SecretSeaMonstersOfSeaRepository repository) : IUseCase
{
    public void Execute(SecretSeaMonstersOfSeaRecordDto trip)
    {
        if (trip.MaxDamage > repository.GetRecord(trip.MonsterIndex).MaxDamage) repository.Update(trip);
    }
}
