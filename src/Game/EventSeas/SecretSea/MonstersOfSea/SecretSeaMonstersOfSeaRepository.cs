/*
 * Keeps the best trip against each monster in the save, found by the fish's global index and not
 * by its place in a list. Initialize must run first to take the bundle. GetRecord and Update both
 * go through RecordOf, so they never meet a missing record.
 */
using System.Numerics;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;
using Quellor.Game.Storage;

namespace Quellor.Game.EventSeas.SecretSea.MonstersOfSea;

public sealed class SecretSeaMonstersOfSeaRepository : IRepository
{
    SecretSeaMonstersOfSeaBundle _sea = null!;

    public void Initialize() => _sea = Loaded.Bundle<SecretSeaSetBundle>().monstersOfSeaBundle;

    public SecretSeaMonstersOfSeaRecordDto GetRecord(int monsterIndex)
    {
        var record = RecordOf(monsterIndex);
        return new SecretSeaMonstersOfSeaRecordDto(monsterIndex, SaveText.ToNumber(record.maxDamage), SaveText.ToNumber(record.rewardAmount));
    }

    /// <summary>
    /// Replaces damage and reward together, without comparing; the record use case does that first.
    /// </summary>
    public void Update(SecretSeaMonstersOfSeaRecordDto dto)
    {
        var record = RecordOf(dto.MonsterIndex);
        (record.maxDamage, record.rewardAmount) = (SaveText.OfNumber(dto.MaxDamage), SaveText.OfNumber(dto.RewardAmount));
    }

    /// <summary>
    /// Even a mere read adds a record for a monster not met before.
    /// </summary>
    SecretSeaMonstersOfSeaBundle.Record RecordOf(int monsterIndex)
    {
        var record = _sea.records.Find(record => record.fishGlobalIndex == monsterIndex);
        if (record is null) _sea.records.Add(record = new SecretSeaMonstersOfSeaBundle.Record { fishGlobalIndex = monsterIndex });
        return record;
    }
}

public readonly record struct SecretSeaMonstersOfSeaRecordDto(int MonsterIndex, BigInteger MaxDamage, BigInteger RewardAmount);
