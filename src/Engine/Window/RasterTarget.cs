using System.Numerics;
using Quellor.Engine.Ui;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>
/// Draws in main memory, right into the picture that the window shows, where there is no graphics card. The frame is noted down
/// first; then several processors draw a strip of it each.
/// </summary>
sealed unsafe class RasterTarget : ICanvasTarget, IGround
{
    /// <summary>More would wait for the same memory: they take longer together and are done no sooner.</summary>
    const int MostProcessors = 6;

    readonly SDL_Window* _window;
    readonly SKPictureRecorder _recorder = new(), _groundRecorder = new();
    readonly StripCrew _crew = new(Math.Min(Environment.ProcessorCount, MostProcessors));
    /// <summary>The window's own picture, and the one drawn on: the same where both are of a kind.</summary>
    SDL_Surface* _shown, _drawn;
    nint _pixels;
    (object Subject, Vector4 Places)? _ground;

    public RasterTarget(SDL_Window* window)
    {
        _window = window;
        // Else the window shows the picture by the imitation of a graphics card, which costs half as much again as drawing it.
        // Other systems have no way without one.
        if (SDL_GetCurrentVideoDriver() is "x11" or "windows") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        if (SDL_GetWindowSurface(window) == null) throw new InvalidOperationException($"No picture can be shown: {SDL_GetError()}");
    }

    /// <summary>The window has a new picture then, which is found with the next frame.</summary>
    public void Resize(int width, int height) { }

    public SKCanvas Begin()
    {
        var shown = SDL_GetWindowSurface(_window);
        if (shown != null && (shown != _shown || shown->pixels != _pixels)) Take(shown);
        // The tree finds what lies in a strip.
        return _recorder.BeginRecording(Area, useRTree: true);
    }

    SKCanvas IGround.Begin(SKCanvas frame, object subject, Vector4 places)
    {
        _ground = (subject, places);
        var canvas = _groundRecorder.BeginRecording(Area, useRTree: true);
        canvas.SetMatrix(frame.TotalMatrix);
        return canvas;
    }

    public void Show()
    {
        using (var frame = _recorder.EndRecording())
        using (var behind = _ground is null ? null : _groundRecorder.EndRecording())
            _crew.Draw(new(frame, _ground is { } ground ? new(behind!, ground.Subject, ground.Places) : null));
        _ground = null;
        if (_drawn != _shown) SDL_BlitSurface(_drawn, null, _shown, null);
        SDL_UpdateWindowSurface(_window);
    }

    SKRect Area => new(0, 0, _drawn->w, _drawn->h);

    public void Dispose()
    {
        _crew.Dispose();
        _recorder.Dispose();
        _groundRecorder.Dispose();
        if (_drawn != _shown) SDL_DestroySurface(_drawn);
    }

    void Take(SDL_Surface* shown)
    {
        if (_drawn != _shown) SDL_DestroySurface(_drawn);
        _shown = shown;
        _pixels = shown->pixels;
        // Skia is many times quicker in the order of colours that it was built for.
        var isBgra = SKImageInfo.PlatformColorType == SKColorType.Bgra8888;
        var format = isBgra ? SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 : SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888;
        var withAlpha = isBgra ? SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 : SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        _drawn = shown->format == format || shown->format == withAlpha ? shown : SDL_CreateSurface(shown->w, shown->h, format);
        _crew.Share(new SKImageInfo(_drawn->w, _drawn->h, SKImageInfo.PlatformColorType, SKAlphaType.Opaque), _drawn->pixels, _drawn->pitch);
    }
}
