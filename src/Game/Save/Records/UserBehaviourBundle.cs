using Quellor.Engine;
using Quellor.Game.Storage;

namespace Quellor.Game.Save.Records;

/// <summary>Counters of what the player has done, for achievements that also count the past.</summary>
public sealed class UserBehaviourBundle : VersionedBundle
{
    public List<UserBehaviourBundleSet> behaviourBundleDatas = [];
    public bool NeedToMigrationV12; // counters that nothing needs any more are dropped at each start

    readonly KeyedList<string, UserBehaviourBundleSet> _byKey = new(set => set.behaviourKey, key => new UserBehaviourBundleSet { behaviourKey = key });

    public override void Initialize() => _byKey.Bind(behaviourBundleDatas);

    public override void Migration() => NeedToMigrationV12 |= SaveVersion <= 11;

    public UserBehaviourBundleSet Load(string key) => _byKey.Load(key);

    public void Save(UserBehaviourBundleSet set) => _byKey.Save(set);

    public void Delete(string key)
    {
        if (!_byKey.Remove(key)) Log.Error("UserBehaviourBundle", "가지고 있지 않은 트래킹 정보를 삭제하려함.");
    }
}

public sealed class UserBehaviourBundleSet
{
    public string behaviourKey = "";
    public double behaviourValue;
}
