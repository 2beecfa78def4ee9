using Quellor.Engine.Templates;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Game.Fishing;

public sealed class FishingScreens(IContentAccess contents) : IFishingScreens
{
    public void CoverMapChange(bool visible) => NavigationHelper.VisibleMapChangingTransition(visible);

    public void CoverSecretSeaChange(bool visible) => NavigationHelper.VisibleSecretSeaTransition(visible);

    public Task GoBackHomeAsync() => NavigationHelper.GoBackHomeAsync();

    public void OfferNextMap() => NavigationHelper.PushPopup(Popup.MapOpenPopup);

    public void OfferHelpAfterLoss()
    {
        if (Resources.Find($"View/{Popup.BattleFailedPopup}") is not null && contents.AccessibleContentsPage(ContentType.Shop) && NavigationHelper.IsTopMostView(Page.LobbyPage))
            NavigationHelper.PushPopup(Popup.BattleFailedPopup);
    }
}
