using Quellor.Engine.Loop;

namespace Quellor.Game.Tests.Server;

static class FrameLoop
{
    /// <summary>Runs the work as the game does: on one thread, frame by frame, until it is done.</summary>
    public static void Run(Func<Task> work)
    {
        using var loop = new GameLoop();
        var running = work();
        while (!running.IsCompleted)
        {
            loop.Step(0.001);
            Thread.Yield();
        }

        running.GetAwaiter().GetResult();
    }
}
