/*
 * Reads and writes the saved index, level and progress of the chains in the achievement bundle,
 * which Initialize has to fetch before other calls.
 */
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Lobby.Missions;

public sealed class AchievementRepository : IRepository
{
    AchievementBundle _achievements = null!;

    public void Initialize() => _achievements = Loaded.Bundle<AchievementBundle>();

    /// <summary>
    /// The results are values apart from the bundle; a change reaches the save through Update.
    /// </summary>
    public AchievementProgressDto[] ReadAll() =>
    [
        .. _achievements.achievementBundleDatas.Select(set =>
            new AchievementProgressDto(set.achievementGroupIndex, set.progressValueV2, set.inProgressArrIndex, set.clearanceLevel)),
    ];

    /// <summary>
    /// Leaves index and level as they are, which suits counting, where the chain doesn't move on.
    /// </summary>
    public void Update(int groupIndex, double progressValue)
    {
        var set = _achievements.Load(groupIndex);
        set.progressValueV2 = progressValue;
        _achievements.Save(set);
    }

    public void Update(int groupIndex, int inProgressIndex, int clearanceLevel, double progressValue)
    {
        var set = _achievements.Load(groupIndex);
        (set.inProgressArrIndex, set.clearanceLevel, set.progressValueV2) = (inProgressIndex, clearanceLevel, progressValue);
        _achievements.Save(set);
    }
}

public readonly record struct AchievementProgressDto(int GroupIndex, double ProgressValue, int InProgressArrIndex, int ClearanceLevel);
