/*
 * Turns the abilities in an outfit's row into values of the character, for the use cases that
 * derive from it. Owning and wearing are booked under separate allocators and follow different
 * rules. The value for owning is only ever replaced by a higher one, while the value for wearing
 * is a running sum that equipping adds to and unequipping takes from.
 */
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Avatars;

/// <summary>What owning and wearing an outfit gives.</summary>
public abstract class AvatarBaseUseCase(AvatarRepository repository, ICharacterAbilityManager character) : IUseCase
{
    protected AvatarRepository Repository => repository;

    /// <summary>Of outfits that raise the same stat the best counts: a new one must not make anybody weaker.</summary>
    protected void SetOwnAvatarAbility(CharacterAvatar row)
    {
        const AbilityAllocator Source = AbilityAllocator.MainCharacterOwnAvatarAbility;
        var abilities = character.GetAbilities();
        // Reads the stored value as the same kind as the row's, number or percent, so that like is
        // compared with like. With 10 stored, a row of 8 changes nothing and one of 15 takes its
        // place.
        var kind = row.OwnAbilityRefType == AbilityRefType.Number ? AbilityProcType.NumberOnly : AbilityProcType.PercentOnly;
        if (abilities.GetAbilityValueByAllocator(row.OwnAbilityType, Source, kind) < row.OwnAbilityAmount)
            abilities.SetStaticAbilityValue(row.OwnAbilityType, Source, row.OwnAbilityAmount, row.OwnAbilityRefType);
    }

    /// <summary>
    /// Adds to what is there, so call it once for each time an outfit is put on.
    /// </summary>
    protected void SetEquipAvatarAbility(CharacterAvatar row) => character.GetAbilities().AddStaticAbilityValue(
        row.EquipAbilityType, AbilityAllocator.MainCharacterEquipAvatarAbility, row.EquipAbilityAmount, row.EquipAbilityRefType);

    /// <summary>
    /// Books the same row with its sign turned, which cancels the equipping: 20 and then -20 leave
    /// nothing.
    /// </summary>
    protected void SetUnEquipAvatarAbility(CharacterAvatar row) => character.GetAbilities().AddStaticAbilityValue(
        row.EquipAbilityType, AbilityAllocator.MainCharacterEquipAvatarAbility, -row.EquipAbilityAmount, row.EquipAbilityRefType);
}
