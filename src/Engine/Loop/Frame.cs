namespace Quellor.Engine.Loop;

/// <summary>What an async method of the game can wait for. Each result is awaited once, on the main thread.</summary>
public static class Frame
{
    static GameLoop Now => GameLoop.Current;

    public static ValueTask Next(CancellationToken token = default) => Now.Waits.Add(null, 0, false, token, Now.Clock.Frame + 1);

    /// <summary>Goes on at once when the condition holds already; otherwise it is tested once a frame.</summary>
    public static ValueTask Until(Func<bool> condition, CancellationToken token = default) =>
        !token.IsCancellationRequested && condition() ? ValueTask.CompletedTask : Now.Waits.Add(condition, 0, false, token);

    /// <summary>Seconds of play: longer while the game is paused, shorter while it runs faster.</summary>
    public static ValueTask Delay(double seconds, CancellationToken token = default) =>
        Now.Waits.Add(null, Now.Clock.Time + seconds, false, token);

    /// <summary>Seconds whatever the game's speed: for menus and services.</summary>
    public static ValueTask DelayUnscaled(double seconds, CancellationToken token = default) =>
        Now.Waits.Add(null, Now.Clock.UnscaledTime + seconds, true, token);

    /// <summary>Runs on the main thread at the start of a coming frame. May be called from any thread.</summary>
    public static void Post(Action work) => Now.Post(work);
}
