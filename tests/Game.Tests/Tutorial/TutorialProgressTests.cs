/*
 * Checks where the tutorial takes up again after a return, from the saved lesson and the main
 * goals already passed. At writes both into a fresh visit and comes back, so the tests see a game
 * that has loaded them; nothing of the tutorial runs before StartTutorial is called.
 */
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Flows;
using R3;

namespace Quellor.Game.Tests.Tutorial;

public sealed class TutorialProgressTests
{
    /// <summary>
    /// The columns are the saved lesson, the goals passed and the lesson begun. With lesson 6 saved
    /// and 19 goals behind, it goes on at 7, not further. A number above TutorialFlows.Count means
    /// that all is done: StartTutorial returns false and the index stays.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(5, 0, 5)]
    // The main quest has gone on: what it left behind is passed over, but nobody loses the bottles.
    [InlineData(2, 4, 4)]
    [InlineData(6, 19, 7)]
    [InlineData(8, 22, 10)]
    [InlineData(21, 0, 21)]
    public void A_saved_lesson_goes_on_where_it_still_makes_sense(int saved, int goalsBehind, int begun)
    {
        using var visit = At(saved, goalsBehind);
        var lessons = visit.Get<TutorialViewModel>();

        Assert.Equal(begun <= TutorialFlows.Count, lessons.StartTutorial());
        Assert.Equal(begun, lessons.TutorialIndex);
        Assert.Equal(begun <= TutorialFlows.Count, TutorialState.InTutorial);
    }

    [Fact]
    public void What_earlier_lessons_have_opened_stays_open()
    {
        using var visit = At(5, 0);
        Assert.True(visit.Contents.GetOpenState(ContentType.Gacha));
        Assert.False(visit.Contents.GetOpenState(ContentType.Artifact));
        Assert.Contains(GachaType.Rod, TutorialState.AccessibleGachaType);
    }

    [Fact]
    public void A_lesson_waits_for_its_goal()
    {
        using var visit = At(2, 0);
        var lessons = visit.Get<TutorialViewModel>();
        var begun = new List<TutorialFlowModel>();
        // Subscribed before StartTutorial, so that a lesson starting too early would be caught.
        using var starts = lessons.StartTutorialFlowMsg.Receive<TutorialFlowModel>().Subscribe(begun.Add);
        lessons.StartTutorial();
        visit.Loop.Run(1);
        Assert.Empty(begun);

        PassGoal(visit);
        visit.Loop.Run(1);
        Assert.IsType<TutorialFlow_UpgradeNormalAbility_AttackDamage>(Assert.Single(begun).FlowRunner);
    }

    static Visit At(int lesson, int goalsBehind)
    {
        var visit = new Visit();
        visit.Get<TutorialRepository>().Update(lesson, 0);
        visit.Get<TutorialRepository>().Update();
        for (var i = 0; i < goalsBehind; i++) PassGoal(visit);
        // The lesson and the goals have to be in place before this, since the return is what loads
        // them.
        visit.ComeBack();
        return visit;
    }

    static void PassGoal(Visit visit)
    {
        visit.Goals.GetMainAchievementProgressModel.ProgressValue = 1e6;
        visit.Goals.CompleteMainAchievementProcess();
    }
}
