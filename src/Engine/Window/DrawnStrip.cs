using System.Numerics;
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
    object? _subject;
    Vector4 _places;
    bool _hasKept;

    public DrawnStrip(SKImageInfo info, int top, nint pixels, int rowBytes)
    {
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
            // While all moves, a kept ground would be of no use.
            var isKept = ground.Subject == _subject && !HasMoved(ground.Places);
            if (isTurn || !isKept || !_hasKept)
            {
                (_subject, _places) = (ground.Subject, ground.Places);
                (isKept ? _behind : _frame).Canvas.DrawPicture(ground.Picture);
            }
            if (isKept) NativeMemory.Copy(_kept, _pixels, _size);
            _hasKept = isKept;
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

    bool HasMoved(Vector4 places) => Vector4.GreaterThanAny(Vector4.Abs(places - _places), new(Unseen));

    static SKSurface Open(SKImageInfo info, int top, nint pixels, int rowBytes)
    {
        var surface = SKSurface.Create(info, pixels, rowBytes);
        surface.Canvas.Translate(0, -top);
        return surface;
    }
}
