using SkiaSharp;

namespace Quellor.Game.Ui.Video;

/// <summary>Decodes the frames of an animated picture, quickest in their order. One thread at a time.</summary>
sealed class FilmReader : IDisposable
{
    readonly SKCodec _codec;
    /// <summary>Holds the frame decoded last; most frames only tell what has changed since.</summary>
    readonly SKBitmap _canvas;
    int _last = -1;

    public FilmReader(string file)
    {
        _codec = SKCodec.Create(file, out var result) ?? throw new InvalidDataException($"{Path.GetFileName(file)}: {result}");
        _canvas = new SKBitmap(new SKImageInfo(_codec.Info.Width, _codec.Info.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var end = 0.0;
        Ends = [.. _codec.FrameInfo.Select(frame => end += Math.Max(1, frame.Duration) / 1000.0)];
        if (Ends.Length == 0) throw new InvalidDataException($"{Path.GetFileName(file)} doesn't move.");
    }

    /// <summary>Of each frame, in seconds from the start.</summary>
    public double[] Ends { get; }

    public SKImage Read(int frame)
    {
        var isNext = _last >= 0 && frame == _last + 1;
        var result = _codec.GetPixels(_canvas.Info, _canvas.GetPixels(), new SKCodecOptions(frame, isNext ? _last : -1));
        _last = result == SKCodecResult.Success ? frame : -1;
        if (_last < 0) throw new InvalidDataException($"Frame {frame}: {result}");
        using var pixels = _canvas.PeekPixels();
        return SKImage.FromPixelCopy(pixels);
    }

    public void Dispose()
    {
        _codec.Dispose();
        _canvas.Dispose();
    }
}
