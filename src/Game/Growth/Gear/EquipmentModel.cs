/*
 * Holds the state, level, transcendence level and spare amount of one piece, and derives its
 * limits, prices and abilities from its table row. Values are worked out on each read, so they
 * follow a change of level at once. Changes stay in memory until a caller saves the model through
 * the repository.
 */
using Quellor.Art.Icons;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Growth.Gear;

/// <summary>A rod, reel or lure. Its amount counts the spare pieces beyond the one that is owned.</summary>
public sealed class EquipmentModel(Equipment row, EquipmentState state, int level, int transcendenceLevel, double amount)
    : LevelItemData(row.Index, double.MaxValue, amount, level)
{
    /// <summary>
    /// Split once here, as the row's text does not change with the level; At then picks the entry.
    /// </summary>
    readonly int[] _stones = Costs(row.TranscendenceCost1);
    readonly int[] _coins = Costs(row.TranscendenceCost2);

    public Equipment EquipmentTableData => row;
    public EquipmentState EquipmentState { get; set; } = state;

    /// <summary>1 until the first transcendence.</summary>
    public int TranscendenceLevel { get; private set; } = transcendenceLevel;

    public override int GlobalIndex => row.GlobalIndex;
    public override Icon? GetSprite => Pictures.Find(row.IconName);
    /// <summary>
    /// With 100 base levels and 10 for each transcendence, transcendence level 3 gives 100 + 2 * 10
    /// = 120.
    /// </summary>
    public override int MaxLevel => row.MaxEnhanceLevel + (TranscendenceLevel - 1) * row.TranscendenceIncreaseLevel;

    public EquipmentType EquipmentType => row.EquipmentType;
    public int MaxTranscendenceLevel => row.MaxTranscendenceLevel;
    public int GetTranscendenceCost1 => At(_stones);
    public int GetTranscendenceCost2 => At(_coins);

    public bool IsOwned => EquipmentState != EquipmentState.None;
    /// <summary>
    /// False for the worn piece as well as for one not owned.
    /// </summary>
    public bool CanEquip => EquipmentState == EquipmentState.Possess;
    public bool CanEnhance => IsOwned;
    public bool MaxGradeEquipment => row.ItemGrade >= ItemGradeType.Z;
    public bool CanSynthetic => !MaxGradeEquipment && Amount >= ItemDefines.RequireAmountForEquipmentSynthetic;
    /// <summary>
    /// Shares the level test with FullMaxLevel; the transcendence level tells them apart, so they
    /// are never both true.
    /// </summary>
    public bool CanTranscendence => Level >= MaxLevel && TranscendenceLevel < MaxTranscendenceLevel;
    public bool FullMaxLevel => Level >= MaxLevel && TranscendenceLevel == MaxTranscendenceLevel;

    public AbilityData GetOwnAbilitySet1 => Grown(row.OwnAbilityType1, row.OwnAbilityRefType1, row.OwnAbilityBase1, row.OwnAbilityIncrease1);
    public AbilityData GetOwnAbilitySet2 => Grown(row.OwnAbilityType2, row.OwnAbilityRefType2, row.OwnAbilityBase2, row.OwnAbilityIncrease2);
    public AbilityData GetEquipAbilitySet1 => Grown(row.EquipAbilityType1, row.EquipAbilityRefType1, row.EquipAbilityBase1, row.EquipAbilityIncrease1);
    public AbilityData GetEquipAbilitySet2 => Grown(row.EquipAbilityType2, row.EquipAbilityRefType2, row.EquipAbilityBase2, row.EquipAbilityIncrease2);

    /// <summary>Worn. A young piece of a higher grade can be weaker than a grown one.</summary>
    public bool IsStrongerThan(EquipmentModel? other) => other is null || GetEquipAbilitySet1.AbilityValue > other.GetEquipAbilitySet1.AbilityValue;

    public void IncreaseTranscendenceLevel() => TranscendenceLevel++;

    /// <summary>Takes pieces in, or out when negative. True when this made it the player's own.</summary>
    public bool GetItem(double amount)
    {
        if (IsOwned)
        {
            VariateItemAmount(amount);
            return false;
        }
        if (amount <= 0) return false;

        EquipmentState = EquipmentState.Possess;
        VariateItemAmount(Math.Max(0, amount - 1));
        return true;
    }

    /// <summary>
    /// Level 1 gives the start value; level 10 with start 50 and increase 3 gives 9 * 3 + 50 = 77.
    /// The cast to long keeps the product from overflowing int.
    /// </summary>
    AbilityData Grown(AbilityType type, AbilityRefType refType, int start, int increase) =>
        type == AbilityType.None ? default : new AbilityData(type, (long)(Level - 1) * increase + start, refType);

    /// <summary>
    /// Transcendence level 1 reads the first price, and levels past the end of the list keep the
    /// last one.
    /// </summary>
    int At(int[] costs) => costs[Math.Clamp(TranscendenceLevel - 1, 0, costs.Length - 1)];

    /// <summary>
    /// "5|10|20" becomes three prices. Empty text becomes a single 0, so At has an entry to read.
    /// </summary>
    static int[] Costs(string text) => text.Length == 0 ? [0] : Array.ConvertAll(text.Split('|'), int.Parse);
}
