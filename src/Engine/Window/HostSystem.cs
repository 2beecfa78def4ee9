using System.ComponentModel;
using System.Diagnostics;
using System.Net.Mail;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quellor.Engine.Window;

/// <summary>What the game asks of the system beside its window. Without a window these do nothing.</summary>
public static unsafe class HostSystem
{
    static bool HasVideo => SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0;

    /// <summary>Says whose window, sound and processes these are. Call it before the window is made.</summary>
    public static void Introduce(string name, string version, string identifier) => SDL_SetAppMetadata(name, version, identifier);

    /// <summary>Shows a page in the player's browser. Only web addresses are opened.</summary>
    public static bool OpenUrl(string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme is not ("http" or "https")) return false;
        return HasVideo && SDL_OpenURL(page.AbsoluteUri);
    }

    /// <summary>Opens a letter in the player's mail program, for them to finish and send. False where there is none.</summary>
    public static bool WriteMail(string address, string subject, string body) => MailLink(address, subject, body) is { } link && HasVideo && SDL_OpenURL(link);

    /// <summary>Nothing but one receiver, a subject and a text, whatever stands in them; none for what is no address.</summary>
    public static string? MailLink(string address, string subject, string body) =>
        MailAddress.TryCreate(address, out var receiver) && receiver.Address == address
            ? $"mailto:{Uri.EscapeDataString(receiver.User)}@{Uri.EscapeDataString(receiver.Host)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}"
            : null;

    /// <summary>What the player reads and where they live, as the system knows it, such as ("zh", "CN"); either may be empty.</summary>
    public static (string Language, string Country) Locale()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return ("", "");
        var first = count > 0 ? (Read(locales[0]->language), Read(locales[0]->country)) : ("", "");
        SDL_free(locales);
        return first;

        static string Read(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";
    }

    /// <summary>A plain box of the system, for when the game itself can't speak.</summary>
    public static void Tell(string title, string text)
    {
        if (!SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null)) Console.Error.WriteLine(text);
    }

    /// <summary>Whether the system has a simple way to show notes.</summary>
    public static bool CanNotify => OperatingSystem.IsLinux() || OperatingSystem.IsMacOS();

    /// <summary>A note at the edge of the desktop. Does nothing where it can't, as <see cref="CanNotify"/> tells.</summary>
    public static void Notify(string title, string text)
    {
        if (!CanNotify) return;
        // The texts are arguments of the script, never part of it.
        var (program, arguments) = OperatingSystem.IsMacOS()
            ? ("osascript", (string[])["-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run", title, text])
            : ("notify-send", ["--app-name=Quellor", "--", title, text]);
        try
        {
            using var note = Process.Start(new ProcessStartInfo(program, arguments) { UseShellExecute = false });
        }
        catch (Win32Exception)
        {
            Log.Debug(nameof(HostSystem), $"There is no {program} here");
        }
    }

    /// <summary>Lets the screen go dark while nobody touches anything, or not.</summary>
    public static void AllowScreenSaver(bool allow)
    {
        if (!HasVideo) return;
        if (allow) SDL_EnableScreenSaver();
        else SDL_DisableScreenSaver();
    }

    /// <summary>0 to 1; -1 where there is no battery or nothing is known of it.</summary>
    public static (float Level, bool IsCharging) Battery()
    {
        int percent;
        var state = SDL_GetPowerInfo(null, &percent);
        return (percent < 0 ? -1 : percent / 100f, state is SDL_PowerState.SDL_POWERSTATE_CHARGING or SDL_PowerState.SDL_POWERSTATE_CHARGED);
    }
}
