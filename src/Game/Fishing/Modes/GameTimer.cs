using Quellor.Game.Foundation;

namespace Quellor.Game.Fishing.Modes;

/// <summary>The clock of a boss or of an event.</summary>
public sealed class GameTimer : RxCountDownTimer
{
    float _limitedTime;

    /// <summary>Time won on the way makes it smaller.</summary>
    public float PlayedTime => _limitedTime - LeftTime;

    public override void Create(int countTime, float period)
    {
        base.Create(countTime, period);
        _limitedTime = countTime;
    }

    public bool IsOver() => MathF.Abs(LeftTime) < float.Epsilon;
}
