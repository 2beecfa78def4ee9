using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;

namespace Quellor.Game.Growth.Avatars;

/// <summary>What owning and wearing an outfit gives.</summary>
public abstract class AvatarBaseUseCase(AvatarRepository repository, ICharacterAbilityManager character) : IUseCase
{
    protected AvatarRepository Repository => repository;

    /// <summary>Outfits that raise the same stat don't add up.</summary>
    protected void SetOwnAvatarAbility(CharacterAvatar row) => character.GetAbilities().SetStaticAbilityValue(
        row.OwnAbilityType, AbilityAllocator.MainCharacterOwnAvatarAbility, row.OwnAbilityAmount, row.OwnAbilityRefType);

    protected void SetEquipAvatarAbility(CharacterAvatar row) => character.GetAbilities().AddStaticAbilityValue(
        row.EquipAbilityType, AbilityAllocator.MainCharacterEquipAvatarAbility, row.EquipAbilityAmount, row.EquipAbilityRefType);

    protected void SetUnEquipAvatarAbility(CharacterAvatar row) => character.GetAbilities().AddStaticAbilityValue(
        row.EquipAbilityType, AbilityAllocator.MainCharacterEquipAvatarAbility, -row.EquipAbilityAmount, row.EquipAbilityRefType);
}
