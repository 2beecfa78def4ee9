using Quellor.Art.Book;
using Quellor.Engine.Loop;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>
/// What stands still on two open pages. It is painted piece by piece, one a frame: ten fish at once would halt the game.
/// </summary>
/// <param name="pieces">The first is the paper below all others.</param>
sealed class BookPainting(IReadOnlyList<(SKRect Area, Action<SKCanvas> Paint)> pieces) : IDisposable
{
    static readonly SKRect Both = SKRect.Union(OpenBook.Left, OpenBook.Right);

    readonly Queue<int> _stale = [];
    SKSurface? _surface;
    SKImage? _image;
    float _density;
    int _painted;

    /// <summary>Nothing is missing, though something may be out of date.</summary>
    public bool IsWhole => _painted == pieces.Count && _density == GameLoop.Current.Screen.Scale;

    /// <summary>A piece looks different now.</summary>
    public void Renew(int piece)
    {
        if (piece < _painted && !_stale.Contains(piece)) _stale.Enqueue(piece);
    }

    /// <returns>Whether there was anything to do.</returns>
    public bool PaintNext()
    {
        if (_surface is null || _density != GameLoop.Current.Screen.Scale) Begin();
        if (_painted < pieces.Count) Paint(_painted++, isNew: true);
        else if (_stale.TryDequeue(out var piece)) Paint(piece, isNew: false);
        else return false;
        return true;
    }

    /// <summary>On whole pixels, so that letters stay sharp.</summary>
    public void Draw(SKCanvas canvas)
    {
        var image = Finish();
        var place = canvas.TotalMatrix;
        canvas.ResetMatrix();
        canvas.DrawImage(image, MathF.Round(place.TransX + Both.Left * _density), MathF.Round(place.TransY + Both.Top * _density), SKSamplingOptions.Default);
        canvas.SetMatrix(place);
    }

    /// <summary>As it lies on the canvas, turned or pressed flat.</summary>
    public void DrawOn(SKCanvas canvas) => canvas.DrawImage(Finish(), Both, new SKSamplingOptions(SKFilterMode.Linear));

    public void Dispose()
    {
        _image?.Dispose();
        _surface?.Dispose();
        (_image, _surface) = (null, null);
    }

    void Begin()
    {
        Dispose();
        _density = GameLoop.Current.Screen.Scale;
        _surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(Both.Width * _density), (int)MathF.Ceiling(Both.Height * _density)));
        _surface.Canvas.Scale(_density);
        _surface.Canvas.Translate(-Both.Left, -Both.Top);
        _painted = 0;
        _stale.Clear();
    }

    void Paint(int piece, bool isNew)
    {
        _image?.Dispose();
        _image = null;
        var canvas = _surface!.Canvas;
        canvas.Save();
        if (!isNew)
        {
            canvas.ClipRect(pieces[piece].Area);
            pieces[0].Paint(canvas);
        }
        pieces[piece].Paint(canvas);
        canvas.Restore();
    }

    SKImage Finish()
    {
        while (!IsWhole) PaintNext();
        return _image ??= _surface!.Snapshot();
    }
}
