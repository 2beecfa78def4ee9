/*
 * Marks an outfit as unlocked, saves that and applies what owning it gives. The old state isn't
 * looked at, so a worn outfit passed in here would fall back to unlocked.
 */
using Quellor.Game.Player.Abilities;
using Quellor.Game.Save.Records;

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
