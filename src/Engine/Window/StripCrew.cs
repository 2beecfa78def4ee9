using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>Draws a noted frame, a strip on each processor. Its threads sleep between frames instead of looking out for work.</summary>
sealed class StripCrew : IDisposable
{
    readonly SKSurface?[] _strips;
    readonly SemaphoreSlim[] _calls;
    readonly SemaphoreSlim _done = new(0);
    SKPicture? _frame;

    public StripCrew(int strips)
    {
        _strips = new SKSurface?[strips];
        // The first strip is drawn by whoever asks.
        _calls = [.. Enumerable.Range(0, strips).Select(_ => new SemaphoreSlim(0))];
        for (var i = 1; i < strips; i++)
        {
            var strip = i;
            new Thread(() => Work(strip)) { IsBackground = true, Name = $"Strip {strip}" }.Start();
        }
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
        _frame = frame;
        for (var i = 1; i < _strips.Length; i++) _calls[i].Release();
        Draw(0);
        for (var i = 1; i < _strips.Length; i++) _done.Wait();
        _frame = null;
    }

    /// <summary>Without a frame the threads end.</summary>
    public void Dispose()
    {
        foreach (var call in _calls) call.Release();
        for (var i = 1; i < _strips.Length; i++) _done.Wait();
        foreach (var strip in _strips) strip?.Dispose();
    }

    void Work(int strip)
    {
        while (true)
        {
            _calls[strip].Wait();
            var isLast = _frame is null;
            if (!isLast) Draw(strip);
            _done.Release();
            if (isLast) return;
        }
    }

    void Draw(int strip) => _strips[strip]!.Canvas.DrawPicture(_frame!);
}
