/*
 * Reads and writes the saved golden fishery: how far the player has got, and the best catch of
 * each stage. Initialize must run first, as it takes the save bundle and pads its records to one
 * per known stage; after that stage n lies at index n - 1. The two Update overloads are told apart
 * by their DTO, one for progress and one for records.
 */
using System.Numerics;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.EventSeas.SecretSea.GoldenFishery;

public sealed class SecretSeaGoldenFisheryRepository : IRepository
{
    SecretSeaGoldenFisheryBundle _sea = null!;

    public void Initialize()
    {
        _sea = Loaded.Bundle<SecretSeaSetBundle>().goldenFisheryBundle;
        while (_sea.records.Count < GoldenFisheryStage.Manager.Count) _sea.records.Add(new SecretSeaGoldenFisheryBundle.Record());
    }

    /// <summary>
    /// The save holds no wave, and its highest cycle is not read back here: both start at 1.
    /// </summary>
    public SecretSeaGoldenFisheryDto GetProgress() => new(_sea.openedStage, _sea.lastPlayedStage, Cycle: 1, Wave: 1);

    public void Update(SecretSeaGoldenFisheryDto dto)
    {
        // Only rises, so replaying stage 2 with 5 open leaves 5.
        _sea.openedStage = Math.Max(_sea.openedStage, dto.OpenedStage);
        _sea.lastPlayedStage = dto.Stage;
        var record = _sea.records[dto.Stage - 1];
        record.cycle = Math.Max(record.cycle, dto.Cycle);
    }

    public SecretSeaGoldenFisheryRecordDto GetRecord(int stage)
    {
        var record = _sea.records[stage - 1];
        return new SecretSeaGoldenFisheryRecordDto(
            stage, record.normalCount, record.bossCount, SaveText.ToNumber(record.reward1), SaveText.ToNumber(record.reward2));
    }

    /// <summary>
    /// Overwrites without comparing; the record use case compares first.
    /// </summary>
    public void Update(SecretSeaGoldenFisheryRecordDto dto)
    {
        var record = _sea.records[dto.Stage - 1];
        (record.normalCount, record.bossCount) = (dto.NormalCount, dto.BossCount);
        (record.reward1, record.reward2) = (SaveText.OfNumber(dto.Reward1), SaveText.OfNumber(dto.Reward2));
    }
}

public record struct SecretSeaGoldenFisheryDto(int OpenedStage, int Stage, int Cycle, int Wave);

public readonly record struct SecretSeaGoldenFisheryRecordDto(int Stage, long NormalCount, long BossCount, BigInteger Reward1, BigInteger Reward2);
