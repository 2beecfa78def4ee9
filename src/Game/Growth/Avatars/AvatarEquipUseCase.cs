/*
 * Changes the worn outfit in model, save and abilities. The old one is taken off before the new
 * one is put on; previous is null when nothing was worn.
 */
using Quellor.Game.Player.Abilities;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Growth.Avatars;

public sealed class AvatarEquipUseCase(AvatarRepository repository, ICharacterAbilityManager character) : AvatarBaseUseCase(repository, character)
{
    public void Execute(AvatarModel? previous, AvatarModel avatar)
    {
        // Without this step two outfits would be saved as equipped, and both would go on giving
        // their abilities.
        if (previous is not null)
        {
            previous.AvatarState = AvatarState.Unlocked;
            Repository.Update(previous.Index, previous.AvatarState);
            SetUnEquipAvatarAbility(previous.TableData);
        }
        avatar.AvatarState = AvatarState.Equipped;
        Repository.Update(avatar.Index, avatar.AvatarState);
        SetEquipAvatarAbility(avatar.TableData);
    }
}
