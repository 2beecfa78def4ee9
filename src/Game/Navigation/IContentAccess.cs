using Quellor.Game.MasterData;
using R3;

namespace Quellor.Game.Navigation;

/// <summary>Which contents are open, which have something to take, and the way into each.</summary>
public interface IContentAccess
{
    /// <summary>Tells each content when it opens.</summary>
    Observable<ContentType> OpenedContents { get; }

    bool AccessibleContentsPage(ContentType contentType);

    ReadOnlyReactiveProperty<bool> OnChangeOpenStateObservable(ContentType contentType);

    /// <summary>Whether the game has a screen for it at all.</summary>
    bool HasView(ContentType contentType);

    /// <summary>What a closed content still needs, in a sentence.</summary>
    string GetLockMessage(ContentType contentType);

    /// <summary>The red dot.</summary>
    void SetNotificationState(ContentType contentType, bool active);

    /// <summary>False once the player has asked not to see the popup again today.</summary>
    bool MayShowToday(Popup popup);

    void AddDontShowPopupList(Popup popup);

    /// <param name="willBeCloseAtSamePopupOpened">Pressing the button of the panel that is open closes it.</param>
    Task TryOpenContent(
        ContentType contentType, Parameters? parameters = null, bool willBeCloseAtSamePopupOpened = false,
        Action<ViewController?>? onSameViewOpenedAction = null, Action? doNotAccessibleAction = null);

    void PushAndRelease(Popup popup, Parameters? parameters, ContentLayer releaseLayer);
}
