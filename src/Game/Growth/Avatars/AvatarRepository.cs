/*
 * Reads and writes the saved state of outfits by their row index. Initialize must run first, since
 * it fetches the bundle.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Growth.Avatars;

public sealed class AvatarRepository : IRepository
{
    AvatarBundle _avatars = null!;

    public void Initialize() => _avatars = Loaded.Bundle<AvatarBundle>();

    public AvatarBundleSet Read(int avatarIndex) => _avatars.Load(avatarIndex);

    public void Update(int avatarIndex, AvatarState avatarState)
    {
        // Changes the loaded set instead of building a new one, so only its state is replaced.
        var set = _avatars.Load(avatarIndex);
        set.avatarState = avatarState;
        _avatars.Save(set);
    }
}
