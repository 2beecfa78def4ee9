/*
 * Feeds the strip of wave cells with progress messages and reads the cells back as a string, one
 * letter for each wave. The view model is moved first and the message published after it, because
 * the message carries the CurrentProgressData of that moment.
 */
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Fishing.Progress.Strip;
using Quellor.Simulation;

namespace Quellor.Game.Tests.Fishing.Scene;

public sealed class WaveStripTests : IDisposable
{
    readonly SimulatedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_follows_the_angler_from_wave_to_wave_and_stage_to_stage()
    {
        var progress = _game.Get<ProgressViewModel>();
        var strip = _game.Loop.Stage.Add(new NormalModeProgressInfoArea());
        strip.Initialize(progress);

        progress.GotoNormalModeSpecificStage(1, 1, 1);
        MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.All, progress.CurrentProgressData));
        // Five waves, the first of them open and the rest neither open nor cleared.
        Assert.Equal("Onnnn", Waves(strip));

        progress.GotoNormalModeSpecificStage(1, 2, 1);
        MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.NextStage, progress.CurrentProgressData));
        progress.GotoNormalModeSpecificStage(1, 2, 4);
        MessageBrokerHelper.Publish(new NextWaveMessage(ProgressChangeState.NextWave, progress.CurrentProgressData));
        _game.Run(0.1);
        // The second stage has six waves, so the strip must change its number of cells as well:
        // three cleared, the fourth open.
        Assert.Equal("cccOnn", Waves(strip));
    }

    static string Waves(NormalModeProgressInfoArea strip)
    {
        var cells = new List<ProgressWaveInfoCellView>();
        strip.GetAllInChildren(cells);
        // The letters follow the order in which the children are found; a state other than Cleared
        // or Opened becomes n.
        return string.Concat(cells.Select(cell => cell.State switch { BaseProgressState.Cleared => 'c', BaseProgressState.Opened => 'O', _ => 'n' }));
    }
}
