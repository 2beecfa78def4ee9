/*
 * Stands between the counters in memory and the save. Initialize loads the bundle and works out
 * which keys are still needed; it has to run first, since ReadAll and Update use what it sets.
 * BehaviourTrackingManager then takes its starting values from ReadAll and sends each change to
 * Update, which drops keys outside that set.
 */
using Quellor.Engine;
using Quellor.Game.MasterData;
using Quellor.Game.Save.Records;
using Quellor.Game.Save.Repositories;

namespace Quellor.Game.Player.Tracking;

/// <summary>Keeps only those counters that an achievement still to come will ask for.</summary>
public sealed class UserBehaviourRepository : IRepository
{
    UserBehaviourBundle _behaviour = null!;
    HashSet<string> _retroactiveAchievementTrackingKeys = [];

    /// <summary>
    /// "Rod" gives the type's name followed by "_Rod".
    /// </summary>
    public static string ToKey(TrackingType type, string customId) => customId.Length == 0 ? $"{type}" : $"{type}_{customId}";

    public void Initialize()
    {
        _behaviour = Loaded.Bundle<UserBehaviourBundle>();
        var achievements = Loaded.Bundle<AchievementBundle>();
        // Rows before the group's progress index are passed over: with index 2, the third row
        // onwards still counts.
        _retroactiveAchievementTrackingKeys = Achievement.Manager
            .GroupBy(row => row.GroupIndex)
            .SelectMany(group => group.Skip(achievements.Load(group.Key).inProgressArrIndex))
            .Where(row => row.RetroactiveApplication)
            .Select(row => ToKey(row.TrackingType, row.CustomIdentifierType))
            .ToHashSet();

        if (!_behaviour.NeedToMigrationV12) return;
        // Copied to an array first, because Delete changes the data that the query reads.
        foreach (var key in _behaviour.behaviourBundleDatas.Select(set => set.behaviourKey).Except(_retroactiveAchievementTrackingKeys).ToArray())
            _behaviour.Delete(key);
    }

    public IEnumerable<UserBehaviourDao> ReadAll() =>
        _behaviour.behaviourBundleDatas.Select(set => new UserBehaviourDao(set.behaviourKey, set.behaviourValue));

    public void Update(UserBehaviourDto dto)
    {
        if (!_retroactiveAchievementTrackingKeys.Contains(dto.Key)) return;
        Log.Verbose("UserBehaviourRepository", $"소급 적용에 필요한 트래킹키 이므로 값을 저장한다{dto.Key}.");
        var set = _behaviour.Load(dto.Key);
        set.behaviourValue = dto.Value;
        _behaviour.Save(set);
    }
}

public readonly record struct UserBehaviourDto(string Key, double Value);

public readonly record struct UserBehaviourDao(string Key, double Value);
