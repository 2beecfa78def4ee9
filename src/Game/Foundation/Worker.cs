namespace Quellor.Game.Foundation;

/// <summary>Takes on what would hold up the picture for longer than a frame.</summary>
public static class Worker
{
    /// <summary>For pictures of single moments, whose time runs faster than any worker.</summary>
    public static bool WorksAtOnce { get; set; }

    public static Task<T> RunAsync<T>(Func<T> work) => WorksAtOnce ? Task.FromResult(work()) : Task.Run(work);
}
