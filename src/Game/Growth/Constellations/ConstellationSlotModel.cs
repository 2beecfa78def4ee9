/*
 * Keeps the lock and the jewel of one star, and works out State from them at each read, so there
 * is no stored state to keep in step.
 */
using Quellor.Game.MasterData;

namespace Quellor.Game.Growth.Constellations;

public enum ConstellationSlotState { Locked, Empty, InJewelry }

/// <summary>One star of a figure.</summary>
public sealed class ConstellationSlotModel(int arrayIndex, ConstellationSlot row, bool unlockState, ConstellationJewelryModelBase? jewelry)
{
    public int ArrayIndex => arrayIndex;
    public ConstellationSlot TableData => row;

    /// <summary>The first star is open whatever is saved.</summary>
    public bool UnlockState { get; set; } = unlockState || row.SlotOrder == 0;
    public ConstellationJewelryModelBase? JewelryModelBase { get; set; } = jewelry;
    public bool HasJewelry => JewelryModelBase is not null;

    /// <summary>
    /// The lock is tested first: a closed star counts as Locked even with a jewel in it.
    /// </summary>
    public ConstellationSlotState State => !UnlockState ? ConstellationSlotState.Locked : HasJewelry ? ConstellationSlotState.InJewelry : ConstellationSlotState.Empty;
}
