using Quellor.Game.Growth.Abilities;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Avatars;

public sealed class AvatarObtainUseCase(AvatarRepository repository, ICharacterAbilityManager character) : AvatarBaseUseCase(repository, character)
{
    public void Execute(AvatarModel avatar)
    {
        avatar.AvatarState = AvatarState.Unlocked;
        Repository.Update(avatar.Index, avatar.AvatarState);
        SetOwnAvatarAbility(avatar.TableData);
    }
}
