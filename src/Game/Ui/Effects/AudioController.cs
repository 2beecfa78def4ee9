/*
 * Asks AudioHelper to play or stop one sound, when its owner starts or each time it is enabled, as
 * executePoint says. Execute chooses the call: an sfxType other than Fx.None goes before bgmType.
 * To play, the delay is handed on to AudioHelper; to stop, StopAsync waits it out here.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.App.Sounds;

namespace Quellor.Game.Ui.Effects;

/// <summary>Lets a sound begin, or end, when its owner comes into sight.</summary>
public sealed class AudioController : Component
{
    public enum ExecutePoint { Started, Enabled }

    CancellationTokenSource? _stop;

    /// <summary>False stops the sound instead.</summary>
    public bool executePlay { get; init; } = true;
    public Fx sfxType { get; init; }
    /// <summary>Counts where there is no effect.</summary>
    public Bgm bgmType { get; init; }
    public ExecutePoint executePoint { get; init; } = ExecutePoint.Enabled;
    public float delaySeconds { get; init; }

    public void Execute(float delay)
    {
        if (!executePlay) StopAsync(delay).Forget();
        else if (sfxType != Fx.None) AudioHelper.Play(sfxType, delay);
        else AudioHelper.Play(bgmType, delay);
    }

    protected override void OnStart()
    {
        if (executePoint == ExecutePoint.Started) Execute(delaySeconds);
    }

    protected override void OnEnabled()
    {
        if (executePoint == ExecutePoint.Enabled) Execute(delaySeconds);
    }

    /// <summary>
    /// Reaches only a stop that is still waiting, since _stop is set in StopAsync alone; a delayed
    /// play is not called back.
    /// </summary>
    protected override void OnDisabled() => _stop?.Cancel();

    async Task StopAsync(float delay)
    {
        _stop = new CancellationTokenSource();
        if (delay > 0) await Frame.Delay(delay, _stop.Token);
        if (sfxType != Fx.None) AudioHelper.Stop(sfxType);
        else AudioHelper.Stop(bgmType);
    }
}
