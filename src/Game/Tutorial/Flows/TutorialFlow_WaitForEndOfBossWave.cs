/*
 * Follows the outcome of a boss wave: the first SuccessState value becomes Won or Lost, and later
 * ones are ignored by Take(1). A loss brings the words of comfort in TeachAsync, while PraiseAsync
 * shows the reward.
 */
using Quellor.Art.Scene;
using Quellor.Game.Fishing.Progress;
using R3;

namespace Quellor.Game.Tutorial.Flows;

/// <summary>The first great fish.</summary>
public sealed class TutorialFlow_WaitForEndOfBossWave(int achievementGid) : TutorialFlowRunner(achievementGid)
{
    const int Won = 1, Lost = 2;

    protected override void SetFlowSequence() =>
        Container.Resolve<ProgressViewModel>().SuccessState.Take(1).Subscribe(hasWon => Signal(hasWon ? Won : Lost)).AddTo(CompositeDisposable);

    protected override async Task TeachAsync()
    {
        await Say(1, CatMood.Startled, () => FlowProgress == Lost);
        await WaitFor(Lost);
        await Say(3, CatMood.Musing);
    }

    protected override Task PraiseAsync() => ShowReward(2);
}
