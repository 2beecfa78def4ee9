using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>
/// Draws a noted frame in strips: whoever is done with one takes the next, since some hold far more than others. Its threads sleep
/// between frames instead of looking out for work.
/// </summary>
sealed class StripCrew : IDisposable
{
    const int StripsEach = 2;

    readonly SKSurface?[] _strips;
    /// <summary>Besides whoever asks, who draws too.</summary>
    readonly int _helpers;
    readonly SemaphoreSlim _calls = new(0), _done = new(0);
    SKPicture? _frame;
    int _taken;

    public StripCrew(int members)
    {
        _strips = new SKSurface?[members * StripsEach];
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
            _strips[i] = SKSurface.Create(info.WithSize(info.Width, bottom - top), pixels + top * rowBytes, rowBytes);
            _strips[i]!.Canvas.Translate(0, -top);
        }
    }

    public void Draw(SKPicture frame)
    {
        (_frame, _taken) = (frame, 0);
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
            if (frame is not null) DrawStrips(frame);
            _done.Release();
            if (frame is null) return;
        }
    }

    void DrawStrips(SKPicture frame)
    {
        for (int i; (i = Interlocked.Increment(ref _taken) - 1) < _strips.Length;) _strips[i]!.Canvas.DrawPicture(frame);
    }
}
