using System.Diagnostics;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SDL;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>The native window: hands on what the player does, and shows each frame.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>Steps a second while there is nothing to see. Fewer would lose time: <see cref="Clock.LongestFrame"/>.</summary>
    const int MinimizedFrameRate = 10;

    readonly GameLoop _loop;
    readonly SDL_Window* _window;
    readonly ICanvasTarget _target;
    readonly WindowPlace _place;
    readonly WindowInput _input;
    bool _open = true;

    /// <param name="memory">Keeps place, size and full screen for the next start; the owner saves it after <see cref="Run"/>.</param>
    public GameWindow(GameLoop loop, string title, int width = 1280, int height = 720, PrefsFacade? memory = null)
    {
        PictureMemory.GiveBack();
        _loop = loop;
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
        const SDL_WindowFlags flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        if (MayHaveCard)
        {
            _window = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            _target = TryGl(_window)!;
        }
        if (_target is null)
        {
            if (_window != null) SDL_DestroyWindow(_window);
            _window = SDL_CreateWindow(title, width, height, flags);
            if (_window == null) throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
            _target = new RasterTarget(_window);
        }
        loop.Screen.Ground = _target as IGround;
        SDL_SetWindowMinimumSize(_window, 640, 360);
        loop.Clipboard = new SystemClipboard();
        _place = new WindowPlace(_window, loop.Screen, memory);
        _place.Restore();
        _input = new WindowInput(_window, loop);
        Resize();
    }

    /// <summary>
    /// Linux shows graphics cards in these places. Without one, OpenGL would load an imitation only to be turned down: 60 MB, and a good
    /// part of the way to the first picture.
    /// </summary>
    static bool MayHaveCard => !OperatingSystem.IsLinux() || Array.Exists(["/dev/dri", "/dev/nvidiactl", "/dev/dxg", "/dev/mali0", "/dev/kgsl-3d0"], Path.Exists);

    /// <summary>Draw only each nth frame; the game itself goes on at full rate.</summary>
    public int DrawEvery { get; set; } = 1;

    /// <summary>Told after each frame: the seconds it took to step and draw, without the wait for the next one.</summary>
    public event Action<double>? FrameDone;

    public bool IsMinimized { get; private set; }

    /// <summary>True when the window was minimised, false when it came back.</summary>
    public event Action<bool>? BackgroundChanged;

    /// <summary>The player wants to leave. Without a listener the window closes.</summary>
    public event Action? CloseRequested;

    public void Close() => _open = false;

    public void SetIcon(string file) => WindowIcon.Show(_window, file);

    public void SetSize(int width, int height) => SDL_SetWindowSize(_window, width, height);

    /// <summary>Brings the window up with a picture in it. Until then nothing is to be seen.</summary>
    public void Open()
    {
        _loop.Step(0);
        // The first picture takes long, and what was drawn unseen may be lost: it is drawn again once the window is there.
        Draw();
        SDL_ShowWindow(_window);
        Draw();
    }

    public void Run()
    {
        if ((SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_HIDDEN) != 0) Open();
        var clock = Stopwatch.StartNew();
        var last = clock.Elapsed.TotalSeconds;
        while (_open)
        {
            ReadEvents();
            var now = clock.Elapsed.TotalSeconds;
            _loop.Step(now - last);
            last = now;
            _input.FollowWriting();
            _place.Follow();
            if (!IsMinimized && _loop.Clock.Frame % DrawEvery == 0) Draw();
            FrameDone?.Invoke(clock.Elapsed.TotalSeconds - now);
            Rest(1.0 / (IsMinimized ? MinimizedFrameRate : _loop.FrameRate) - (clock.Elapsed.TotalSeconds - now));
        }
        _place.Keep();
    }

    public void Dispose()
    {
        _loop.Screen.Ground = null;
        _target.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    void Rest(double seconds)
    {
        if (seconds < 0.0005) return;
        // Coming back isn't kept waiting.
        if (IsMinimized) SDL_WaitEventTimeout(null, (int)(seconds * 1000));
        // A precise delay would spend its last millisecond working.
        else SDL_DelayNS((ulong)(seconds * 1e9));
    }

    void Draw()
    {
        _loop.Screen.Draw(_target.Begin());
        _target.Show();
    }

    static GlTarget? TryGl(SDL_Window* window)
    {
        if (window == null) return null;
        try
        {
            return new GlTarget(window);
        }
        catch (Exception error)
        {
            Log.Warning(nameof(GameWindow), $"Drawing without OpenGL: {error.Message}");
            return null;
        }
    }

    void Resize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        _target.Resize(width, height);
        _loop.Screen.Resize(width, height);
    }

    void ReadEvents()
    {
        SDL_Event now;
        while (SDL_PollEvent(&now)) Handle(now);
    }

    void Handle(in SDL_Event now)
    {
        switch (now.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                if (CloseRequested is { } ask) ask();
                else Close();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Resize();
                _place.Changed();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED:
                _place.Changed();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN or SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                _place.FullChanged();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                IsMinimized = true;
                BackgroundChanged?.Invoke(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED when IsMinimized:
                IsMinimized = false;
                BackgroundChanged?.Invoke(false);
                break;
            default:
                _input.Handle(now);
                break;
        }
    }
}
