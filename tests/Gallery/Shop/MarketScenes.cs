/*
 * Shows the shop page in its many states: each tab, bought packages, paying, a parcel and a
 * question before an outfit. MarketScene's Prepare gives the player mileage and progress, and the
 * subclasses build on it by choosing a Tab, changing purchase counts after the base has run, or
 * acting in ShowAsync. MarketEmptyScene alone goes round it. Products and cells are picked by
 * their place in a list, so a change in the shop's order changes what these scenes show.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Growth;
using Quellor.Gallery.Lobby;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Shop;
using Quellor.Game.Shop.Stall;
using Quellor.Wire;

namespace Quellor.Gallery.Shop;

/// <summary>The harbour market as somebody sees it who has passed some seas.</summary>
public class MarketScene : GrowthScene
{
    protected override ContentType Content => ContentType.Shop;

    public override double ShootAt => 2;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.Mileage, 86);
        var progress = game.Get<ProgressViewModel>().ProgressBundle;
        progress.highestMapIndex = 9;
        // Saves the first six hard maps, or fewer if there are fewer, with a stage one past their
        // last: a map of 10 stages is saved at 11, which stands for passed.
        foreach (var map in Map.Manager.GetHardMaps().Take(6)) progress.Save(new() { map = map.Index, stage = map.StageAmount + 1, curGameMode = GameMode.Hard });
    }
}

public sealed class MarketChineseScene : MarketScene
{
    protected override string Language => "zh";
}

public sealed class MarketPackagesScene : MarketScene
{
    protected override int Tab => (int)ShopTab.Package;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // Marks the second product as bought once; PayScene asks about the same one.
        game.Get<ShopViewModel>().Products[1].PurchaseCount = 1;
    }
}

public class MarketDailyScene : MarketScene
{
    protected override int Tab => (int)ShopTab.Daily;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        // Two purchases of the sixth product, so the daily tab also shows something already
        // bought.
        game.Get<ShopViewModel>().Products[5].PurchaseCount = 2;
    }
}

public sealed class MarketDailyChineseScene : MarketDailyScene
{
    protected override string Language => "zh";
}

public sealed class MarketOutfitsScene : MarketScene
{
    protected override int Tab => (int)ShopTab.Avatar;
}

public sealed class MarketCoinsScene : MarketScene
{
    protected override int Tab => (int)ShopTab.VeskoCoin;
}

public sealed class MarketBoatsScene : MarketScene
{
    protected override int Tab => (int)ShopTab.Mileage;
}

public sealed class MarketChestsScene : MarketScene
{
    protected override int Tab => (int)ShopTab.Chapter;
}

public sealed class MarketWildChestsScene : MarketScene
{
    protected override int Tab => (int)ShopTab.HardChapter;
}

/// <summary>
/// Derives from GrowthScene, not MarketScene, so neither the mileage nor the passed maps are there:
/// the chest tab of somebody without that progress.
/// </summary>
public sealed class MarketEmptyScene : GrowthScene
{
    protected override ContentType Content => ContentType.Shop;
    protected override int Tab => (int)ShopTab.Chapter;
}

public class PayScene : MarketScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // The popup learns what to ask from this parameter: the kind of question, here how to pay,
        // and the product it is about.
        var parameters = NavigationHelper.SpawnParam(ConfirmPopupController.ConfirmPopupParamKey, new ConfirmPopupParameter(ConfirmType.PayTypeSelect, game.Get<ShopViewModel>().Products[1]));
        await NavigationHelper.PushPopupAsync(Popup.ConfirmPopup, parameters);
    }
}

public sealed class PayChineseScene : PayScene
{
    protected override string Language => "zh";
}

public sealed class PayWaitScene : MarketScene
{
    /// <summary>
    /// The function handed over stands where a payment would be made. It answers WaitPay at once,
    /// so the waiting state is shown without any payment.
    /// </summary>
    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => game.Get<IShopScreens>().PayAsync("", () => Task.FromResult(ServiceStatusCode.WaitPay));
}

public sealed class ParcelScene : MarketScene
{
    /// <summary>
    /// Later than MarketScene's 2, as the purchase has to run before there is a parcel to see.
    /// </summary>
    public override double ShootAt => 4;

    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => game.Get<ShopViewModel>().PurchaseAsync(game.Get<ShopViewModel>().Products[3]);
}

public sealed class BattleLostScene : MarketScene
{
    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => NavigationHelper.PushPopupAsync(Popup.BattleFailedPopup);
}

/// <summary>The second outfit is dear: one question first.</summary>
public class OutfitQuestionScene : MarketScene
{
    protected override int Tab => (int)ShopTab.Avatar;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        // Leaves the page time to open, as the next lines need it and its cells. The lookup goes
        // by name and would fail on a page that isn't there.
        await Frame.Delay(0.6);
        var cells = new List<ShopCellView>();
        NavigationHelper.GetViewController<ShopPageController>("ShopPage")!.GetAllInChildren(cells);
        // Presses the price button of the second cell, by the same Submit that the wheel scenes
        // use, so the question comes up through the shop's own code.
        cells[1].GetInChildren<CurrencyButtonModule>()!.Submit();
    }
}

public sealed class OutfitQuestionChineseScene : OutfitQuestionScene
{
    protected override string Language => "zh";
}
