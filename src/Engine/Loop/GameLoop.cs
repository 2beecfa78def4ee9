using Quellor.Engine.Input;
using Quellor.Engine.Motion;
using Quellor.Engine.Objects;
using Quellor.Engine.Ui;
using R3;

namespace Quellor.Engine.Loop;

/// <summary>
/// Runs everything, one frame after the other, on one thread: input; posted work, due waits and streams; component updates;
/// tweens; late updates; destruction; layout. Drawing follows when somebody wants a picture.
/// </summary>
public sealed class GameLoop : IDisposable
{
    static GameLoop? _current;

    readonly LoopContext _context = new();
    readonly SynchronizationContext? _outer = SynchronizationContext.Current;

    public GameLoop()
    {
        _current = this;
        SynchronizationContext.SetSynchronizationContext(_context);
        Waits = new WaitList(Clock);
        Streams = new LoopFrameProvider(Clock);
        ObservableSystem.DefaultFrameProvider = Streams;
        ObservableSystem.DefaultTimeProvider = new LoopTimeProvider(Clock);
        ObservableSystem.RegisterUnhandledExceptionHandler(error => Log.Error("Stream", error));
        Screen = new Screen(this);
    }

    /// <summary>The loop of this process; tests and the gallery make one of their own.</summary>
    public static GameLoop Current => _current ?? throw new InvalidOperationException("No game loop has been made yet.");

    /// <summary>Frames a second at most, in a window.</summary>
    public int FrameRate { get; set; } = 60;

    public Clock Clock { get; } = new();
    public Stage Stage { get; } = new();
    public Tweens Tweens { get; } = new();
    public Pointer Pointer { get; } = new();
    public Keys Keys { get; } = new();
    public Clipboard Clipboard { get; set; } = new();

    /// <summary>The UI tree as it is laid out, hit and drawn.</summary>
    public Screen Screen { get; }

    internal WaitList Waits { get; }
    internal LoopFrameProvider Streams { get; }

    public void Step(double seconds)
    {
        // A test framework may have put its own in place since this loop was made.
        if (SynchronizationContext.Current != _context) SynchronizationContext.SetSynchronizationContext(_context);
        Clock.Advance(seconds);
        Screen.RouteInput();
        _context.Drain();
        Waits.Run();
        Streams.Run();
        Stage.Update();
        Tweens.Run(Clock);
        Stage.LateUpdate();
        Stage.EndFrame();
        Screen.Layout();
        Pointer.EndFrame();
        Keys.EndFrame();
    }

    /// <summary>Steps through a stretch of time, a sixtieth of a second each.</summary>
    public void Run(double seconds)
    {
        for (var left = seconds; left > 1e-9; left -= 1 / 60.0) Step(Math.Min(left, 1 / 60.0));
    }

    public void Post(Action work) => _context.Post(static w => ((Action)w!)(), work);

    public void Dispose()
    {
        foreach (var root in Stage.Roots.ToArray()) root.EndAll();
        SynchronizationContext.SetSynchronizationContext(_outer);
        if (_current == this) _current = null;
    }
}
