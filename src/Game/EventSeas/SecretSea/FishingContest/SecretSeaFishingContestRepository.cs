/*
 * Keeps the contest's progress and one record per stage in the loaded save bundle. Initialize has
 * to run first, as it also makes sure that the records exist which the other methods index.
 */
using System.Numerics;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.EventSeas.SecretSea.FishingContest;

public sealed class SecretSeaFishingContestRepository : IRepository
{
    SecretSeaFishingContestBundle _sea = null!;

    /// <summary>
    /// Adds empty records until there are as many as stages, so a save with four records and a
    /// table of six gains two. Existing ones keep their place.
    /// </summary>
    public void Initialize()
    {
        _sea = Loaded.Bundle<SecretSeaSetBundle>().fishingContestBundle;
        while (_sea.records.Count < FishingContestStage.Manager.Count) _sea.records.Add(new SecretSeaFishingContestBundle.Record());
    }

    /// <summary>
    /// The wave is not saved, so progress read back starts at wave 1.
    /// </summary>
    public SecretSeaFishingContestDto GetProgress() => new(_sea.openedStage, _sea.lastPlayedStage, Wave: 1);

    public void Update(SecretSeaFishingContestDto dto)
    {
        // Never falls, even when a dto carries a lower opened stage.
        _sea.openedStage = Math.Max(_sea.openedStage, dto.OpenedStage);
        _sea.lastPlayedStage = dto.Stage;
    }

    public SecretSeaFishingContestRecordDto GetRecord(int stage)
    {
        // Stages count from 1 and the list from 0: stage 3 is records[2].
        var record = _sea.records[stage - 1];
        return new SecretSeaFishingContestRecordDto(stage, record.catchCount, SaveText.ToNumber(record.reward));
    }

    public void Update(SecretSeaFishingContestRecordDto dto)
    {
        var record = _sea.records[dto.Stage - 1];
        (record.catchCount, record.reward) = (dto.CatchCount, SaveText.OfNumber(dto.Reward));
    }
}

public record struct SecretSeaFishingContestDto(int OpenedStage, int Stage, int Wave);

public readonly record struct SecretSeaFishingContestRecordDto(int Stage, long CatchCount, BigInteger Reward);
