/*
 * Greets the player until CatchTutorialFish signals the catch or the main quest's goal is reached,
 * then goes on to ShowReward.
 */
using Quellor.Art.Scene;
using Quellor.Game.App.Settings;
using Quellor.Game.MasterData;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first fish.</summary>
public sealed class TutorialFlow_CatchFish(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Caught = 1;

    public override IReadOnlyList<ContentType> OpenedContentTypeInThisFlow => [ContentType.Setting];

    /// <summary>
    /// Progress starts from the saved sequence, so a saved 1 counts as caught and the greeting is
    /// passed over.
    /// </summary>
    protected override bool IsDone => FlowProgress == Caught || IsReached;

    protected override void SetFlowSequence() => OpenContents(0);

    public void CatchTutorialFish()
    {
        Signal(Caught);
        ConfigHelper.ContentOpened = false;
    }

    protected override Task TeachAsync() => Say(1, CatMood.Greeting);

    protected override Task PraiseAsync() => ShowReward(2);
}
