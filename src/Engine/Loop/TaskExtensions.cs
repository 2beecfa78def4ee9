namespace Quellor.Engine.Loop;

public static class TaskExtensions
{
    /// <summary>For work that nobody awaits: a failure is logged, a cancellation is silent.</summary>
    public static void Forget(this Task task) => _ = WatchAsync(task);

    static async Task WatchAsync(Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error("Unobserved", error);
        }
    }

    public static void Forget(this ValueTask task)
    {
        if (!task.IsCompletedSuccessfully) task.AsTask().Forget();
    }

    public static void Forget<T>(this ValueTask<T> task)
    {
        if (!task.IsCompletedSuccessfully) task.AsTask().Forget();
    }
}
