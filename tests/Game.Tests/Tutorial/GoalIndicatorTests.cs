/*
 * Checks how the main goal steers the tutorial's light and which kinds of draw are open. GoTo
 * completes goals until the wanted one is in progress, and Open then lists the open kinds as one
 * string to compare. The light and the lesson flags are static in TutorialViewModel, so they are
 * read without the visit, and the last test makes sure that ComeBack resets them.
 */
using Quellor.Game.App.Tutorial;
using Quellor.Game.MasterData;
using Quellor.Game.Shop.Draws;
using Quellor.Game.Tests.Lobby;
using Quellor.Game.Tutorial;

namespace Quellor.Game.Tests.Tutorial;

public sealed class GoalIndicatorTests
{
    [Fact]
    public void The_button_that_serves_the_goal_is_lit_until_the_goal_can_be_claimed()
    {
        using var visit = new Visit();
        Assert.Equal(TutorialIndicatorType.None, TutorialViewModel.ActivatedIndicatorType.CurrentValue);
        GoTo(visit, 2);
        Assert.Equal(TutorialIndicatorType.NormalAbility_AttackDamage, TutorialViewModel.ActivatedIndicatorType.CurrentValue);
        // Two upgrades are all that goal 2 asks for, and the light goes out as soon as it is
        // completable, before anybody claims it.
        visit.Counts.AddBehaviourValue(TrackingType.NormalAbilityUpgrade, "1", 2);
        Assert.True(visit.Goals.GetMainAchievementProgressModel.Completable);
        Assert.Equal(TutorialIndicatorType.None, TutorialViewModel.ActivatedIndicatorType.CurrentValue);
    }

    [Fact]
    public void Rods_reels_and_lures_open_one_after_the_other_and_what_was_drawn_stays_open()
    {
        using var visit = new Visit();
        Assert.Equal("", Open(visit));
        GoTo(visit, 4);
        Assert.Equal("Rod", Open(visit));
        Assert.Contains("15", GachaViewModel.GetLockMessage(GachaType.Lure));

        visit.Get<TutorialRepository>().Update();
        // An older game had all of them at once.
        var draws = visit.Get<GachaViewModel>();
        // At goal 4 lures are still locked, hence the force. After the return the draw alone keeps
        // Lure open, while Reel still waits for its goal.
        draws.Gacha(draws.GetGachaInfo(GachaType.Lure), 0, force: true);
        visit.ComeBack();
        Assert.Equal("Rod Lure", Open(visit));
        GoTo(visit, 9);
        Assert.Equal("Rod Reel Lure", Open(visit));
    }

    [Fact]
    public void What_a_lesson_holds_is_let_go_with_its_visit()
    {
        using var visit = new Visit();
        TutorialViewModel.PausedFightingForTutorial = true;
        TutorialViewModel.SetAllowIndicatorChange(false);
        visit.ComeBack();
        Assert.Equal((false, true), (TutorialViewModel.PausedFightingForTutorial, TutorialViewModel.AllowTutorialIndicatorChange));
    }

    /// <summary>
    /// The order is that of the array, not that of opening, and nothing open gives an empty string.
    /// </summary>
    static string Open(Visit visit) => string.Join(' ', new[] { GachaType.Rod, GachaType.Reel, GachaType.Lure }.Where(visit.Get<GachaViewModel>().IsAccessible));

    static void GoTo(Visit visit, int goal)
    {
        // The index counts from 0 and goals from 1, so goal 2 is reached at index 1. A goal
        // already passed changes nothing.
        while (visit.Goals.GetMainAchievementProgressModel.InProgressArrayIndex + 1 < goal)
        {
            visit.Goals.GetMainAchievementProgressModel.ProgressValue = 1e6;
            visit.Goals.CompleteMainAchievementProcess();
        }
    }
}
