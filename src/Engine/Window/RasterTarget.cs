using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>Draws in main memory and hands the finished picture to the window, where there is no OpenGL.</summary>
sealed unsafe class RasterTarget : ICanvasTarget
{
    readonly SDL_Renderer* _renderer;
    SDL_Texture* _texture;
    SKSurface? _surface;

    public RasterTarget(SDL_Window* window)
    {
        _renderer = SDL_CreateRenderer(window, (byte*)null);
        if (_renderer == null) throw new InvalidOperationException($"No picture can be shown: {SDL_GetError()}");
    }

    public void Resize(int width, int height)
    {
        _surface?.Dispose();
        if (_texture != null) SDL_DestroyTexture(_texture);
        _surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        // Skia is many times quicker in the order of colours that it was built for.
        var format = SKImageInfo.PlatformColorType == SKColorType.Bgra8888 ? SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 : SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        _texture = SDL_CreateTexture(_renderer, format, SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING, width, height);
    }

    public SKCanvas Begin()
    {
        var canvas = _surface!.Canvas;
        canvas.Clear(SKColors.Black);
        return canvas;
    }

    public void Show()
    {
        using var pixels = _surface!.PeekPixels();
        SDL_UpdateTexture(_texture, null, pixels.GetPixels(), pixels.RowBytes);
        SDL_RenderTexture(_renderer, _texture, null, null);
        SDL_RenderPresent(_renderer);
    }

    public void Dispose()
    {
        _surface?.Dispose();
        if (_texture != null) SDL_DestroyTexture(_texture);
        SDL_DestroyRenderer(_renderer);
    }
}
