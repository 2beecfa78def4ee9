using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quellor.Engine.Window;

/// <summary>A strip of the window's pixels, and its ground, which is kept between frames.</summary>
sealed unsafe class DrawnStrip : IDisposable
{
    /// <summary>Pixels that a kept ground may lie beside its place.</summary>
    const float Unseen = 0.5f;

    readonly SKSurface _frame, _behind;
    readonly void* _pixels, _kept;
    readonly nuint _size;
    readonly float _width;
    object? _subject;
    SKPoint3 _view;

    public DrawnStrip(SKImageInfo info, int top, nint pixels, int rowBytes)
    {
        _width = info.Width;
        _size = (nuint)info.Height * (nuint)rowBytes;
        _pixels = (void*)pixels;
        _kept = NativeMemory.Alloc(_size);
        _frame = Open(info, top, pixels, rowBytes);
        _behind = Open(info, top, (nint)_kept, rowBytes);
    }

    /// <param name="isTurn">Its ground is drawn anew, even where the old one would do.</param>
    public void Draw(in NotedFrame frame, bool isTurn)
    {
        if (frame.Ground is { } ground)
        {
            if (isTurn || ground.Subject != _subject || HasMoved(ground.View))
            {
                (_subject, _view) = (ground.Subject, ground.View);
                _behind.Canvas.DrawPicture(ground.Picture);
            }
            NativeMemory.Copy(_kept, _pixels, _size);
        }
        else
        {
            _subject = null;
            _frame.Canvas.Clear(SKColors.Black);
        }
        _frame.Canvas.DrawPicture(frame.Picture);
    }

    public void Dispose()
    {
        _frame.Dispose();
        _behind.Dispose();
        NativeMemory.Free(_kept);
    }

    bool HasMoved(SKPoint3 view) =>
        MathF.Abs(view.X - _view.X) > Unseen || MathF.Abs(view.Y - _view.Y) > Unseen || MathF.Abs(view.Z / _view.Z - 1) * _width > Unseen;

    static SKSurface Open(SKImageInfo info, int top, nint pixels, int rowBytes)
    {
        var surface = SKSurface.Create(info, pixels, rowBytes);
        surface.Canvas.Translate(0, -top);
        return surface;
    }
}
