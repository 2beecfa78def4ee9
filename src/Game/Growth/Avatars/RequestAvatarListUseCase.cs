/*
 * Builds a model for each outfit row from its saved state, then applies the bonuses of the owned
 * ones through the base class and returns the models.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Save.Records;

namespace Quellor.Game.Growth.Avatars;

/// <summary>Reads the outfits and applies what they give.</summary>
public sealed class RequestAvatarListUseCase(AvatarRepository repository, ICharacterAbilityManager character) : AvatarBaseUseCase(repository, character)
{
    public List<AvatarModel> Execute()
    {
        var avatars = CharacterAvatar.Manager.Select(row => new AvatarModel(row, Repository.Read(row.Index).avatarState)).ToList();
        foreach (var avatar in avatars.Where(avatar => avatar.IsOwned))
        {
            SetOwnAvatarAbility(avatar.TableData);
            // Comes on top of the owning bonus: a worn outfit gives both.
            if (avatar.AvatarState == AvatarState.Equipped) SetEquipAvatarAbility(avatar.TableData);
        }
        return avatars;
    }
}
