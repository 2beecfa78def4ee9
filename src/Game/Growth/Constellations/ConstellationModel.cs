using System.Numerics;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Constellations;

/// <summary>A figure in the sky with its stars; it can be used with the outfit that it belongs to.</summary>
public sealed class ConstellationModel(Constellation row, bool unlocked, IReadOnlyList<ConstellationSlotModel> slots)
{
    public Constellation TableData => row;
    public IReadOnlyList<ConstellationSlotModel> SlotModels => slots;
    public bool Unlocked { get; set; } = unlocked;

    public int Index => row.Index;
    public string GetName => LocalizeHelper.FromName(row.NameIndex);

    /// <summary>Given while every star holds a jewel.</summary>
    public AbilityData GetAbilitySet => new(row.CompleteAbility, new BigInteger(row.CompleteAbilityValue), row.CompleteAbilityRefType);

    public bool Complete => slots.All(slot => slot.State == ConstellationSlotState.InJewelry);

    /// <summary>A star waits for a jewel.</summary>
    public bool HasNotice => row.Activate && Unlocked && slots.Any(slot => slot.State == ConstellationSlotState.Empty);
}
