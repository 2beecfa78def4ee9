/*
 * Shows the constellation page: its overview, single figures, and the enhancing and fusing of
 * jewels. StarsScene.Prepare gives outfits and jewels and sets jewels into three figures, leaving
 * a different number of stars open in each. Derived scenes then choose a figure or a tab in
 * ShowAsync and press cells found in the open page. JewelEnhanceScene adds a step of its own,
 * ActAsync, which runs once its popup is up.
 */
using Quellor.Engine.Loop;
using Quellor.Gallery.Lobby;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Constellations.Enhancing;
using Quellor.Game.Growth.Constellations.Jewels;
using Quellor.Game.Growth.Constellations.Overview;
using Quellor.Game.Growth.Constellations.Sky;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;

namespace Quellor.Gallery.Growth;

/// <summary>The overview of a sky that has got somewhere.</summary>
public class StarsScene : GrowthScene
{
    /// <summary>By the number of the figure.</summary>
    protected const int Lighthouse = 1, Whale = 3, Cat = 7;

    protected override ContentType Content => ContentType.Constellation;

    public override double ShootAt => 2.4;

    protected override void Prepare(LobbyGame game)
    {
        base.Prepare(game);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.VeskoCoin, 20000);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.FishMedal, 812);
        game.Get<ItemViewModel>().VariateCurrency(CurrencyType.SyntheticSaveTypeTicket, 2);
        foreach (var outfit in (int[])[9001, 9002, 9003, 9005, 9006]) Give(game, outfit, 1);
        // Amounts run from 2 to 24: index 4 gives 2 + 28 % 23 = 7. The next line gives the jewels
        // of grade 5 once each.
        foreach (var row in ConstellationJewelry.Manager.Where(row => row.Grade < 5)) Give(game, row.GlobalIndex, 2 + row.Index * 7 % 23);
        foreach (var row in ConstellationJewelry.Manager.Where(row => row.Grade == 5)) Give(game, row.GlobalIndex, 1);
        var sky = game.Get<ConstellationViewModel>();
        // Levels fall from 9 to 0 while the experience climbs by 400: the third jewel gets level 7
        // and 800. This comes after the gifts, as it needs the jewels to be there.
        foreach (var (i, jewel) in sky.GetUniqueJewelryModels().Index()) (jewel.Level, jewel.Exp) = (Math.Max(0, 9 - i), i * 400);
        // The last number is how many stars stay empty: the lighthouse is complete, the whale
        // lacks one and the cat three.
        Fill(game, sky.ConstellationDict[Lighthouse], 0);
        Fill(game, sky.ConstellationDict[Whale], 1);
        Fill(game, sky.ConstellationDict[Cat], 3);
    }

    /// <summary>Sets jewels into all stars but the last few.</summary>
    protected static void Fill(LobbyGame game, ConstellationModel board, int but)
    {
        var sky = game.Get<ConstellationViewModel>();
        // Unlocks one star more than will be filled, so the next one stands open and empty. With
        // 10 stars and but = 3, eight are unlocked and seven filled; with but = 0 or 1 all are
        // unlocked.
        foreach (var slot in board.SlotModels.Take(board.SlotModels.Count - Math.Max(0, but - 1))) sky.UnlockSlotState(board, slot);
        foreach (var slot in board.SlotModels.Take(board.SlotModels.Count - but))
        {
            // Looked up anew for each star, since setting a jewel changes which ones are free.
            var free = sky.AllOfJewelryModel().Where(jewel => jewel.Replacable).ToArray();
            // Star 1 takes the first free jewel, the others count from the end in steps of 5 to
            // mix the kinds: star 2 takes the 11th from last, star 5 the 26th, star 6 the last.
            // There must be that many free jewels, or the index fails.
            sky.EquipConstellationJewelry(board, slot, slot.ArrayIndex == 1 ? free[0] : free[^(1 + slot.ArrayIndex * 5 % 30)]);
        }
    }

    /// <summary>
    /// Looked up at each use, and valid once GrowthScene has opened the page; Prepare runs too
    /// early for it.
    /// </summary>
    protected static ConstellationPageController Page => NavigationHelper.GetViewController<ConstellationPageController>("ConstellationPage")!;

    /// <summary>
    /// Collects into a new list each time, so cells that appear after a click are found by the next
    /// call. Callers pick by place and so depend on the order of the cells.
    /// </summary>
    protected static List<T> All<T>() where T : class
    {
        var found = new List<T>();
        Page.GetAllInChildren(found);
        return found;
    }

    /// <summary>Chooses an outfit in the column; 0 is the overview.</summary>
    protected static void ChooseFigure(int place) => All<ConstellationAvatarToggleCellView>()[place].Submit();

    protected static void ChooseTab(int index) => Page.GetInChildren<ConstellationOverviewArea>()!.TabView.ChangeTabView(index);

    static void Give(LobbyGame game, int item, int amount) => game.Get<GetItemUseCase>().Execute(new ItemBase(item, amount));
}

public sealed class StarsChineseScene : StarsScene
{
    protected override string Language => "zh";
}

/// <summary>Three stars of the cat are still to be filled.</summary>
public class StarsFigureScene : StarsScene
{
    protected override Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        ChooseFigure(Cat);
        return Task.CompletedTask;
    }
}

public sealed class StarsMenuScene : StarsFigureScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await base.ShowAsync(game, loop);
        await Frame.Delay(0.1);
        // The wait gives the board of the cat time to put up its cells before the second is
        // pressed.
        All<ConstellationSlotCellView>()[1].Submit();
    }
}

