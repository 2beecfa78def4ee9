/*
 * Holds the fixed numbers and key patterns for items and maps each kind of gear to the allocators
 * of its two abilities.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Player.Items;

/// <summary>Limits of items, and the keys under which they write their abilities.</summary>
public static class ItemDefines
{
    /// <summary>
    /// The largest int: adding even one to it in int arithmetic leaves the range, so widen to long
    /// or double before summing.
    /// </summary>
    public const int MaxEquipmentRetentionAmount = int.MaxValue;
    public const int RequireAmountForEquipmentSynthetic = 5;
    public const int MaxTicketItemAmount = 99;
    public const int BaseTicketItemAmount = 3;

    // Each is filled with the key of the item's row.
    public const string EquipmentOwnAbility1AllocatorFormat = "Equipment_OwnAbility_1_{0}";
    /// <summary>
    /// Differs from the first pattern only in its number, which keeps the two abilities of one
    /// piece under separate keys: row 17 gives Equipment_OwnAbility_1_17 and
    /// Equipment_OwnAbility_2_17.
    /// </summary>
    public const string EquipmentOwnAbility2AllocatorFormat = "Equipment_OwnAbility_2_{0}";
    public const string ArtifactOwnAbility1AllocatorFormat = "Artifact_OwnAbility_1_{0}";
    public const string ArtifactOwnAbility2AllocatorFormat = "Artifact_OwnAbility_2_{0}";
    public const string PassiveSkillAllocatorFormat = "Passive_Skill_{0}";

    /// <summary>
    /// Lure goes to the allocator named Hook. A kind of gear without an arm throws, so a new
    /// EquipmentType needs one here and in the method for the second ability.
    /// </summary>
    public static AbilityAllocator GetAbility1AllocatorByEquipmentType(EquipmentType equipmentType) => equipmentType switch
    {
        EquipmentType.Rod => AbilityAllocator.MainCharacterEquipment1Rod,
        EquipmentType.Reel => AbilityAllocator.MainCharacterEquipment1Reel,
        EquipmentType.Lure => AbilityAllocator.MainCharacterEquipment1Hook,
        _ => throw new ArgumentOutOfRangeException(nameof(equipmentType)),
    };

    /// <summary>
    /// Must cover the same kinds as the method for the first ability, but return the allocators of
    /// the second set.
    /// </summary>
    public static AbilityAllocator GetAbility2AllocatorByEquipmentType(EquipmentType equipmentType) => equipmentType switch
    {
        EquipmentType.Rod => AbilityAllocator.MainCharacterEquipment2Rod,
        EquipmentType.Reel => AbilityAllocator.MainCharacterEquipment2Reel,
        EquipmentType.Lure => AbilityAllocator.MainCharacterEquipment2Hook,
        _ => throw new ArgumentOutOfRangeException(nameof(equipmentType)),
    };
}
