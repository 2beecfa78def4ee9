/*
 * Passes main goals until one tracks ability upgrades, then brings the saved visit back with its
 * view models started in reverse order. The same goal must still be current, and the abilities
 * must not count as fully upgraded, whichever part starts first.
 */
using Quellor.Game.Growth.Character;
using Quellor.Game.MasterData;
using Quellor.Game.Start;
using Quellor.Game.Tests.Lobby;

namespace Quellor.Game.Tests.Start;

public sealed class ViewModelStartupTests
{
    [Fact]
    public void A_saved_game_comes_to_life_in_whatever_order_its_parts_start()
    {
        using var visit = new Visit();
        var steps = 0;
        // As far as the first goal that asks how high an upgrade is.
        while (visit.Goals.GetMainAchievementProgressModel.InProgressAchievement.TrackingType != TrackingType.NormalAbilityUpgrade && steps++ < 30)
        {
            // Far more progress than needed, so that the goal can be completed without playing for
            // it.
            visit.Goals.GetMainAchievementProgressModel.ProgressValue = 1e9;
            visit.Goals.CompleteMainAchievementProcess();
        }
        var goal = visit.Goals.InProgressMainAchievementGid;

        visit.ComeBack(ViewModelStartup.ViewModelTypes.Reverse);

        Assert.Equal((goal, false), (visit.Goals.InProgressMainAchievementGid, visit.Get<CharacterViewModel>().IsAllNormalAbilityMaxLevel()));
    }
}
