/*
 * Plays the lessons on the full game through a Newcomer, step by step, until a lesson number or a
 * time on the clock is reached. What came of it is judged by the terms heard, the tracked counts
 * and the sea reached. Where a lesson waits for a later main goal, the tests pass that goal by
 * hand; only the half-hour run has to get there by its presses alone. Seeds fix the random choices
 * of each run.
 */
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Growth.Gear;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Tutorial;
using Quellor.Game.Tutorial.Flows;
using Xunit.Abstractions;

namespace Quellor.Game.Tests.Tutorial;

public sealed class LessonTests(ITestOutputHelper output)
{
    /// <summary>Presses in one lesson after which somebody would call it stuck.</summary>
    const int MostPresses = 250;

    /// <summary>
    /// Astray and leaving are chances per round, each held against its own random number: with 0.3
    /// and 0.04, about thirty rounds in a hundred begin with a stray press and four with a restart.
    /// They also decide how much is checked at the end, since the exact counts hold only for
    /// somebody who keeps to the cat.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 0.25, 0)]
    [InlineData(3, 0, 0.1)]
    [InlineData(4, 0.3, 0.04)]
    public void Whoever_follows_the_cat_comes_through_all_lessons(int seed, double astray, double leaving)
    {
        var rng = new Random(seed);
        using var player = new Newcomer(seed);
        // Lesson 0 doesn't exist, so the first round already counts as a change of lesson and gets
        // its riches.
        var (presses, lesson) = (0, 0);
        while (player.Lessons.Current is { } current)
        {
            if (lesson != player.Lessons.TutorialIndex)
            {
                // Written before the numbers are replaced, so the line tells of the lesson just
                // finished.
                output.WriteLine($"{lesson}: {presses} presses, goal {player.Goals.InProgressMainAchievementGid}, {player.Navigation.GetTopViewName()}");
                (lesson, presses) = (player.Lessons.TutorialIndex, 0);
                player.GetRich();
            }
            while (player.Goals.InProgressMainAchievementGid < current.FlowRunner.AchievementGid) player.PassGoal();
            if (rng.NextDouble() < astray) player.PressAnything();
            if (rng.NextDouble() < leaving) player.ComeBack();
            player.FollowTheCat();
            // Counts rounds rather than single presses, and starts again with each lesson: the
            // 250th round in the same lesson fails.
            Assert.True(++presses < MostPresses, $"lesson {lesson} is stuck at {player.Navigation.GetTopViewName()} in {player.Cat.Place} with {player.Cat.Target}");
        }
        // The index ends one past the last lesson, which is also where Current becomes null and
        // the loop stops.
        Assert.Equal(TutorialFlows.Count + 1, player.Lessons.TutorialIndex);
        Assert.Empty(player.Errors);
        if (astray > 0) return;
        // Three presents of thirty pieces, none of them twice.
        Assert.Equal(90, player.Get<BehaviourTrackingManager>().GetBehaviourValue(TrackingType.Gacha, CustomIdentifierType.Equipment));
        // Whoever comes back on deck is past some of the words.
        if (leaving > 0) return;
        // The first fish is praised where it swims.
        Assert.Equal(Places.Tank, player.Heard["DESC_TUTORIAL_10_06"]);
        // Lessons that are much alike have words of their own.
        foreach (var bottles in new[] { 5, 7 })
            for (var line = 1; line <= 4; line++) Assert.Contains($"DESC_TUTORIAL_{bottles:00}_{line:00}", player.Heard.Keys);
        // For lesson 3 some term has to start with DESC_TUTORIAL_03_, so a lesson that passes
        // without a word is noticed.
        Assert.All(Enumerable.Range(1, TutorialFlows.Count), lesson => Assert.Contains(player.Heard.Keys, term => term.StartsWith($"DESC_TUTORIAL_{lesson:00}_", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_paw_leads_only_to_a_rod_that_waits_to_be_worn(bool isWorn)
    {
        const int rods = 4;
        using var player = new Newcomer(8);
        // Runs until lesson 5 has begun, so that all of lesson 4 has been heard.
        while (player.Lessons.TutorialIndex <= rods)
        {
            while (player.Goals.InProgressMainAchievementGid < player.Lessons.Current!.Value.FlowRunner.AchievementGid) player.PassGoal();
            player.FollowTheCat();
            var gear = player.Get<EquipmentViewModel>();
            if (isWorn && gear.RecommendedEquipmentTypeOrderStack.Contains(EquipmentType.Rod)) gear.EquipRecommendedEquipment(EquipmentType.Rod);
        }
        Assert.Contains("DESC_TUTORIAL_04_04", player.Heard.Keys);
        Assert.Equal(!isWorn, player.Heard.ContainsKey("DESC_TUTORIAL_04_06"));
    }

    [Fact]
    public void The_paw_leaves_the_fight_to_whoever_presses_there()
    {
        using var player = new Newcomer(6);
        // Lesson 2 doesn't begin before the first main goal is passed.
        player.PassGoal();
        // Speech is pressed away and anything else followed, until lesson 2 has begun and the paw
        // points at something.
        while (player.Lessons.TutorialIndex < 2 || player.Cat.Target is null)
            if (player.Cat.Dialog.IsSpeaking) player.PressSea();
            else player.FollowTheCat();

        // A press elsewhere takes the paw away at once, and within ten seconds it has to be back.
        player.PressSea();
        Assert.Null(player.Cat.Target);
        player.Loop.Run(10);
        Assert.NotNull(player.Cat.Target);
    }

    [Fact]
    public void Half_an_hour_of_inviting_things_leads_to_the_second_sea()
    {
        using var player = new Newcomer(7);
        var progress = player.Get<ProgressViewModel>();
        var goal = 0;
        // Stops early once the second sea and lesson 8 are reached. Otherwise the clock ends it
        // after 1800 seconds, so the sea has to be checked again below.
        while (player.Loop.Clock.Time < 1800 && !(progress.HighestMap > 1 && player.Lessons.TutorialIndex > 7))
        {
            player.PressWhatInvites();
            // Only a change of goal is worth a line in the output.
            if (goal == player.Goals.InProgressMainAchievementGid) continue;
            goal = player.Goals.InProgressMainAchievementGid;
            output.WriteLine($"{player.Loop.Clock.Time / 60:0.0} min: goal {goal}, lesson {player.Lessons.TutorialIndex}");
        }
        var counts = player.Get<BehaviourTrackingManager>();
        foreach (var done in new[] { TrackingType.NormalAbilityUpgrade, TrackingType.EquipEquipment, TrackingType.GetCharacterSkill })
            Assert.True(counts.GetBehaviourValue(done, CustomIdentifierType.All) > 0, $"{done} is missing");
        Assert.True(counts.GetBehaviourValue(TrackingType.Gacha, CustomIdentifierType.Equipment) > 0);
        Assert.True(progress.HighestMap > 1, $"still in the first sea, at goal {goal}");
    }
}
