using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;

namespace Quellor.Game.Fishing;

public sealed class FishingScreens(IContentAccess contents, Interruptions interruptions) : IFishingScreens
{
    public void CoverMapChange(bool visible) => NavigationHelper.VisibleMapChangingTransition(visible);

    public void CoverSecretSeaChange(bool visible) => NavigationHelper.VisibleSecretSeaTransition(visible);

    public Task GoBackHomeAsync() => NavigationHelper.ReturnHomeAsync();

    /// <summary>In place of whatever panel or popup is open.</summary>
    public void OfferNextMap() => contents.PushAndRelease(Popup.MapOpenPopup, null, ContentLayer.Popup);

    public void OfferHelpAfterLoss()
    {
        if (!interruptions.MayCome || !contents.AccessibleContentsPage(ContentType.Shop) || !NavigationHelper.IsTopMostView(Page.LobbyPage)) return;
        interruptions.Note();
        NavigationHelper.PushPopup(Popup.BattleFailedPopup);
    }
}
