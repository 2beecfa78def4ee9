/*
 * Checks how waves, stages and maps follow one another on a win or a loss. Most tests jump to a
 * position with GotoNormalModeSpecificStage, call NextWave for a win or ResetWaveFailure for a
 * loss, and compare the resulting map, stage and wave. The switches in ConfigHelper are static and
 * outlive a test, so whoever changes one puts it back at the end.
 */
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Tracking;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Fishing;

public sealed class ProgressTests : IDisposable
{
    readonly SimulatedGame _game = new();
    /// <summary>
    /// Stages in map 1, whose last boss is where a map ends.
    /// </summary>
    readonly int _lastStage = Map.Manager.GetItemByIndex(1).StageAmount;

    ProgressViewModel Progress => _game.Get<ProgressViewModel>();
    (int Map, int Stage, int Wave) Position => (Progress.CurrentProgressData.Map, Progress.CurrentProgressData.Stage, Progress.CurrentProgressData.Wave);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Waves_lead_to_a_boss_and_bosses_to_the_next_stage()
    {
        // Four wins lead from wave 1 to wave 5, the boss of the first stage. The second stage has
        // six waves.
        for (var wave = 1; wave < 5; wave++) Assert.Equal(ProgressChangeState.NextWave, Progress.NextWave());
        Assert.True(Progress.IsBossWave);
        Assert.Equal(ProgressChangeState.NextStage, Progress.NextWave());
        Assert.Equal((1, 2, 1), Position);
        Assert.Equal(6, Progress.WaveCount);
    }

    [Fact]
    public void Who_avoids_the_boss_stays_before_it()
    {
        ConfigHelper.AutoTryAtBossWave = false;
        // Three wins reach wave 4, and the other six leave the angler there, just before the boss.
        for (var i = 0; i < 9; i++) Progress.NextWave();
        Assert.Equal((1, 1, 4), Position);
        ConfigHelper.AutoTryAtBossWave = true;
        Progress.NextWave();
        Assert.True(Progress.IsBossWave);
    }

    [Fact]
    public void The_last_boss_of_a_map_opens_the_next_map_once()
    {
        for (var i = 0; i < 2; i++)
        {
            Progress.GotoNormalModeSpecificStage(1, _lastStage, 6);
            Assert.Equal(ProgressChangeState.NextWave, Progress.NextWave());
            // By default the angler stays at the last stage and begins its waves again, even
            // though the next map is open.
            Assert.Equal((1, _lastStage, 1), Position);
            Assert.Equal(i == 0, _game.Screens.HasNewMap);
            // Cleared by hand, so the second round shows that the same boss doesn't announce the
            // map again.
            _game.Screens.HasNewMap = false;
        }
        Assert.Equal(2, Progress.HighestMap);
        // Beating map 1 opens map 2 and no more: the third is still locked.
        Assert.Equal([false, false, true], _game.Get<MapInfoViewModel>().GetMapCellData().Take(3).Select(map => map.IsLock));

        ConfigHelper.ProceedIndefinitely = true;
        // With this switch on, the same win leads round to the first stage of the map.
        Progress.GotoNormalModeSpecificStage(1, _lastStage, 6);
        Assert.Equal(ProgressChangeState.NextStage, Progress.NextWave());
        Assert.Equal((1, 1, 1), Position);
        ConfigHelper.ProceedIndefinitely = false;
    }

    [Fact]
    public void A_sea_counts_as_reached_once_one_sails_there()
    {
        Progress.GotoNormalModeSpecificStage(1, _lastStage, 6);
        Progress.NextWave();
        // Opening map 2 raises the highest map but not the tracked value, which follows only when
        // one sails there.
        Assert.Equal((2, 1), (Progress.HighestMap, Reached()));
        Progress.GotoNormalModeSpecificStage(2, 1, 1);
        Progress.GotoNormalModeSpecificStage(1, 1, 1);
        // Sailing back to map 1 doesn't lower it.
        Assert.Equal(2, Reached());

        double Reached() => _game.Get<BehaviourTrackingManager>().GetBehaviourValue(TrackingType.ReachMap, CustomIdentifierType.None);
    }

    [Fact]
    public void Going_round_in_a_map_opens_the_next_one_too()
    {
        ConfigHelper.ProceedIndefinitely = true;
        Progress.GotoNormalModeSpecificStage(1, _lastStage, 6);
        Assert.Equal(ProgressChangeState.NextStage, Progress.NextWave());
        ConfigHelper.ProceedIndefinitely = false;
        Assert.Equal((1, 1, 1), Position);
        Assert.Equal(2, Progress.HighestMap);
        Assert.True(_game.Screens.HasNewMap);
    }

    [Fact]
    public void A_loss_costs_a_stage_but_never_the_first()
    {
        Progress.GotoNormalModeSpecificStage(1, 2, 4);
        // The first loss goes from stage 2 to the first wave of stage 1, and the second has no
        // stage left to take.
        Progress.ResetWaveFailure();
        Progress.ResetWaveFailure();
        Assert.Equal((1, 1, 1), Position);
    }

    [Fact]
    public void Lost_stages_are_counted_until_a_boss_is_won_or_another_stage_chosen()
    {
        Progress.GotoNormalModeSpecificStage(1, 3, 1);
        for (var i = 0; i < 4; i++) Progress.ResetWaveFailure();
        // Four losses from stage 3 cost two stages. The other two happen at stage 1 and are not
        // counted.
        Assert.Equal((2, 1), (Progress.StagesLost, Position.Stage));
        Progress.NextWave();
        // Winning an ordinary wave keeps the count. It is cleared when the boss falls and the
        // stage changes.
        Assert.Equal(2, Progress.StagesLost);
        while (Position.Stage == 1) Progress.NextWave();
        Assert.Equal(0, Progress.StagesLost);

        // Lost from stage 2, so there is a count again for the choice of a stage to clear.
        Progress.ResetWaveFailure();
        Progress.GotoNormalModeSpecificStage(1, 3, 1);
        Assert.Equal(0, Progress.StagesLost);
    }

    [Theory]
    [InlineData(1, 3, 0, 3)]
    [InlineData(2, 1, 1, 1)]
    [InlineData(2001, 4, 0, 4)]
    [InlineData(1, 99, 1, 0)] // there is no such stage
    public void Strength_follows_the_stages_of_all_maps_before(int map, int stage, int wholeMaps, int more)
    {
        Progress.GotoNormalModeSpecificStage(map, stage, 1);
        // Stage 1 of map 2 counts all of map 1 and one more. Map 2001 counts like map 1, and stage
        // 99 of map 1 comes to its last stage.
        Assert.Equal(wholeMaps * _lastStage + more, Progress.GetCurrentTotalStage);
    }

    /// <summary>The last map never ends, and every number of the game has to keep up.</summary>
    [Fact]
    public void The_last_map_goes_on_for_ever()
    {
        var last = Map.Manager.GetNormalMaps().Last();
        Progress.GotoNormalModeSpecificStage(last.Index, last.StageAmount, 6);
        Assert.Equal(ProgressChangeState.NextStage, Progress.NextWave());
        // No wrapping round and no stop as in map 1: the stage number grows past the amount in the
        // table.
        Assert.Equal(last.StageAmount + 1, Position.Stage);
    }
}
