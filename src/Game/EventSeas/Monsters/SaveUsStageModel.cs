using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>One stage of a monster: what it takes to wear the monster down, and how far the player has come.</summary>
public sealed class SaveUsStageModel(KrakenLevelDto level, KrakenBossInfo boss)
{
    readonly KrakenReward _row = level.TableData;

    public int Stage => _row.Stage;
    public double MaxHealth { get; } = Math.Truncate(boss.Health);

    /// <summary>By all trips since it last gave in.</summary>
    public double TotalDamage { get; set; } = Math.Clamp(level.TotalDamage, 0, Math.Truncate(boss.Health));
    public int ClearCount { get; set; } = level.ClearCount;

    /// <summary>One flag for each of the thresholds; they are paid once and for all.</summary>
    public bool[] HasObtainFirstRewards { get; } = level.HasObtainFirstRewards;

    public double WornDown => TotalDamage / MaxHealth;
    public int Thresholds => _row.FirstRewardPercents.Count;
    public ItemBase ClearReward => new(_row.ClearRewardGlobalIndex, _row.ClearRewardAmount);

    /// <summary>For a part of the whole health.</summary>
    public ItemBase DamageReward(double part = 1) => new(_row.DamageRewardGlobalIndex, Math.Truncate(_row.DamageRewardAmount * part));

    /// <summary>Part of the health at which a threshold pays.</summary>
    public double ThresholdAt(int threshold) => _row.FirstRewardPercents[threshold] / 100.0;

    public ItemBase ThresholdReward(int threshold) => new(_row.FirstRewardGlobalIndexes[threshold], _row.FirstRewardAmounts[threshold]);
}
