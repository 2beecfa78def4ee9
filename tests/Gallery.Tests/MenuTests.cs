using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Game.Growth.Buffs;
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Start;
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
        var buff = loop.Stage.Find<BaitBuffButtonModule>()!.ToScreen.MapPoint(20, 20);
        loop.Pointer.Move(buff.X, buff.Y);
        loop.Run(1);
        Assert.NotNull(tips.Shown);
        PressEscape();
        Assert.Null(tips.Shown);
        Assert.True(NavigationHelper.IsTopMostView(Page.LobbyPage));
        PressEscape();
        Assert.True(NavigationHelper.IsTopMostView(Popup.ExitPopup));

        void PressEscape()
        {
            loop.Keys.Press(Key.Escape);
            loop.Run(0.5);
            loop.Keys.Release(Key.Escape);
        }
    }

    static void VisitWithAllOpen(GameLoop loop)
    {
        loop.Run(SceneShelf.Open("App/Visit", loop).ShootAt);
        var contents = GameSceneController.Instance.Container.Resolve<ViewContentManager>();
        foreach (var content in Enum.GetValues<ContentType>()) contents.SetOpenState(content, true);
        loop.Run(0.5);
    }
}
