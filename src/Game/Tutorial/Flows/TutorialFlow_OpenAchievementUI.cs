/*
 * Leads the player to GoalList and then to a button in one of its goals. TeachAsync points at the
 * Achievement door until GoalList is reached. PraiseAsync points inside that view, and says
 * nothing if it has been closed by then.
 */
using Quellor.Art.Scene;
using Quellor.Game.Lobby.Missions;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>All the other goals.</summary>
public sealed class TutorialFlow_OpenAchievementUI(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.Achievement];

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.Add(FindAchievementButton);
    }

    protected override async Task TeachAsync()
    {
        Next(FindAchievementButton);
        await LeadTo(GoalList, 1, CatMood.Proud);
    }

    protected override async Task PraiseAsync()
    {
        if (!IsOpen(GoalList)) return;
        StaysIn(GoalList);
        // A button outside an AchievementCellView, or one that can't be used now, doesn't match,
        // so the paw passes over it.
        Indicate(static () => In<PaperButton>(GoalList, static button => button is { Parent: AchievementCellView, IsUsable: true }));
        await Say(2, CatMood.Pointing);
    }

    void FindAchievementButton() => Indicate(static () => Door(ContentType.Achievement));
}
