namespace Quellor.Engine.Motion;

/// <summary>Plays all movements that an object keeps, in the order in which it has them; any of them speaks for the others.</summary>
public static class TweenExt
{
    public static void DOPlayAll(this TweenAnimation one) => Each(one, static all => all.Play());

    /// <returns>The first or the last of the movements, to be awaited.</returns>
    public static Tween DORestartAll(this TweenAnimation one, bool includeDelay = true, bool firstReturn = false)
    {
        Tween? first = null, last = null;
        Each(one, all =>
        {
            last = all.Restart(includeDelay);
            first ??= last;
        });
        return firstReturn ? first! : last!;
    }

    public static void DORestartAllByIdEx(this TweenAnimation one, string id) => Each(one, all =>
    {
        if (all.Id == id) all.Restart();
    });

    public static void DORewindAll(this TweenAnimation one) => Each(one, static all => all.Rewind());

    public static void DOSmoothRewindAll(this TweenAnimation one) => Each(one, static all => all.SmoothRewind());

    public static void DOPlayForwardsAll(this TweenAnimation one) => Each(one, static all => all.PlayForwards());

    public static void DOPlayBackwardsAll(this TweenAnimation one) => Each(one, static all => all.PlayBackwards());

    static void Each(TweenAnimation one, Action<TweenAnimation> act)
    {
        foreach (var component in one.Owner.Components)
            if (component is TweenAnimation animation) act(animation);
    }
}
