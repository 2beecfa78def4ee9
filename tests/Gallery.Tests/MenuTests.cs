/*
 * Drives the lobby through a GameLoop and checks where clicks, pointer moves and Escape lead. Most
 * tests start with VisitWithAllOpen, which opens the App/Visit scene and unlocks the contents,
 * then act and let the loop run so that the game can react before anything is asserted.
 * NavigationHelper tells which page or popup is on top, and PriceBelow tells whether the pointer
 * rests on something with a price. Input, time and screen belong to the loop of the test, so a
 * click without a following Run would be judged too early.
 */
using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Growth.Constellations.Overview;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Start;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Tips;
using Quellor.Simulation;

namespace Quellor.Gallery.Tests;

public class MenuTests
{
    [Fact]
    public void The_dock_works_again_after_a_page_was_closed()
    {
        using var loop = new GameLoop();
        VisitWithAllOpen(loop);
        Press(ContentType.Gacha);
        Assert.True(NavigationHelper.IsTopMostView("GachaPage"));
        loop.Keys.Press(Key.Escape);
        loop.Run(1);
        loop.Keys.Release(Key.Escape);
        Assert.True(NavigationHelper.IsTopMostView(Page.LobbyPage));
        Press(ContentType.CharacterSkill);
        Assert.True(NavigationHelper.IsTopMostView("CharacterSkillSidePopup"));

        void Press(ContentType content)
        {
            // The doors are gathered anew for every press, because a page has been opened and
            // closed in between.
            var doors = new List<DockDoor>();
            loop.Stage.Find<Dock>()!.GetAllInChildren(doors);
            loop.ClickOn(doors.Find(door => door.ContentType == content)!);
            loop.Run(2);
        }
    }

    [Fact]
    public void Escape_takes_a_tip_away_before_it_offers_to_leave()
    {
        using var loop = new GameLoop();
        VisitWithAllOpen(loop);
        var tips = loop.Stage.Find<TipBoard>()!;
        // The point (20, 20) lies in the button's own coordinates and is mapped to the screen,
        // where the pointer lives.
        var buff = loop.Stage.Find<BaitBuffButtonModule>()!.ToScreen.MapPoint(20, 20);
        loop.Pointer.Move(buff.X, buff.Y);
        loop.Run(1);
        Assert.NotNull(tips.Shown);
        PressEscape();
        Assert.Null(tips.Shown);
        Assert.True(NavigationHelper.IsTopMostView(Page.LobbyPage));
        PressEscape();
        Assert.True(NavigationHelper.IsTopMostView(Popup.ExitPopup));

        // The key is held for half a second of game time, so that the loop sees it down before it
        // is released.
        void PressEscape()
        {
            loop.Keys.Press(Key.Escape);
            loop.Run(0.5);
            loop.Keys.Release(Key.Escape);
        }
    }

    /// <summary>Whoever presses once more than needed, at whatever pace, mustn't pay for it.</summary>
    [Fact]
    public void Nothing_that_costs_comes_where_a_door_was()
    {
        using var loop = new GameLoop();
        VisitWithAllOpen(loop);
        var doors = new List<DockDoor>();
        loop.Stage.Find<Dock>()!.GetAllInChildren(doors);
        Assert.NotEmpty(doors);
        foreach (var door in doors)
        {
            // The pointer stays where the door was clicked, so PriceBelow examines the very spot
            // that a hasty second click would hit.
            loop.ClickOn(door);
            loop.Run(2);
            Assert.False(NavigationHelper.IsTopMostView(Page.LobbyPage), $"{door.ContentType} leads nowhere");
            Assert.Null(PriceBelow(loop));
            // Escape must bring the lobby back, or the next door in the list couldn't be clicked.
            loop.Tap(Key.Escape);
            loop.Run(1.5);
        }
    }

    [Fact]
    public void Nothing_that_costs_comes_where_a_draw_was_hurried()
    {
        using var loop = new GameLoop();
        VisitWithAllOpen(loop);
        GameSceneController.Instance.Container.Resolve<ViewContentManager>().TryOpenContent(ContentType.Gacha, null).Forget();
        loop.Run(2);
        var page = NavigationHelper.GetViewController<GachaPageController>("GachaPage")!;
        page.OnGachaButton_Click(0, true);
        loop.Run(0.6);
        var buttons = new List<PaperButton>();
        page.GetAllInChildren(buttons);
        var hurry = buttons.Find(button => button is { Active: true, Text: "Show all" });
        Assert.NotNull(hurry);

        for (var press = 0; press < 3; press++)
        {
            // The place is worked out again for each press, since the button may have moved since
            // the last one.
            var at = hurry.ToScreenPoint(new(hurry.Width / 2, hurry.Height / 2));
            loop.ClickAt(at.X, at.Y);
            loop.Run(1.5);
            Assert.Null(PriceBelow(loop));
        }
        Assert.False(hurry.Active);
        // This is the counterpart to the checks above: a button that does have a price must be
        // found, or the nulls would prove nothing.
        loop.PointAt(page.GachaButtons[^1]);
        Assert.NotNull(PriceBelow(loop));
    }

    [Fact]
    public void The_clam_takes_its_time_once()
    {
        using var loop = new GameLoop();
        loop.Run(SceneShelf.Open("Growth/StarsFuse", loop).ShootAt);
        var clam = loop.Stage.Find<ClamView>()!;
        var fuse = clam.GetInChildren<SyntheticRecipes>()!.GetInChildren<PaperButton>()!;

        loop.ClickOn(fuse);
        loop.Run(2);
        Assert.True(clam.IsChewing);
        // The first meal runs for five seconds in all before the result is expected; the later
        // ones in the loop below must be over after 1.1.
        loop.Run(3);
        Assert.True(NavigationHelper.IsTopMostView(Popup.ConfirmPopup));
        loop.Tap(Key.Escape);
        loop.Run(1);

        for (var meals = 0; meals < 2; meals++)
        {
            loop.ClickOn(fuse);
            Assert.True(clam.IsChewing);
            loop.Run(1.1);
            Assert.False(clam.IsChewing);
            Assert.False(NavigationHelper.IsTopMostView(Popup.ConfirmPopup));
        }
    }

    static string? PriceBelow(GameLoop loop)
    {
        // The hit object may be a label or picture inside a button, so the search climbs through
        // the parents. The pattern passes over buttons whose price is null or empty.
        for (SceneObject? at = loop.Screen.Hit(loop.Pointer.Position); at is not null; at = at.Parent)
            if (at is PaperPriceButton { Price.Length: > 0 } button) return $"{button.Text} {button.Price}";
        return null;
    }

    static void VisitWithAllOpen(GameLoop loop)
    {
        loop.Run(SceneShelf.Open("App/Visit", loop).ShootAt);
        var contents = GameSceneController.Instance.Container.Resolve<ViewContentManager>();
        // Each content type is opened by hand, so the tests don't depend on how far a new player
        // has come.
        foreach (var content in Enum.GetValues<ContentType>()) contents.SetOpenState(content, true);
        loop.Run(0.5);
    }
}
