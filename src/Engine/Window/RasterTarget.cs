using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>
/// Draws in main memory and hands the finished picture to the window, where there is no graphics card. The frame is noted down
/// first; then several processors draw a strip of it each.
/// </summary>
sealed unsafe class RasterTarget : ICanvasTarget
{
    static readonly int Strips = Math.Clamp(Environment.ProcessorCount, 1, 8);

    readonly SDL_Renderer* _renderer;
    readonly SKPictureRecorder _recorder = new();
    readonly SKSurface[] _strips = new SKSurface[Strips];
    SDL_Texture* _texture;
    SKBitmap? _pixels;

    public RasterTarget(SDL_Window* window)
    {
        // Else the window shows the picture by the imitation of a graphics card, which costs half as much again as drawing it.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        _renderer = SDL_CreateRenderer(window, SDL_SOFTWARE_RENDERER);
        if (_renderer == null) _renderer = SDL_CreateRenderer(window, (byte*)null);
        if (_renderer == null) throw new InvalidOperationException($"No picture can be shown: {SDL_GetError()}");
    }

    public void Resize(int width, int height)
    {
        Free();
        // Skia is many times quicker in the order of colours that it was built for.
        _pixels = new SKBitmap(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        for (var i = 0; i < Strips; i++)
        {
            var (top, bottom) = (height * i / Strips, height * (i + 1) / Strips);
            _strips[i] = SKSurface.Create(_pixels.Info.WithSize(width, bottom - top), _pixels.GetPixels() + top * _pixels.RowBytes, _pixels.RowBytes);
            _strips[i].Canvas.Translate(0, -top);
        }
        var format = SKImageInfo.PlatformColorType == SKColorType.Bgra8888 ? SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 : SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        _texture = SDL_CreateTexture(_renderer, format, SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING, width, height);
    }

    public SKCanvas Begin()
    {
        var canvas = _recorder.BeginRecording(_pixels!.Info.Rect);
        canvas.Clear(SKColors.Black);
        return canvas;
    }

    public void Show()
    {
        using var frame = _recorder.EndRecording();
        Parallel.For(0, Strips, i => _strips[i].Canvas.DrawPicture(frame));
        SDL_UpdateTexture(_texture, null, _pixels!.GetPixels(), _pixels.RowBytes);
        SDL_RenderTexture(_renderer, _texture, null, null);
        SDL_RenderPresent(_renderer);
    }

    public void Dispose()
    {
        Free();
        _recorder.Dispose();
        SDL_DestroyRenderer(_renderer);
    }

    void Free()
    {
        foreach (var strip in _strips) strip?.Dispose();
        _pixels?.Dispose();
        if (_texture != null) SDL_DestroyTexture(_texture);
    }
}
