using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>
/// Draws a noted frame in strips: whoever is done with one takes the next, since some hold far more than others. Its threads sleep
/// between frames instead of looking out for work.
/// </summary>
sealed class StripCrew : IDisposable
{
    const int StripsEach = 2;

    readonly DrawnStrip?[] _strips;
    /// <summary>Besides whoever asks, who draws too.</summary>
    readonly int _helpers;
    readonly SemaphoreSlim _calls = new(0), _done = new(0);
    NotedFrame? _frame;
    int _taken, _count;

    public StripCrew(int members)
    {
        _strips = new DrawnStrip?[members * StripsEach];
        _helpers = members - 1;
        for (var i = 0; i < _helpers; i++) new Thread(Help) { IsBackground = true, Name = "Drawing" }.Start();
    }

    /// <summary>Divides the pixels that are drawn on.</summary>
    public void Share(SKImageInfo info, nint pixels, int rowBytes)
    {
        for (var i = 0; i < _strips.Length; i++)
        {
            var (top, bottom) = (info.Height * i / _strips.Length, info.Height * (i + 1) / _strips.Length);
            _strips[i]?.Dispose();
            // A tiny window has fewer rows than there are strips.
            _strips[i] = top == bottom ? null : new DrawnStrip(info.WithSize(info.Width, bottom - top), top, pixels + top * rowBytes, rowBytes);
        }
    }

    public void Draw(in NotedFrame frame)
    {
        (_frame, _taken) = (frame, 0);
        _count++;
        CallHelpers();
        DrawStrips(frame);
        AwaitHelpers();
        _frame = null;
    }

    /// <summary>Without a frame the helpers leave.</summary>
    public void Dispose()
    {
        CallHelpers();
        AwaitHelpers();
        foreach (var strip in _strips) strip?.Dispose();
    }

    void CallHelpers()
    {
        if (_helpers > 0) _calls.Release(_helpers);
    }

    void AwaitHelpers()
    {
        for (var i = 0; i < _helpers; i++) _done.Wait();
    }

    void Help()
    {
        while (true)
        {
            _calls.Wait();
            var frame = _frame;
            if (frame is { } noted) DrawStrips(noted);
            _done.Release();
            if (frame is null) return;
        }
    }

    /// <summary>Every second strip gets a new ground, and the others in the next frame.</summary>
    void DrawStrips(in NotedFrame frame)
    {
        for (int i; (i = Interlocked.Increment(ref _taken) - 1) < _strips.Length;) _strips[i]?.Draw(frame, isTurn: (i + _count) % 2 == 0);
    }
}
