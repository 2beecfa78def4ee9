/*
 * Points at the bait buff's button with one line of speech, and cheers with a second one
 * afterwards.
 */
using Quellor.Art.Scene;
using Quellor.Game.MasterData;
using static Quellor.Game.Tutorial.Flows.Places;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The cat cheers.</summary>
public sealed class TutorialFlow_UseBaitBuff(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.BaitBuff];

    protected override void SetFlowSequence()
    {
        OpenContents(0);
        FlowSequenceList.Add(FindBaitBuffButton);
    }

    protected override async Task TeachAsync()
    {
        Next(FindBaitBuffButton);
        await Say(1, CatMood.Proud);
    }

    protected override Task PraiseAsync() => Say(2, CatMood.Cheering);

    /// <summary>
    /// Looked up when asked for, and null while Buffs() finds nothing, so the step may begin before
    /// the button exists.
    /// </summary>
    void FindBaitBuffButton() => Indicate(static () => Buffs()?.BaitBuffButtonModule);
}
