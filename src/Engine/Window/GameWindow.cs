using System.Diagnostics;
using System.Text;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>The native window: hands on what the player does, and shows each frame.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    /// <summary>Steps a second while there is nothing to see. Fewer would lose time: <see cref="Clock.LongestFrame"/>.</summary>
    const int MinimizedFrameRate = 10;

    static readonly SDL_Keymod Command = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;

    readonly GameLoop _loop;
    readonly SDL_Window* _window;
    readonly ICanvasTarget _target;
    readonly WindowPlace _place;
    bool _open = true;
    SKRect? _writingAt;

    /// <param name="memory">Keeps place, size and full screen for the next start; the owner saves it after <see cref="Run"/>.</param>
    public GameWindow(GameLoop loop, string title, int width = 1280, int height = 720, Preferences? memory = null)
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
            FollowWriting();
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

    /// <summary>The input method's list of signs opens beside the place where the player writes.</summary>
    void FollowWriting()
    {
        var at = _loop.Keys.WritingAt;
        if (at == _writingAt) return;
        if (at is { } place)
        {
            var density = SDL_GetWindowPixelDensity(_window);
            var area = new SDL_Rect { x = (int)(place.Left / density), y = (int)(place.Top / density), w = (int)(place.Width / density), h = (int)(place.Height / density) };
            SDL_SetTextInputArea(_window, &area, 0);
            if (_writingAt is null) SDL_StartTextInput(_window);
        }
        else SDL_StopTextInput(_window);
        _writingAt = at;
    }

    void ReadEvents()
    {
        SDL_Event now;
        while (SDL_PollEvent(&now)) Handle(now);
    }

    void Handle(in SDL_Event now)
    {
        var pointer = _loop.Pointer;
        var keys = _loop.Keys;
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
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveTo(now.motion.x, now.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when now.button.button == 1:
                MoveTo(now.button.x, now.button.y);
                pointer.Press();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when now.button.button == 1:
                MoveTo(now.button.x, now.button.y);
                pointer.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                pointer.Turn(now.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(now.key):
                if (!now.key.repeat) _loop.Screen.IsFull = !_loop.Screen.IsFull;
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                keys.Press(Translate(now.key.key), (now.key.mod & Command) != 0, (now.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                keys.Release(Translate(now.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                keys.Type(Text(now.text.text));
                keys.Composition = "";
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                keys.Composition = Text(now.edit.text);
                break;
        }
    }

    /// <summary>The mouse comes in window units, which on dense screens are larger than pixels.</summary>
    void MoveTo(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        _loop.Pointer.Move(x * density, y * density);
    }

    static bool IsFullScreenKey(in SDL_KeyboardEvent press) => press.key == SDL_Keycode.SDLK_F11
        || press.key is SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER && (press.mod & SDL_Keymod.SDL_KMOD_ALT) != 0;

    static string Text(byte* text) => text == null ? "" : Encoding.UTF8.GetString(System.Runtime.InteropServices.MemoryMarshal.CreateReadOnlySpanFromNullTerminated(text));

    static Key Translate(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_GRAVE => Key.BackQuote,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        _ => Key.Other,
    };
}