/// <summary>The whale gets its last jewel and wakes.</summary>
public sealed class StarsWakingScene : StarsScene
{
    public override double ShootAt => 3.8;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        ChooseFigure(Whale);
        await Frame.Delay(0.5);
        // Prepare left one star of the whale empty. Filling with 0 goes through all its stars
        // again, the filled ones included, and then the check for completeness can succeed.
        Fill(game, game.Get<ConstellationViewModel>().ConstellationDict[Whale], 0);
        Page.GetInChildren<ConstellationBoardSubView>()!.WakeIfComplete();
    }
}

public sealed class StarsEnhanceScene : StarsScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        ChooseTab(1);
        await Frame.Delay(0.1);
        // Tab 1 lists the jewels; the third one is picked.
        All<ConstellationJewelryItemCellView>()[2].Submit();
    }
}

public class StarsFuseScene : StarsScene
{
    protected override Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        ChooseTab(2);
        return Task.CompletedTask;
    }
}

public sealed class StarsChewingScene : StarsFuseScene
{
    public override double ShootAt => 3.4;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await base.ShowAsync(game, loop);
        // The base has switched to the fusing tab; its recipes get a moment before the first
        // button below them is pressed.
        await Frame.Delay(0.2);
        Page.GetInChildren<SyntheticRecipes>()!.GetInChildren<PaperButton>()!.Submit();
    }
}

/// <summary>A star that holds a jewel gets a choice of others.</summary>
public sealed class JewelChoiceScene : StarsFigureScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await base.ShowAsync(game, loop);
        All<ConstellationSlotCellView>()[0].Submit();
        await Frame.Delay(0.4);
        // The first press opens the popup of jewels, hence the wait; this one picks the first
        // jewel in it.
        NavigationHelper.GetViewController<ViewController>("ConstellationJewelryPopup")!.GetInChildren<ConstellationJewelryItemCellView>()!.Submit();
    }
}

public sealed class StarPriceScene : StarsFigureScene
{
    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        await base.ShowAsync(game, loop);
        // Prepare leaves the last two stars of the cat locked, so the last cell is one that still
        // has to be unlocked.
        All<ConstellationSlotCellView>()[^1].Submit();
    }
}

public sealed class JewelOddsScene : StarsScene
{
    protected override Task ShowAsync(LobbyGame game, GameLoop loop) => NavigationHelper.PushPopupAsync(Popup.ConstellationJewelryProbInfoPopup);
}

public class JewelEnhanceScene : StarsScene
{
    protected virtual int Level => 4;
    protected virtual int Exp => 9000;

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        var jewel = game.Get<ConstellationViewModel>().GetUniqueJewelryModels()[7];
        (jewel.Level, jewel.Exp, jewel.DesirePoint) = (Level, Exp, 3600);
        ConstellationJewelryEnhancePopupController.Push(jewel);
        await Frame.Delay(0.4);
        var popup = NavigationHelper.GetViewController<ViewController>("ConstellationJewelryEnhancePopup")!;
        await ActAsync(popup);
    }

    /// <summary>
    /// What is pressed in the open popup; the base submits the refine button, derived scenes
    /// replace that.
    /// </summary>
    protected virtual Task ActAsync(ViewController popup)
    {
        popup.GetInChildren<ConstellationJewelryEnhanceInvestmentArea>()!.RefineButton.Submit();
        return Task.CompletedTask;
    }
}

/// <summary>The star has come.</summary>
public sealed class JewelStarScene : JewelEnhanceScene
{
    protected override int Level => 0;
    protected override int Exp => 1000;
    public override double ShootAt => 3.6;

    protected override Task ActAsync(ViewController popup)
    {
        var buttons = new List<PaperButton>();
        popup.GetAllInChildren(buttons);
        // Takes the last button that bears a text, passing over those without one. Last throws if
        // there is none.
        buttons.Last(button => button.Text.Length > 0).Submit();
        return Task.CompletedTask;
    }
}

public sealed class JewelGrownScene : JewelEnhanceScene
{
    protected override int Level => 10;
    protected override Task ActAsync(ViewController popup) => Task.CompletedTask;
}

/// <summary>Nothing was ever found: every sheet says how to begin.</summary>
public sealed class StarsEmptyScene : StarsFigureScene
{
    /// <summary>
    /// No jewels and no outfits, so ShowAsync meets the page as a new player does.
    /// </summary>
    protected override void Prepare(LobbyGame game) { }

    protected override async Task ShowAsync(LobbyGame game, GameLoop loop)
    {
        ChooseFigure(1);
        await Frame.Delay(0.1);
        All<ConstellationSlotCellView>()[0].Submit();
    }
}

/// <summary>The star didn't look.</summary>
public sealed class JewelFailureScene : JewelEnhanceScene
{
    protected override string Language => "zh";
    protected override int Level => 9;
    protected override int Exp => 100000;
    public override double ShootAt => 3.9;

    protected override Task ActAsync(ViewController popup)
    {
        // A fixed seed makes the draw come out the same on each run. Rng is shared by the whole
        // game, so it goes back to Random.Shared right after the press; the draw must therefore
        // happen within Submit itself.
        Game.Foundation.Util.Rng = new Random(2);
        var buttons = new List<PaperButton>();
        popup.GetAllInChildren(buttons);
        buttons.Last(button => button.Text.Length > 0).Submit();
        Game.Foundation.Util.Rng = Random.Shared;
        return Task.CompletedTask;
    }
}
