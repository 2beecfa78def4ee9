/*
 * Runs the draw page and the popups for new things over an empty lobby, driven by simulated time,
 * clicks and the back key. The constructor registers the views, adds the navigation to the visit's
 * loop and pushes the lobby; each test then opens its view or button and runs the loop for
 * animations and repeated draws to happen. Coins are the measure of how many draws took place, and
 * the name of the top view tells whether a popup has closed.
 */
using Quellor.Engine.Loop;
using Quellor.Game.App;
using Quellor.Game.Growth;
using Quellor.Game.Growth.Artifacts;
using Quellor.Game.Growth.Avatars;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tests.Lobby;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Growth;

/// <summary>What a player has just got, shown over the game.</summary>
public sealed class RewardPopupTests : IDisposable
{
    readonly Visit _visit = new();
    readonly SingleNavigation _navigation;

    public RewardPopupTests()
    {
        GrowthViews.Register();
        ShopViews.Register();
        _navigation = Screens.Add(_visit.Loop, name => name == nameof(Page.LobbyPage) ? new Lobby() : Screens.Make(name, _visit.Scene));
        _visit.Loop.Step(0);
        NavigationHelper.PushPage(Page.LobbyPage);
        _visit.Loop.Run(1);
    }

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void Bottles_go_on_opening_until_the_player_stops_them_or_the_coins_run_out()
    {
        var model = _visit.Get<GachaViewModel>().GetGachaInfo(GachaType.Rod);
        var (purse, price) = (_visit.Get<ItemViewModel>(), model.Options[model.RepeatedOption].Price);
        // Takes off what the player already has, so the purse holds exactly four rounds and 7
        // coins over.
        purse.VariateCurrency(CurrencyType.VeskoCoin, 4 * price + 7 - _visit.Coins);
        _navigation.PushAsync<ViewController>(new Configuration.Builder().SetName("GachaPage").SetLayer(ContentLayer.Page).Build()).Forget();
        _visit.Loop.Run(1);
        var page = NavigationHelper.GetViewController<GachaPageController>("GachaPage")!;

        page.Repeat();
        _visit.Loop.Run(1.5);
        // The back key stops the repeating. Two rounds were paid by then, and five more seconds
        // must not start a third.
        NavigationHelper.BackKey();
        _visit.Loop.Run(5);
        Assert.Equal(2 * price + 7, _visit.Coins);
        Assert.True(page.TabButtons.Interactable);

        page.Repeat();
        // Nobody stops it this time: the two rounds left are paid, and the last 7 coins do not buy
        // another.
        _visit.Loop.Run(10);
        Assert.Equal(7, _visit.Coins);
        Assert.True(page.TabButtons.Interactable);
    }

    [Fact]
    public void Bottles_rest_while_their_odds_are_read_or_nobody_looks()
    {
        var model = _visit.Get<GachaViewModel>().GetGachaInfo(GachaType.Rod);
        // Enough for fifty rounds, so coins that stand still mean a pause and not an empty purse.
        _visit.Get<ItemViewModel>().VariateCurrency(CurrencyType.VeskoCoin, 50 * model.Options[model.RepeatedOption].Price);
        _navigation.PushAsync<ViewController>(new Configuration.Builder().SetName("GachaPage").SetLayer(ContentLayer.Page).Build()).Forget();
        _visit.Loop.Run(1);
        NavigationHelper.GetViewController<GachaPageController>("GachaPage")!.Repeat();
        _visit.Loop.Run(1);

        NavigationHelper.PushPopup(Popup.EquipmentProbabilityPopup, NavigationHelper.SpawnParam(EquipmentProbabilityPopupController.ModelParamKey, model));
        // One frame lets the popup arrive before the coins are noted. From then on nothing may be
        // spent.
        _visit.Loop.Step(1 / 60.0);
        var held = _visit.Coins;
        _visit.Loop.Run(10);
        Assert.Equal(held, _visit.Coins);

        NavigationHelper.Pop().Forget();
        _visit.Loop.Run(3);
        // Closing the popup is enough to go on; Repeat is not called again.
        Assert.True(_visit.Coins < held);

        AppHelper.SetBackground(true);
        held = _visit.Coins;
        _visit.Loop.Run(10);
        // The app is brought back before the assertion, so a failure does not leave the static
        // state in the background for other tests.
        AppHelper.SetBackground(false);
        Assert.Equal(held, _visit.Coins);
    }

    [Fact]
    public void Each_new_outfit_has_its_moment_and_impatience_skips_none()
    {
        // Three outfits go into one popup, which must stay on top through two presses for each and
        // close after the sixth.
        NavigationHelper.PushPopup(Popup.ObtainAvatarPopup, NavigationHelper.SpawnParam(ObtainAvatarPopupController.CharacterAvatarParamKey, CharacterAvatar.Manager.Take(3).ToList()));
        _visit.Loop.Run(1);
        for (var outfit = 0; outfit < 3; outfit++)
        {
            Assert.Equal(nameof(Popup.ObtainAvatarPopup), _navigation.GetTopViewName());
            // The first press opens the curtain, the second leads on.
            NavigationHelper.BackKey();
            _visit.Loop.Run(0.1);
            NavigationHelper.BackKey();
            _visit.Loop.Run(0.5);
        }
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
    }

    [Fact]
    public void A_double_click_on_a_draw_pays_once_and_all_is_granted()
    {
        var purse = _visit.Get<ItemViewModel>();
        var draws = new GachaButtonController(GachaType.Artifact) { Area = new(0, 0, 632, 76) };
        // The button is made by hand, so it gets its dependencies here, before it joins the page.
        _visit.Scene.Inject(draws);
        NavigationHelper.GetViewController<Lobby>(Page.LobbyPage)!.AddChild(draws);
        purse.VariateCurrency(CurrencyType.EnergyOfLife, 7000);
        _visit.Loop.Run(0.5);

        _visit.Loop.ClickOn(draws.GachaButtons[0]);
        // The second click follows without running the loop in between. One draw leaves 7000 -
        // 3000 = 4000, and a second payment would leave 1000.
        _visit.Loop.ClickOn(draws.GachaButtons[0]);
        _visit.Loop.Run(1);
        Assert.Equal(nameof(Popup.CommonGachaResultPopup), _navigation.GetTopViewName());
        Assert.Equal(4000, purse.GetCurrencyAmount(CurrencyType.EnergyOfLife));
        // The ten relics are all in the inventory while the result is still on show, so closing it
        // early loses none.
        Assert.Equal(10, _visit.Get<ArtifactViewModel>().Artifacts.Values.Sum(relic => relic.Amount));

        // As with the outfits, it takes two presses to get back to the lobby.
        NavigationHelper.BackKey();
        _visit.Loop.Run(0.5);
        NavigationHelper.BackKey();
        _visit.Loop.Run(1);
        Assert.Equal(nameof(Page.LobbyPage), _navigation.GetTopViewName());
    }

    sealed class Lobby : PageController;
}
