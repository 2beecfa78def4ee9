/*
 * Checks when news of a sea may take the screen, on a simulated game that shares its loop with a
 * NavigatorRig. The first test moves the progress, publishes map names and a catch, and looks in
 * the rig's steps for the popup with the fish. The other two offer the next map over a side popup
 * and over a page. The loop has to run after each push or offer before its outcome is checked.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Lobby.Notices;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player;
using Quellor.Game.Save.Records;
using Quellor.Game.Tests.Navigation;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Lobby.Notices;

public sealed class NewSeaNewsTests : IDisposable
{
    readonly NavigatorRig _rig = new();
    readonly SimulatedGame _game;

    public NewSeaNewsTests() => _game = new SimulatedGame(loop: _rig.Loop);

    public void Dispose()
    {
        _game.Dispose();
        _rig.Dispose();
    }

    [Fact]
    public void The_fish_of_a_new_sea_are_shown_when_the_angler_gets_there()
    {
        var progress = _game.Get<ProgressViewModel>();
        var news = new ToastImagePopupController();
        _game.Scene.Inject(news);
        _rig.Loop.Stage.Add(news);
        _ = _rig.Push("LobbyPage");
        // Map 1 is brought to its last stage and one wave further, so that map 2 is the new sea in
        // what follows.
        progress.GotoNormalModeSpecificStage(1, Map.Manager.GetItemByIndex(1).StageAmount, 6);
        progress.NextWave();

        // None of these three may show the fish. In the third the progress stands on map 2, but
        // the name on the toast is that of 1010.
        Arrive(1);
        Arrive(2001);
        Arrive(2, sea: 1010);
        Assert.DoesNotContain("UnlockMapFishPopup show", _rig.Steps);
        Arrive(2);
        // The angler looks round first.
        Assert.DoesNotContain("UnlockMapFishPopup show", _rig.Steps);
        // The catch is what releases the popup. Arriving at map 2 and letting the loop run was not
        // enough.
        MessageBrokerHelper.Publish(new CatchFishInfoMessage(true, 12, 0, 0, 0, 0, 1, CatchFishState.New));
        _game.Run(8);
        Assert.Contains("UnlockMapFishPopup show", _rig.Steps);

        // Sea 0 means that the toast names the map itself; another value makes toast and progress
        // disagree. The progress moves first, so it already stands on the map when the toast is
        // published.
        void Arrive(int map, int sea = 0)
        {
            progress.GotoNormalModeSpecificStage(map, 1, 1);
            MessageBrokerHelper.Publish(new ToastImagePopupContentMsg(ToastImageType.MapName, Map.Manager.GetItemByIndex(sea > 0 ? sea : map)));
            _game.Run(8);
        }
    }

    [Fact]
    public void News_of_a_sea_takes_the_place_of_what_is_open()
    {
        _ = _rig.Push("LobbyPage");
        _game.Run(1);
        _ = _rig.Push("CharacterSidePopup");
        _game.Run(1);
        new FishingScreens(_game.Get<IContentAccess>(), _game.Get<Interruptions>()).OfferNextMap();
        _game.Run(1);
        // The side popup is removed, not just covered.
        Assert.Contains("CharacterSidePopup destroyed", _rig.Steps);
        Assert.True(NavigationHelper.IsTopMostView(Popup.MapOpenPopup));
    }

    [Fact]
    public void News_of_a_sea_waits_for_whoever_is_busy_on_a_page()
    {
        _ = _rig.Push("LobbyPage");
        _game.Run(1);
        _ = _rig.Push("ShopPage");
        _game.Run(1);
        new FishingScreens(_game.Get<IContentAccess>(), _game.Get<Interruptions>()).OfferNextMap();
        _game.Run(1);
        Assert.True(NavigationHelper.IsTopMostView("ShopPage"));
        // Going back to the lobby is enough: the offer made over the shop was kept and needs no
        // second call.
        _ = NavigationHelper.Pop();
        _game.Run(1);
        Assert.True(NavigationHelper.IsTopMostView(Popup.MapOpenPopup));
    }
}
