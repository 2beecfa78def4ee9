/*
 * Leads the player to the skill book and points at a skill that can be obtained, until the skill
 * at index 1 is theirs or the goal is reached. It leaves the list of steps empty and calls
 * Indicate directly, so NextTutorialSequence has nothing to run here.
 */
using Quellor.Art.Scene;
using Quellor.Engine.Ui;
using Quellor.Game.Growth.Skills;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first skill.</summary>
public sealed class TutorialFlow_ObtainCharacterSkill(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int FirstSkill = 1, Learnt = 2;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.CharacterSkill];

    protected override bool IsDone => FlowProgress == Learnt || IsReached;

    CharacterSkillViewModel SkillBook => Container.Resolve<CharacterSkillViewModel>();

    protected override void SetFlowSequence()
    {
        // Progress has already been loaded when this runs, so the signal isn't overwritten. A
        // saved 2 needs no watching.
        if (TutorialFlowModel.FlowSequence < Learnt) SignalWhen(() => SkillBook.characterSkillDatas[FirstSkill].IsGet, Learnt);
    }

    protected override async Task TeachAsync()
    {
        // Sent from here because the hooks are not yet filled while SetFlowSequence runs.
        SendCustomEvent("OpenContents");
        await LeadTo(Skills, 1, CatMood.Explaining, static () => Door(ContentType.CharacterSkill));
        Indicate(FindObtainButton);
        await Say(2, CatMood.Pointing);
    }

    /// <summary>Whoever has closed the book is watching already.</summary>
    protected override async Task PraiseAsync()
    {
        if (Place != Skills) return;
        Indicate(static () => CloseOf(Skills));
        await Say(3, CatMood.Proud);
    }

    /// <summary>
    /// The paw has no target while no skill is both missing and obtainable.
    /// </summary>
    Selectable? FindObtainButton() => In<CharacterSkillCellView>(Skills, cell => !cell.Skill.IsGet && SkillBook.CanObtainCharacterSkill(cell.Skill))?.ObtainSkillButton;
}
