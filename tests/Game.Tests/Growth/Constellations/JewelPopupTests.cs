/*
 * Plays through the jewel popup of a constellation on a real navigation stack, to see when a jewel
 * already set may be replaced. The constructor puts a blank page underneath, the test opens the
 * popup over it, and Choose and Press then act on whichever view is on top. Time moves when the
 * loop is run, so views are checked after it has run.
 */
using Quellor.Game.App.Texts;
using Quellor.Game.Growth.Constellations;
using Quellor.Game.Growth.Constellations.Jewels;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views.Confirm;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Ui.Controls;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Growth.Constellations;

public sealed class JewelPopupTests : IDisposable
{
    readonly Visit _game = new();
    readonly SingleNavigation _navigation;

    public JewelPopupTests()
    {
        ViewTemplates.Add<ConstellationJewelryPopupController>();
        ViewTemplates.Add<ConfirmPopupController>();
        // The lobby is swapped for an empty page, so that Top and All find nothing there but what
        // the test opens.
        _navigation = Screens.Add(_game.Loop, name => name == nameof(Page.LobbyPage) ? new BlankPage() : Screens.Make(name, _game.Scene));
        _game.Loop.Step(0);
        NavigationHelper.PushPage(Page.LobbyPage);
        _game.Loop.Run(1);
    }

    ConstellationViewModel Sky => _game.Get<ConstellationViewModel>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_jewel_gives_way_only_after_the_player_has_agreed()
    {
        _game.Get<GetItemUseCase>().Execute([new ItemBase(21004, 1), new ItemBase(21005, 2), new ItemBase(21000, 1)]);
        var (board, shining) = (Sky.ConstellationDict[1], Sky.GetUniqueJewelryModels()[0]);
        var star = board.SlotModels[0];
        Assert.True(Sky.EquipConstellationJewelry(board, star, shining));
        var parameters = NavigationHelper.SpawnParam(ConstellationJewelryPopupController.ConstellationJewelryPopupParamKey, new ConstellationJewelryPopupController.ConstellationJewelryPopupParamter(board, star));
        NavigationHelper.PushPopup(Popup.ConstellationJewelryPopup, parameters);
        _game.Loop.Run(1);

        // Of the same cut, and worse: never.
        Choose(21000);
        // The refusal shows in two ways: no confirmation opens, and the star still holds the first
        // jewel.
        Press("NAME_STARS_SET");
        Assert.Equal((nameof(Popup.ConstellationJewelryPopup), shining), (_navigation.GetTopViewName(), star.JewelryModelBase));

        Choose(21005);
        Press("NAME_STARS_SET");
        Assert.Equal((nameof(Popup.ConfirmPopup), shining), (_navigation.GetTopViewName(), star.JewelryModelBase));
        Press("NAME_CANCEL");
        Assert.Equal((nameof(Popup.ConstellationJewelryPopup), shining), (_navigation.GetTopViewName(), star.JewelryModelBase));

        // Nothing is chosen again here, so the choice of 21005 has to survive the cancelled
        // confirmation.
        Press("NAME_STARS_SET");
        Press("NAME_OK");
        Assert.Equal((nameof(Page.LobbyPage), 21005), (_navigation.GetTopViewName(), star.JewelryModelBase!.GlobalIndex));
        // The replaced jewel does not come back to the list of unique ones.
        Assert.Empty(Sky.GetUniqueJewelryModels());
    }

    ViewController Top => _navigation.GetViewController<ViewController>(_navigation.GetTopViewName())!;

    void Choose(int item) => All<ConstellationJewelryItemCellView>().Single(cell => cell.Jewelry.GlobalIndex == item).Submit();

    void Press(string term)
    {
        // Single throws when no button or more than one carries the text, so a press on the wrong
        // view fails at once.
        All<PaperButton>().Single(button => button.Text == LocalizeHelper.FromName(term)).Submit();
        _game.Loop.Run(1);
    }

    List<T> All<T>() where T : class
    {
        var found = new List<T>();
        Top.GetAllInChildren(found);
        return found;
    }

    sealed class BlankPage : PageController;
}
