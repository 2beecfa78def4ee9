/*
 * Teaches the player to raise attack damage in GrowthPanel. The level is watched from
 * SetFlowSequence on, before any teaching, so an upgrade counts however the player gets there.
 * TeachAsync leads to the panel and points at the enhance button, and PraiseAsync shows the way
 * out if the player is still there.
 */
using Quellor.Art.Scene;
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>Gold becomes attack.</summary>
public sealed class TutorialFlow_UpgradeNormalAbility_AttackDamage(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Upgraded = 1, LevelBefore = 2;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.Character, ContentType.NormalAbilityUpgrade];

    protected override bool IsDone => FlowProgress == Upgraded || IsReached;

    protected override void SetFlowSequence()
    {
        WaitForAttackAbilityUpgrade();
        OpenContents(0);
    }

    protected override async Task TeachAsync()
    {
        await LeadTo(GrowthPanel, 1, CatMood.Pointing, static () => Door(ContentType.Character));
        // Null as long as the sheet or its cell can't be found, which leaves nothing to point at.
        Indicate(static () => In<CharacterGrownSheet>(GrowthPanel)?.ShowCell(AbilityType.AttackDamage)?.EnhanceButton);
        await Say(2, CatMood.Explaining);
    }

    protected override async Task PraiseAsync()
    {
        if (Place != GrowthPanel) return;
        Indicate(static () => CloseOf(GrowthPanel));
        await Say(3, CatMood.Cheering);
    }

    void WaitForAttackAbilityUpgrade()
    {
        var attack = Container.Resolve<CharacterViewModel>().CurrentCharacter.NormalAbilityDatas[AbilityType.AttackDamage];
        // Level 2 goes on waiting and level 3 signals; a character already above 2 meets the
        // condition from the start.
        SignalWhen(() => attack.Level > LevelBefore, Upgraded);
    }
}
