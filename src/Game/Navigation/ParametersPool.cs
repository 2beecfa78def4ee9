namespace Quellor.Game.Navigation;

/// <summary>Parameter sets at rest, the one returned last on top.</summary>
public static class ParametersPool
{
    static readonly Stack<Parameters> s_DictPool = new();

    public static Parameters Get() => s_DictPool.Count > 0 ? s_DictPool.Pop() : new Parameters();

    public static void Release(Parameters? set)
    {
        if (set is null) return;
        Clear(set);
        if (!s_DictPool.Contains(set)) s_DictPool.Push(set);
    }

    public static void Clear(Parameters set) => set.Clear();
}
