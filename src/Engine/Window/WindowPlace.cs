using System.Diagnostics;
using Quellor.Engine.Ui;
using SDL;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>Where the window is, how large, and whether it fills the screen; remembered from one start to the next.</summary>
/// <param name="memory">Null for a window that always opens the same way.</param>
sealed unsafe class WindowPlace(SDL_Window* window, Screen screen, PrefsFacade? memory)
{
    const string Key = "Window";
    /// <summary>A window that has just been maximised may tell of its new size first.</summary>
    const double SettleSeconds = 0.3;
    /// <summary>So much of the window must lie on a screen, in its units, for the player to get hold of it.</summary>
    const int Handle = 100;

    const SDL_WindowFlags Unusual = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;

    readonly Stopwatch _sinceChange = new();
    bool _isFull;

    /// <summary>Before the window is first seen.</summary>
    public void Restore()
    {
        if (memory is null) return;
        var place = new SDL_Rect { x = memory.GetInt(Key + "X"), y = memory.GetInt(Key + "Y"), w = memory.GetInt(Key + "Width"), h = memory.GetInt(Key + "Height") };
        if (place is { w: > 0, h: > 0 })
        {
            SDL_SetWindowSize(window, place.w, place.h);
            // The screen it lay on may be gone.
            if (IsWithinReach(place)) SDL_SetWindowPosition(window, place.x, place.y);
        }
        if (memory.GetInt(Key + "Maximized") != 0) SDL_MaximizeWindow(window);
        screen.IsFull = memory.GetInt(Key + "Full") != 0;
        Follow();
        SDL_SyncWindow(window);
    }

    /// <summary>The window was moved or has another size.</summary>
    public void Changed() => _sinceChange.Restart();

    /// <summary>The system has changed it, perhaps by itself.</summary>
    public void FullChanged() => screen.IsFull = _isFull = Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    /// <summary>Called in each frame: does what the player has chosen, and notes where the window has come to rest.</summary>
    public void Follow()
    {
        if (screen.IsFull != _isFull)
        {
            _isFull = screen.IsFull;
            if (!SDL_SetWindowFullscreen(window, _isFull)) Log.Warning(nameof(WindowPlace), SDL_GetError());
        }
        if (_sinceChange.IsRunning && _sinceChange.Elapsed.TotalSeconds > SettleSeconds) Note();
    }

    /// <summary>For the end of the game. Writing to the disk is the owner's part.</summary>
    public void Keep()
    {
        if (_sinceChange.IsRunning) Note();
        memory?.SetInt(Key + "Full", screen.IsFull ? 1 : 0);
        if (!Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN)) memory?.SetInt(Key + "Maximized", Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) ? 1 : 0);
    }

    void Note()
    {
        _sinceChange.Reset();
        if (memory is null || (SDL_GetWindowFlags(window) & Unusual) != 0) return;
        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        memory.SetInt(Key + "X", x);
        memory.SetInt(Key + "Y", y);
        memory.SetInt(Key + "Width", width);
        memory.SetInt(Key + "Height", height);
    }

    bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    static bool IsWithinReach(in SDL_Rect place)
    {
        using var displays = SDL_GetDisplays();
        for (var i = 0; i < (displays?.Count ?? 0); i++)
        {
            SDL_Rect room;
            if (!SDL_GetDisplayUsableBounds(displays![i], &room)) continue;
            var across = Math.Min(place.x + place.w, room.x + room.w) - Math.Max(place.x, room.x);
            // By its upper edge it is moved.
            if (across >= Handle && place.y >= room.y && place.y <= room.y + room.h - Handle) return true;
        }
        return false;
    }
}
