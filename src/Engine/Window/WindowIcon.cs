using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>The small picture by which the desktop shows a window.</summary>
static unsafe class WindowIcon
{
    /// <summary>A desktop without such pictures, or a missing one, does no harm.</summary>
    public static void Show(SDL_Window* window, string file)
    {
        using var picture = SKBitmap.Decode(file, new SKImageInfo(256, 256, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        if (picture is null) return;
        var surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, picture.GetPixels(), picture.RowBytes);
        if (surface == null) return;
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
