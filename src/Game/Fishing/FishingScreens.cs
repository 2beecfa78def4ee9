/*
 * Carries out what the fishing asks of pages and popups, mostly through NavigationHelper. The
 * offer of the next map may wait in the background until the sea is in sight, whereas help after a
 * loss is shown at once or not at all. Dispose cancels an offer that still waits.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App.Texts;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;

namespace Quellor.Game.Fishing;

public sealed class FishingScreens(IContentAccess contents, Interruptions interruptions) : IFishingScreens, IDisposable
{
    readonly CancellationTokenSource _life = new();
    bool _isOffering;

    /// <summary>Nothing but a panel beside the game.</summary>
    static bool IsSeaInSight => NavigationHelper.IsTopMostView(Page.LobbyPage)
        || SingleNavigation.Instance?.GetTopViewName().EndsWith(nameof(ContentPageType.SidePopup), StringComparison.Ordinal) == true;

    public void Dispose() => _life.Cancel();

    public bool IsCovered => SingleNavigation.Instance is { IsSeaCovered: true };

    public void CoverMapChange(bool visible) => NavigationHelper.VisibleMapChangingTransition(visible);

    public void CoverSecretSeaChange(bool visible) => NavigationHelper.VisibleSecretSeaTransition(visible);

    public Task GoBackHomeAsync() => NavigationHelper.ReturnHomeAsync();

    /// <summary>In place of the panel that is open. Whoever is busy elsewhere hears of it once back at sea.</summary>
    public void OfferNextMap()
    {
        // Requests that come while one is waiting are dropped, so a single popup appears however
        // often the next map is offered.
        if (!_isOffering) OfferNextMapAsync().Forget();
    }

    public void RemindOfNextMap(Map map) =>
        NavigationHelper.PushToastMessage(LocalizeHelper.FromDescription("DESC_SEA_WAITS", LocalizeHelper.FromName(map.NameIndex)), duration: 3);

    public void OfferHelpAfterLoss()
    {
        // The lobby itself must be on top; unlike the map offer, a side popup is enough to prevent
        // this one. NoteHelp is reached only when the popup really follows.
        if (!interruptions.MayHelp || !contents.AccessibleContentsPage(ContentType.Shop) || !NavigationHelper.IsTopMostView(Page.LobbyPage)) return;
        interruptions.NoteHelp();
        NavigationHelper.PushPopup(Popup.BattleFailedPopup);
    }

    async Task OfferNextMapAsync()
    {
        _isOffering = true;
        await Frame.Until(static () => IsSeaInSight, _life.Token);
        // Cleared before the popup is pushed, so that a later offer can wait anew.
        _isOffering = false;
        contents.PushAndRelease(Popup.MapOpenPopup, null, ContentLayer.Popup);
    }
}
