using Quellor.Engine.Input;
using Quellor.Engine.Loop;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;

namespace Quellor.Gallery.Tests;

public class MenuTests
{
    [Fact]
    public void TheDockWorksAgainAfterAPageWasClosed()
    {
        using var loop = new GameLoop();
        loop.Run(SceneShelf.Open("App/Visit", loop).ShootAt);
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
            var at = doors.Find(door => door.ContentType == content)!.ToScreen.MapPoint(30, 30);
            loop.Pointer.Move(at.X, at.Y);
            loop.Step(0.02);
            loop.Pointer.Press();
            loop.Step(0.02);
            loop.Pointer.Release();
            loop.Run(2);
        }
    }
}
