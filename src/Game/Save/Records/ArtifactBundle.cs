/*
 * Keeps level and amount of the player's artifacts, found by index. Load and Save go through a
 * lookup that knows the list only after Initialize has bound it.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class ArtifactBundle : VersionedBundle
{
    public List<ArtifactBundleSet> artifactBundleSets = [];

    readonly KeyedList<int, ArtifactBundleSet> _byIndex = new(set => set.index, index => new ArtifactBundleSet { index = index });

    public override void Initialize() => _byIndex.Bind(artifactBundleSets);

    public ArtifactBundleSet Load(int index) => _byIndex.Load(index);

    public void Save(ArtifactBundleSet set) => _byIndex.Save(set);
}

public sealed class ArtifactBundleSet
{
    public int index;
    public int levelValue;
    public double amountValue;
}
