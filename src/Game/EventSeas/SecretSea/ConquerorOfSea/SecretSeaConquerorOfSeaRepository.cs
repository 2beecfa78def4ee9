/*
 * Keeps the ruler's progress and best trip in the loaded save bundle, which Initialize must fetch
 * first. Damage and reward are BigInteger outside and text in the save, so SaveText converts them
 * both ways.
 */
using System.Numerics;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.EventSeas.SecretSea.ConquerorOfSea;

public sealed class SecretSeaConquerorOfSeaRepository : IRepository
{
    SecretSeaConquerorOfSeaBundle _sea = null!;

    public void Initialize() => _sea = Loaded.Bundle<SecretSeaSetBundle>().conquerorOfSeaBundle;

    public SecretSeaConquerorOfSeaDto GetProgress() => new(_sea.openedStage, _sea.lastPlayedStage);

    /// <summary>
    /// Only the played stage is written; a changed OpenedStage in the dto is ignored.
    /// </summary>
    public void Update(SecretSeaConquerorOfSeaDto dto) => _sea.lastPlayedStage = dto.Stage;

    public SecretSeaConquerorOfSeaRecordDto GetRecord() =>
        new(SaveText.ToNumber(_sea.record.cumulativeDamage), SaveText.ToNumber(_sea.record.reward));

    /// <summary>
    /// Overwrites without comparing. The best-progress use case decides whether a trip deserves it.
    /// </summary>
    public void Update(SecretSeaConquerorOfSeaRecordDto dto) =>
        (_sea.record.cumulativeDamage, _sea.record.reward) = (SaveText.OfNumber(dto.CumulativeDamage), SaveText.OfNumber(dto.Reward));
}

public record struct SecretSeaConquerorOfSeaDto(int OpenedStage, int Stage);

public readonly record struct SecretSeaConquerorOfSeaRecordDto(BigInteger CumulativeDamage, BigInteger Reward);
