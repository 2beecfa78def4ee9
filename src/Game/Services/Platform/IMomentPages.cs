namespace Quellor.Game.Services.Platform;

/// <summary>Pages of news and players' posts beside the game.</summary>
public interface IMomentPages
{
    /// <summary>Whether there are any; without them nothing leads there.</summary>
    bool IsAvailable { get; }

    /// <summary>Tells codes and messages; see <see cref="TapMomentHelper"/>.</summary>
    void SetCallback(Action<int, string> callback);

    /// <summary>Asks for the number of unread notices, which comes through the callback.</summary>
    void FetchNotification();

    void Open();

    void Close();
}

/// <summary>A desktop without such pages: nothing to read, nothing to open.</summary>
public sealed class NoMomentPages : IMomentPages
{
    Action<int, string>? _callback;

    public bool IsAvailable => false;

    public void SetCallback(Action<int, string> callback) => _callback = callback;

    public void FetchNotification() => _callback?.Invoke(TapMomentHelper.NoticeSuccess, "0");

    public void Open() => _callback?.Invoke(TapMomentHelper.PageDisappeared, "");

    public void Close()
    {
    }
}
