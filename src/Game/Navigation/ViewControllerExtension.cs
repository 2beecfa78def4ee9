/*
 * Cuts an observable off when the given view reports its hide or its pop.
 */
using R3;

namespace Quellor.Game.Navigation;

/// <summary>Ends subscriptions together with a view.</summary>
public static class ViewControllerExtension
{
    /// <summary>
    /// The signal comes after a completed or forced hide; one overtaken by a new show sends none.
    /// </summary>
    public static Observable<T> TakeUntilHid<T>(this Observable<T> source, ViewController target) => source.TakeUntil(target.OnHideAsObservable());

    public static Observable<T> TakeUntilPopped<T>(this Observable<T> source, ViewController target) => source.TakeUntil(target.OnPopAsObservable());
}
