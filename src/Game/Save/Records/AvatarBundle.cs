/*
 * Keeps which avatars are owned or worn, found by index. The lookup serves the list handed to it
 * in Initialize; Save stores the entry as given and doesn't take Equipped away from another
 * avatar.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class AvatarBundle : VersionedBundle
{
    public List<AvatarBundleSet> avatarBundleSets = [];

    readonly KeyedList<int, AvatarBundleSet> _byIndex = new(set => set.index, index => new AvatarBundleSet { index = index });

    public override void Initialize() => _byIndex.Bind(avatarBundleSets);

    public AvatarBundleSet Load(int index) => _byIndex.Load(index);

    public void Save(AvatarBundleSet set) => _byIndex.Save(set);
}

public sealed class AvatarBundleSet
{
    public int index;
    public AvatarState avatarState;
}

/// <summary>Not owned, owned, worn.</summary>
public enum AvatarState
{
    None,
    Unlocked,
    Equipped,
}
