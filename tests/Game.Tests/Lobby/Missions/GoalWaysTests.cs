/*
 * Runs a simulated game on the loop of a NavigatorRig, so that what the quest controller opens can
 * be read back from the rig's navigation. One theory puts a goal in progress, presses the quest
 * and compares the top view. The other asks GoalHints directly which tab belongs to a goal for
 * draws.
 */
using Quellor.Game.Lobby.Contents;
using Quellor.Game.Lobby.Deck;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Tests.Navigation;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Lobby.Missions;

public sealed class GoalWaysTests : IDisposable
{
    readonly NavigatorRig _rig = new();
    readonly SimulatedGame _game;

    public GoalWaysTests() => _game = new SimulatedGame(loop: _rig.Loop);

    public void Dispose()
    {
        // The game was built on the rig's loop, so it goes before the rig.
        _game.Dispose();
        _rig.Dispose();
    }

    /// <summary>Goals that are reached at sea lead nowhere.</summary>
    [Theory]
    [InlineData(1, "CharacterSidePopup")]
    [InlineData(2, null)]
    [InlineData(8, "GachaPage")]
    [InlineData(10, "EquipmentSidePopup")]
    [InlineData(24, "MapInfoPopup")]
    public void A_press_on_the_quest_leads_to_where_it_can_be_reached(int goal, string? view)
    {
        var contents = _game.Get<ViewContentManager>();
        // Opened by hand, so that the rows don't depend on the level or quest that would open
        // these contents.
        foreach (var door in (ContentType[])[ContentType.Character, ContentType.Gacha, ContentType.Equipment]) contents.SetOpenState(door, true);
        // The goal is a position in the array here, not a global index such as 11200.
        _game.Get<AchievementViewModel>().GetMainAchievementProgressModel.InProgressArrayIndex = goal;
        _ = _rig.Push("LobbyPage");
        _game.Run(1);
        var quest = new MainAchievementController();
        _game.Scene.Inject(quest);
        _rig.Loop.Stage.Add(quest);
        _game.Run(0.1);

        quest.Submit();
        _game.Run(1);
        // Null stands for a press that opens nothing, so the lobby pushed above must still be on
        // top.
        Assert.Equal(view ?? "LobbyPage", _rig.Navigation.GetTopViewName());
    }

    /// <summary>
    /// The table keeps the kind as text, so the enum's name is compared. First throws when no goal
    /// fits, which fails the row as well.
    /// </summary>
    [Theory]
    [InlineData(CustomIdentifierType.Equipment, 0)]
    [InlineData(CustomIdentifierType.Artifact, 1)]
    [InlineData(CustomIdentifierType.ConstellationJewelry, 2)]
    public void A_goal_for_draws_leads_to_the_bottles_that_hold_them(CustomIdentifierType kind, int tab) =>
        Assert.Equal(tab, GoalHints.TabOf(Achievement.Manager.First(goal => goal.TrackingType == TrackingType.Gacha && goal.CustomIdentifierType == $"{kind}")));
}
