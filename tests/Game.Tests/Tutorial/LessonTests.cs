using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Game.Tutorial.Lessons;
using Xunit.Abstractions;

namespace Quellor.Game.Tests.Tutorial;

public sealed class LessonTests(ITestOutputHelper output)
{
    /// <summary>Presses in one lesson after which somebody would call it stuck.</summary>
    const int MostPresses = 250;

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 0.25, 0)]
    [InlineData(3, 0, 0.1)]
    [InlineData(4, 0.3, 0.04)]
    public void Whoever_follows_the_cat_comes_through_all_lessons(int seed, double astray, double leaving)
    {
        var rng = new Random(seed);
        using var player = new Newcomer(seed);
        var (presses, lesson) = (0, 0);
        while (player.Lessons.Current is { } current)
        {
            if (lesson != player.Lessons.TutorialIndex)
            {
                output.WriteLine($"{lesson}: {presses} presses, goal {player.Goals.InProgressMainAchievementGid}, {player.Navigation.GetTopViewName()}");
                (lesson, presses) = (player.Lessons.TutorialIndex, 0);
                player.GetRich();
            }
            while (player.Goals.InProgressMainAchievementGid < current.Goal) player.PassGoal();
            if (rng.NextDouble() < astray) player.PressAnything();
            if (rng.NextDouble() < leaving) player.ComeBack();
            player.FollowTheCat();
            Assert.True(++presses < MostPresses, $"lesson {lesson} is stuck at {player.Navigation.GetTopViewName()} with {player.Cat.Hint}");
        }
        Assert.Equal(LessonPlan.All.Count + 1, player.Lessons.TutorialIndex);
        Assert.Empty(player.Errors);
        if (astray > 0) return;
        // Three presents of thirty pieces, none of them twice.
        Assert.Equal(90, player.Get<BehaviourTrackingManager>().GetBehaviourValue(TrackingType.Gacha, CustomIdentifierType.Equipment));
        Assert.All(Enumerable.Range(1, LessonPlan.All.Count), lesson => Assert.Contains(player.Heard, term => term.StartsWith($"DESC_TUTORIAL_{lesson:00}_", StringComparison.Ordinal)));
    }
}
