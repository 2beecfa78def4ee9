/*
 * Completes some goals without playing a lesson, comes back and starts the tutorial. With no goals
 * behind, it begins at lesson 1 with the aquarium shut; with three, it begins at lesson 11, the
 * aquarium is open and a fish counts as caught.
 */
using Quellor.Game.MasterData;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tutorial;

namespace Quellor.Game.Tests.Tutorial;

public sealed class OldSaveTests
{
    [Theory]
    [InlineData(0, 1, false)]
    [InlineData(3, 11, true)]
    public void Who_sailed_before_there_were_lessons_keeps_open_doors(int goalsBehind, int lesson, bool isOpen)
    {
        using var visit = new Visit();
        for (var i = 0; i < goalsBehind; i++)
        {
            visit.Goals.GetMainAchievementProgressModel.ProgressValue = 1e6;
            visit.Goals.CompleteMainAchievementProcess();
        }
        visit.ComeBack();
        visit.Get<TutorialViewModel>().StartTutorial();

        Assert.Equal(lesson, visit.Get<TutorialViewModel>().TutorialIndex);
        Assert.Equal(isOpen, visit.Contents.GetOpenState(ContentType.Aquarium));
        Assert.Equal(isOpen, TutorialViewModel.HasCaughtFishForTutorial);
    }
}
