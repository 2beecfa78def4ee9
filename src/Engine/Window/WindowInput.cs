using System.Text;
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>Hands on what mouse, keyboard and input method say.</summary>
sealed unsafe class WindowInput(SDL_Window* window, GameLoop loop)
{
    static readonly SDL_Keymod Command = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;

    SKRect? _writingAt;

    public void Handle(in SDL_Event now)
    {
        switch (now.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MoveTo(now.motion.x, now.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when now.button.button == 1:
                MoveTo(now.button.x, now.button.y);
                loop.Pointer.Press();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when now.button.button == 1:
                MoveTo(now.button.x, now.button.y);
                loop.Pointer.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                loop.Pointer.Turn(now.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(now.key):
                if (!now.key.repeat) loop.Screen.IsFull = !loop.Screen.IsFull;
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                loop.Keys.Press(Translate(now.key.key), (now.key.mod & Command) != 0, (now.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                loop.Keys.Release(Translate(now.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                loop.Keys.Type(Text(now.text.text));
                loop.Keys.Composition = "";
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                loop.Keys.Composition = Text(now.edit.text);
                break;
        }
    }

    /// <summary>The input method's list of signs opens beside the place where the player writes.</summary>
    public void FollowWriting()
    {
        var at = loop.Keys.WritingAt;
        if (at == _writingAt) return;
        if (at is { } place)
        {
            var density = SDL_GetWindowPixelDensity(window);
            var area = new SDL_Rect { x = (int)(place.Left / density), y = (int)(place.Top / density), w = (int)(place.Width / density), h = (int)(place.Height / density) };
            SDL_SetTextInputArea(window, &area, 0);
            if (_writingAt is null) SDL_StartTextInput(window);
        }
        else SDL_StopTextInput(window);
        _writingAt = at;
    }

    /// <summary>The mouse comes in window units, which on dense screens are larger than pixels.</summary>
    void MoveTo(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        loop.Pointer.Move(x * density, y * density);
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
