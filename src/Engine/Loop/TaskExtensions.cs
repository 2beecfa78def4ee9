namespace Quellor.Engine.Loop;

public static class TaskExtensions
{
    /// <summary>For work that nobody awaits: a failure is logged, a cancellation is silent.</summary>
    public static void Forget(this Task task)
    {
        // Not an async void method: a test runner would wait for work that goes on only while the loop runs.
        if (task.IsCompleted) Report(task);
        else task.ContinueWith(Report, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    static void Report(Task task)
    {
        if (task.Exception?.InnerException is { } error) Log.Error("Unobserved", error);
    }
}
