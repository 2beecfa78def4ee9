/*
 * Puts one set of pages behind static calls and follows them through a single callback.
 * SetCallback has to come first, or OnMessage hears nothing; it turns codes into muting, unmuting
 * or a new unread count.
 */
using System.Globalization;
using Quellor.Engine;
using Quellor.Game.App.Sounds;

namespace Quellor.Game.Services.Platform;

/// <summary>Opens the news pages, keeps the game quiet meanwhile, and counts what is unread.</summary>
public static class TapMomentHelper
{
    public const int NoticeSuccess = 20000;
    public const int PageAppeared = 30000;
    public const int PageDisappeared = 30100;

    static IMomentPages _pages = new NoMomentPages();
    static int _unread;

    public static bool IsAvailable => _pages.IsAvailable;

    public static void SetCallback(IMomentPages? pages = null)
    {
        _pages = pages ?? _pages;
        _pages.SetCallback(OnMessage);
    }

    public static int GetMsgCount() => _unread;

    public static void FetchNotification() => _pages.FetchNotification();

    public static void DirectlyOpen()
    {
        // Muted before opening, since pages may answer within Open: NoMomentPages reports
        // PageDisappeared there, and muting afterwards would come too late for that unmute.
        AudioHelper.MuteAll();
        _pages.Open();
    }

    public static void Close()
    {
        AudioHelper.UnmuteAll();
        _pages.Close();
    }

    static void OnMessage(int code, string message)
    {
        Log.Debug("TapMomentHelper", $"{code}---{message}");
        // A notice whose text isn't plain digits, such as "-1", matches no case and leaves the
        // count as it was.
        switch (code)
        {
            // The latest count, not a sum: what has been read goes away.
            case NoticeSuccess when int.TryParse(message, NumberStyles.None, CultureInfo.InvariantCulture, out var unread):
                _unread = unread;
                break;
            case PageAppeared:
                AudioHelper.MuteAll();
                break;
            case PageDisappeared:
                AudioHelper.UnmuteAll();
                break;
        }
    }
}
