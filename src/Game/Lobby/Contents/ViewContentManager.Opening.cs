/*
 * Opens a content's screen by its page type, as a page, a popup or the panel beside the game, and
 * keeps SidePopupState true to what is shown. TryOpenContent is the way in: it turns down closed
 * and expired contents, lets one opening run at a time, and hands over to OpenAsync or
 * OpenSidePopupAsync. Both return true only when a new view was pushed, and only that is counted
 * as a visit. The lobby's buttons watch SidePopupState.IsActivated, so the order in which the
 * state is written matters.
 */
using System.Globalization;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Player.Views;
using R3;

namespace Quellor.Game.Lobby.Contents;

// Pages cover the game, popups lie over it; of the panels beside it one is open at a time.
public sealed partial class ViewContentManager : ISidePopupHost
{
    [Inject] readonly ITrackingManageable _behaviourTrackingManager = null!;
    bool _onProcessing;

    public SidePopupState SidePopupState { get; } = new();

    /// <summary>A screen is on its way. Between the one that goes and the one that comes, the lobby lies on top for a moment.</summary>
    public bool IsOpening => _onProcessing;

    /// <param name="willBeCloseAtSamePopupOpened">Pressing the button of the panel that is open closes it.</param>
    public async Task TryOpenContent(
        ContentType contentType, Parameters? parameters = null, bool willBeCloseAtSamePopupOpened = false,
        Action<ViewController?>? onSameViewOpenedAction = null, Action? doNotAccessibleAction = null)
    {
        // The page of a trip is nothing without its ship: one sets sail in the harbour.
        if (LobbyDoors.DoorOf(contentType) == ContentType.SecretSea) contentType = ContentType.SecretSea;
        var pageType = GetContent(contentType).ContentPageType;
        // Closed comes before expired, so a content that is both only triggers the callback and
        // shows no toast.
        if (!GetOpenState(contentType))
        {
            doNotAccessibleAction?.Invoke();
            return;
        }
        if (HasExpired(contentType))
        {
            NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_EVENT_END"));
            return;
        }
        // A call during another opening is dropped, not queued. The flag is set before the first
        // await, so no second call slips in between.
        if (_onProcessing) return;
        _onProcessing = true;
        try
        {
            var viewName = ViewNameOf(contentType);
            var opened = pageType == ContentPageType.SidePopup
                ? await OpenSidePopupAsync(viewName, parameters, willBeCloseAtSamePopupOpened, onSameViewOpenedAction)
                : await OpenAsync(pageType, viewName, parameters, onSameViewOpenedAction);
            // ContentOpenNews looks up OpenUi under the same kind of key and leaves out contents
            // with a count above zero.
            if (opened) _behaviourTrackingManager.AddBehaviourValue(TrackingType.OpenUi, ((int)contentType).ToString(CultureInfo.InvariantCulture), 1);
        }
        finally
        {
            // If this were skipped after an exception, later openings would be dropped and
            // ContentOpenNews would hold back its news.
            _onProcessing = false;
        }
    }

    /// <summary>
    /// Both tests are needed: CloseSidePopup leaves the name standing, so the name alone would
    /// still match a closed panel.
    /// </summary>
    public bool IsSidePopupOf(ContentType contentType) => SidePopupState.IsActivated.Value && SidePopupState.ContentPopupName == ViewNameOf(contentType);

    /// <summary>
    /// Resets the state only; taking the view off the screen is up to the caller.
    /// </summary>
    public void CloseSidePopup()
    {
        SidePopupState.PopupBase = null;
        SidePopupState.IsActivated.Value = false;
    }

    public void TryCloseCurrentSidePopup()
    {
        if (!SidePopupState.IsActivated.Value) return;
        NavigationHelper.Pop().Forget();
        CloseSidePopup();
    }

    public void PushAndRelease(Popup popup, Parameters? parameters, ContentLayer releaseLayer)
    {
        NavigationHelper.PushPopupAsync(popup, parameters, releaseLayer).Forget();
        // Side panels are pushed as popups too, so releasing that layer also ends the panel's
        // state, without a Pop of its own.
        if (releaseLayer == ContentLayer.Popup) CloseSidePopup();
    }

    /// <summary>
    /// Content and page type joined: Shop with the type Page gives "ShopPage". Navigation looks
    /// views up by this name, so renaming a member of either enum changes which view is asked for.
    /// </summary>
    string ViewNameOf(ContentType contentType) => $"{contentType}{GetContent(contentType).ContentPageType}";

    async Task<bool> OpenAsync(ContentPageType pageType, string viewName, Parameters? parameters, Action<ViewController?>? onSameViewOpenedAction)
    {
        // A page covers the game, so the panel beside it goes first; a popup leaves it standing.
        if (pageType == ContentPageType.Page) TryCloseCurrentSidePopup();
        if (NavigationHelper.IsTopMostView(viewName))
        {
            onSameViewOpenedAction?.Invoke(NavigationHelper.GetViewController<ViewController>(viewName));
            return false;
        }
        if (pageType == ContentPageType.Page) await NavigationHelper.PushPageAsync(viewName, parameters);
        else await NavigationHelper.PushPopupAsync(viewName, parameters);
        return true;
    }

    async Task<bool> OpenSidePopupAsync(string viewName, Parameters? parameters, bool closesSame, Action<ViewController?>? onSameViewOpenedAction)
    {
        if (SidePopupState.IsActivated.Value && SidePopupState.ContentPopupName == viewName)
        {
            if (closesSame)
            {
                // Closed before the await, so the button loses its mark at once and not only when
                // the Pop has ended.
                CloseSidePopup();
                await NavigationHelper.Pop();
            }
            else onSameViewOpenedAction?.Invoke(SidePopupState.PopupBase);
            return false;
        }
        if (SidePopupState.IsActivated.Value)
        {
            // Cleared before the Pop, so the old panel's handler below no longer finds its own
            // view and doesn't close the state; IsActivated stays true throughout the exchange.
            SidePopupState.PopupBase = null;
            await NavigationHelper.Pop();
        }
        // Set before the signal, because the buttons read the name while they handle it.
        SidePopupState.ContentPopupName = viewName;
        SidePopupState.IsActivated.OnNext(true); // also when only the name has changed
        try
        {
            var view = await NavigationHelper.PushPopupAsync(viewName, parameters);
            SidePopupState.PopupBase = view;
            // However it is closed, nothing stands beside the game afterwards.
            view?.OnPopAsObservable().Subscribe(_ =>
            {
                // A former panel that is popped late must not close the state of its successor.
                if (SidePopupState.PopupBase == view) CloseSidePopup();
            });
            return true;
        }
        catch
        {
            // The state was set active before the push, so a failed push would leave a button
            // marked for a panel that never came.
            CloseSidePopup();
            throw;
        }
    }
}
