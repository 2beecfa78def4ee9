/*
 * Leads the player to the mastery tab of GrowthPanel and lets them raise whichever mastery they
 * like. TeachAsync goes from the Character door to the panel, then to the tab, and then takes the
 * paw away so that it favours none. The closing words are said if the player is still in
 * GrowthPanel.
 */
using Quellor.Art.Scene;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first mastery, whichever the player likes.</summary>
public sealed class TutorialFlow_ProSkillUpgrade(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Tab = 2;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.ProskillUpgrade];

    protected override bool IsDone => FlowProgress == Done || IsReached;

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.AddRange([SetPopup, FindTab, SetOpenButton]);
    }

    protected override async Task TeachAsync()
    {
        await LeadTo(GrowthPanel, 1, CatMood.Musing, static () => Door(ContentType.Character), again: 5);
        Next(SetPopup);
        await LeadToTab(FindTab);
        Next(SetOpenButton);
        await Say(3, CatMood.Explaining);
    }

    protected override Task PraiseAsync() => Place == GrowthPanel ? Say(4, CatMood.Proud) : Task.CompletedTask;

    void SetPopup() => WatchTab(GrowthPanel, Tab);

    void FindTab() => IndicateTab(GrowthPanel, Tab);

    void SetOpenButton()
    {
        DisableIndicator();
        var masteries = Container.Resolve<CharacterViewModel>().CurrentCharacter.ProfessionalAbilityDatas.Values;
        // The levels are read anew at each check, and one mastery is enough: levels 0, 0, 1 signal
        // Done, while 0, 0, 0 go on waiting.
        SignalWhen(() => masteries.Any(static mastery => mastery.Level > 0), Done);
    }
}
