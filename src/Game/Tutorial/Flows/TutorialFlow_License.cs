/*
 * Leads the player to the licence tab of the growth panel and makes one press of the promote
 * button free. SetPopup starts the tab watch that LeadToTab depends on, and Give saves Done with
 * the gift, so that a later visit only points at the button.
 */
using Quellor.Art.Scene;
using Quellor.Game.Growth.Licence;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first licence is free.</summary>
public sealed class TutorialFlow_License(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Tab = 1;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.License];

    static CharacterLicenceSheet? Sheet => In<CharacterLicenceSheet>(GrowthPanel);

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([SetPopup, FindTab, SetOpenButton]);
    }

    protected override async Task TeachAsync()
    {
        await LeadTo(GrowthPanel, 1, CatMood.Startled, static () => Door(ContentType.Character), again: 5);
        Next(SetPopup);
        await LeadToTab(FindTab);
        Next(SetOpenButton);
        await Say(3, CatMood.Pointing);
    }

    /// <summary>
    /// Closed views are dropped from the way before this is told, so Place differs once the panel
    /// is gone; the completed task then ends the flow in silence.
    /// </summary>
    protected override Task PraiseAsync() => Place == GrowthPanel ? Say(4, CatMood.Proud) : Task.CompletedTask;

    void SetPopup() => WatchTab(GrowthPanel, Tab);

    void FindTab() => IndicateTab(GrowthPanel, Tab);

    void SetOpenButton() => Give(static () => Sheet?.PromoteButton, Done, static () => Sheet?.EnhanceButton_ClickOnTutorial());
}
