using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>Draws with the graphics card.</summary>
sealed unsafe class GlTarget : ICanvasTarget
{
    const uint Rgba8 = 0x8058, RendererName = 0x1F01;
    const long CacheBytes = 256L << 20;

    /// <summary>What an OpenGL that works without a graphics card calls itself.</summary>
    static readonly string[] Imitations = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _gl;
    readonly GRContext _context;
    GRBackendRenderTarget? _back;
    SKSurface? _surface;

    public GlTarget(SDL_Window* window)
    {
        _window = window;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        _gl = SDL_GL_CreateContext(window);
        if (_gl == null) throw new InvalidOperationException(SDL_GetError());
        try
        {
            // Drawing in main memory takes far less work and memory then.
            if (Imitations.Any(Renderer().Contains)) throw new InvalidOperationException($"{Renderer()} is no graphics card");
            SDL_GL_SetSwapInterval(1);
            // Without a loader function: with one, creation crashes on GLX.
            var face = GRGlInterface.Create() ?? throw new InvalidOperationException("no usable OpenGL");
            _context = GRContext.CreateGl(face) ?? throw new InvalidOperationException("no usable OpenGL context");
        }
        catch
        {
            SDL_GL_DestroyContext(_gl);
            throw;
        }
        _context.SetResourceCacheLimit(CacheBytes);
    }

    public void Resize(int width, int height)
    {
        _surface?.Dispose();
        _back?.Dispose();
        _back = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        _surface = SKSurface.Create(_context, _back, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new InvalidOperationException("OpenGL gives no surface to draw on");
    }

    public SKCanvas Begin()
    {
        var canvas = _surface!.Canvas;
        canvas.Clear(SKColors.Black);
        return canvas;
    }

    public void Show()
    {
        _context.Flush();
        SDL_GL_SwapWindow(_window);
    }

    public void Dispose()
    {
        _surface?.Dispose();
        _back?.Dispose();
        _context.Dispose();
        SDL_GL_DestroyContext(_gl);
    }

    static string Renderer()
    {
        var ask = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        return ask == null ? "" : Marshal.PtrToStringUTF8((nint)ask(RendererName)) ?? "";
    }
}
