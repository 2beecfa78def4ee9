using Quellor.Engine.Templates;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Fishing;

public sealed class FishingScreens(IContentAccess contents) : IFishingScreens
{
    public void CoverMapChange(bool visible) => NavigationHelper.VisibleMapChangingTransition(visible);

    public void CoverSecretSeaChange(bool visible) => NavigationHelper.VisibleSecretSeaTransition(visible);

    public Task GoBackHomeAsync() => NavigationHelper.GoBackHomeAsync();

    /// <summary>In place of whatever panel or popup is open.</summary>
    public void OfferNextMap() => contents.PushAndRelease(Popup.MapOpenPopup, null, ContentLayer.Popup);

    public void OfferHelpAfterLoss()
    {
        if (Resources.Find($"View/{Popup.BattleFailedPopup}") is not null && contents.AccessibleContentsPage(ContentType.Shop) && NavigationHelper.IsTopMostView(Page.LobbyPage))
            NavigationHelper.PushPopup(Popup.BattleFailedPopup);
    }
}
