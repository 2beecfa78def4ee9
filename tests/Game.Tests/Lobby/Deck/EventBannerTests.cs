/*
 * Checks that an event banner named on the lobby page stays hidden during the tutorial, shows when
 * the tutorial ends, and leads to the star coin tab of the shop. The test ends the lessons by
 * hand, then presses the banner's own button. With an empty key no banner may appear, and the test
 * stops there.
 */
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Activities;
using Quellor.Game.Shop.Stall;
using Quellor.Game.Tests.Tutorial;
using Quellor.Game.Tutorial;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Tests.Lobby.Deck;

public sealed class EventBannerTests
{
    [Theory]
    [InlineData("")]
    [InlineData("market")]
    public void A_banner_waits_for_the_end_of_the_lessons_and_leads_to_the_star_coins(string banner)
    {
        using var player = new Newcomer(3);
        player.Loop.Run(3);
        NavigationHelper.GetViewController<LobbyPageController>(Page.LobbyPage)!.EventBannerKey = banner;
        Assert.Null(NavigationHelper.GetViewController<EventBannerPopupController>(Popup.EventBannerPopup));
        player.Get<ViewContentManager>().SetOpenState(ContentType.Shop, true);
        // The flag falls before the message goes out, so whoever hears the message already finds
        // the lessons over.
        TutorialViewModel.InTutorial = false;
        TutorialViewModel.EndTutorialMsg.OnNext(default);
        player.Loop.Run(1);
        var popup = NavigationHelper.GetViewController<EventBannerPopupController>(Popup.EventBannerPopup);
        Assert.Equal(banner.Length > 0, popup is not null);
        if (popup is null) return;

        var buttons = new List<PaperButton>();
        popup.GetAllInChildren(buttons);
        // The close button is left out, as pressing it would shut the banner without leading to
        // the shop.
        buttons.FindLast(static button => button is not CloseButton)!.Submit();
        player.Loop.Run(2);
        Assert.True(player.Navigation.IsTopMostView("ShopPage"));
        Assert.Equal(ShopTab.VeskoCoin, player.Navigation.GetInChildren<ShopPageController>()!.Tab);
    }
}
