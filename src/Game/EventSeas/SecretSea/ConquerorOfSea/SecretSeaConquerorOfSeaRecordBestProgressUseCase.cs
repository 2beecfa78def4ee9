/*
 * Replaces the saved damage and reward together, and only when the trip dealt strictly more
 * damage; a tie keeps the old record.
 */
using Quellor.Game.App;

namespace Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;

/// <summary>Keeps a trip with more damage.</summary>
public sealed class SecretSeaConquerorOfSeaRecordBestProgressUseCase(SecretSeaConquerorOfSeaRepository repository) : IUseCase
{
    public void Execute(SecretSeaConquerorOfSeaRecordDto trip)
    {
        if (trip.CumulativeDamage > repository.GetRecord().CumulativeDamage) repository.Update(trip);
    }
}
