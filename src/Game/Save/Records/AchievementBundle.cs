/*
 * Keeps the player's progress in achievements, one entry per group, in a list with a lookup by
 * group number over it. Initialize ties the two together, so it has to run before Load or Save,
 * and again if the list is replaced.
 */
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

public sealed class AchievementBundle : VersionedBundle
{
    public List<AchievementGroupBundleSet> achievementBundleDatas = [];

    readonly KeyedList<int, AchievementGroupBundleSet> _byGroup =
        new(set => set.achievementGroupIndex, group => new AchievementGroupBundleSet { achievementGroupIndex = group });

    public override void Initialize() => _byGroup.Bind(achievementBundleDatas);

    public AchievementGroupBundleSet Load(int groupIndex) => _byGroup.Load(groupIndex);

    public void Save(AchievementGroupBundleSet set) => _byGroup.Save(set);
}

public sealed class AchievementGroupBundleSet
{
    public int achievementGroupIndex;
    public int inProgressArrIndex; // among the group's rows, from 0
    public int clearanceLevel;
    public double progressValueV2;
}
