/*
 * Leads the player to a tab of the Gear view, gives one free draw there and points at the way out
 * of the opened bottles. TeachAsync runs the listed steps in order; SetPopup has to come before
 * LeadToTab, which reads the progress that the tab watch signals.
 */
using Quellor.Art.Scene;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first relics come up for free, and the cat has nothing left to teach.</summary>
public sealed class TutorialFlow_ArtifactGacha(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Tab = 1, FreeDraw = 1;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.Artifact];

    /// <summary>
    /// The draw may reach the goal while its bottles still lie on top, so the lesson goes on and
    /// the paw stays on their close button until they are gone.
    /// </summary>
    protected override bool IsDone => IsReached && !IsTop(OpenedBottles);

    static GachaButtonController? Draws => In<GachaButtonController>(Gear);

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([SetPopup, FindTab, SetGachaButton, SetConfirmButton]);
    }

    protected override async Task TeachAsync()
    {
        await LeadTo(Gear, 1, CatMood.Musing, static () => Door(ContentType.Equipment), again: 6);
        Next(SetPopup);
        await LeadToTab(FindTab);
        Next(SetGachaButton);
        await LeadTo(OpenedBottles, 3, CatMood.Pointing);
        Next(SetConfirmButton);
        await Say(4, CatMood.Startled);
    }

    protected override async Task PraiseAsync()
    {
        Indicate(static () => Buffs()?.BaitBuffButtonModule);
        await Say(5, CatMood.Greeting);
    }

    void SetPopup() => WatchTab(Gear, Tab);

    void FindTab() => IndicateTab(Gear, Tab);

    /// <summary>
    /// Done also ends the tab watch, being neither OtherTab nor RightTab.
    /// </summary>
    void SetGachaButton() => Give(static () => Draws?.GachaButtons[FreeDraw], Done, static () => Draws?.OnTutorialGachaButton_Click(FreeDraw), static () => Draws?.WordsOf(FreeDraw));

    void SetConfirmButton() => Indicate(static () => CloseOf(OpenedBottles));
}
