using R3;

namespace Quellor.Game.Growth.Buffs;

/// <summary>A timed bonus. Its widgets follow the streams and ask for its use.</summary>
public abstract class BuffModelBase
{
    protected BuffModelBase(double remainDurationSeconds, BuffState state)
    {
        RemainDurationSeconds = new ReactiveProperty<double>(remainDurationSeconds);
        BuffState = new ReactiveProperty<BuffState>(state, equalityComparer: null);
    }

    public ReactiveProperty<double> RemainDurationSeconds { get; }
    public ReactiveProperty<BuffState> BuffState { get; }

    /// <summary>Asks for the buff. There is none while nobody could answer: the buff runs by itself then.</summary>
    public Subject<Unit>? UseMsg { get; set; }

    public bool IsRunning => RemainDurationSeconds.Value > 0;
}
