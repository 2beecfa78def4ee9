/*
 * Checks how pressing a content in the lobby opens, swaps and closes side panels, and how a locked
 * content is refused. The constructor lays blank screens under the real navigation, so only names
 * and panel state matter. Press opens a content, runs the loop for a second and demands that the
 * opening has finished; Now then gives the top view together with the panel flag.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Lobby.Contents;

public sealed class ContentOpeningTests : IDisposable
{
    readonly Visit _visit = new();
    readonly SingleNavigation _navigation;

    public ContentOpeningTests()
    {
        // The ending of the name decides the kind of screen, so a page whose name lacks "Page"
        // would be made as a popup.
        _navigation = Screens.Add(_visit.Loop, name => name.EndsWith("Page") ? new BlankPage() : new BlankPopup());
        _visit.Loop.Step(0);
        NavigationHelper.PushPage(Page.LobbyPage);
        _visit.Loop.Run(1);
    }

    public void Dispose() => _visit.Dispose();

    [Fact]
    public void One_panel_stands_beside_the_game_at_a_time()
    {
        // These contents are opened first, as a press on a locked one would be refused.
        foreach (var content in new[] { ContentType.Character, ContentType.Equipment, ContentType.Gacha }) _visit.Contents.OpenContentFromTutorial(content);

        Press(ContentType.Character);
        Assert.Equal(("CharacterSidePopup", true), Now);
        Press(ContentType.Equipment);
        Assert.Equal(("EquipmentSidePopup", true), Now);
        // A second press on the content already shown closes its panel, because Press passes
        // willBeCloseAtSamePopupOpened.
        Press(ContentType.Equipment);
        Assert.Equal(("LobbyPage", false), Now);

        Press(ContentType.Character);
        NavigationHelper.BackKey();
        _visit.Loop.Run(1);
        Assert.Equal(("LobbyPage", false), Now);

        Press(ContentType.Character);
        Press(ContentType.Gacha);
        // A full page takes the place of the panel, so the flag must fall although nobody closed
        // the panel.
        Assert.Equal(("GachaPage", false), Now);
        _visit.Loop.Run(1);
        Assert.Equal(3, _visit.Counts.GetBehaviourValue(TrackingType.OpenUi, "2"));
        Assert.Equal(1, _visit.Counts.GetBehaviourValue(TrackingType.OpenUi, "1"));
    }

    [Fact]
    public void A_closed_content_tells_what_it_needs()
    {
        var refused = false;
        _visit.Contents.TryOpenContent(ContentType.Constellation, doNotAccessibleAction: () => refused = true);
        _visit.Loop.Run(1);
        // A refusal leaves the lobby as it was and runs the callback instead.
        Assert.Equal(("LobbyPage", false, true), (Now.View, Now.HasPanel, refused));
        Assert.Contains("34", _visit.Contents.GetLockMessage(ContentType.Constellation));
        Assert.Contains("25", _visit.Contents.GetLockMessage(ContentType.NewAquarium));
    }

    (string View, bool HasPanel) Now => (_navigation.GetTopViewName(), _visit.Contents.SidePopupState.IsActivated.Value);

    void Press(ContentType content)
    {
        var opening = _visit.Contents.TryOpenContent(content, willBeCloseAtSamePopupOpened: true);
        _visit.Loop.Run(1);
        // An opening that still waits fails here, and not later in a check that seems unrelated.
        Assert.True(opening.IsCompletedSuccessfully);
    }

    sealed class BlankPage : PageController;

    sealed class BlankPopup : PopupController;
}
