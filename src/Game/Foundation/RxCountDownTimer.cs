using Quellor.Engine.Loop;
using R3;

namespace Quellor.Game.Foundation;

/// <summary>Counts seconds of play down to zero. Its stream tells the time left whenever another period is over.</summary>
public class RxCountDownTimer : IDisposable
{
    readonly Subject<float> _added = new();
    Subject<float> _left = new();
    IDisposable? _run;
    CancellationTokenSource _over = new();
    float _period = 1;
    float _lastTold;

    public RxCountDownTimer()
    {
    }

    /// <param name="countTime">Seconds.</param>
    /// <param name="period">Seconds between two values.</param>
    public RxCountDownTimer(int countTime, float period) => Create(countTime, period);

    public float LeftTime { get; private set; }
    public float TimeScale { get; set; } = 1;
    public bool IsPaused { get; private set; }

    /// <summary>The whole time at the start, then each full period, at last 0.</summary>
    public Observable<float> Observable => _left;
    public Observable<float> AddTimeObservable => _added;

    /// <summary>Cancelled at zero, by <see cref="Stop"/>, or with the token of the start.</summary>
    public CancellationToken CancellationToken => _over.Token;

    public virtual void Create(int countTime, float period)
    {
        LeftTime = countTime;
        _period = period;
        _left = new Subject<float>();
    }

    public virtual void Start(CancellationToken token = default)
    {
        _run?.Dispose();
        _over = CancellationTokenSource.CreateLinkedTokenSource(token);
        _left.OnNext(_lastTold = LeftTime);
        _run = R3.Observable.EveryUpdate(_over.Token).Subscribe(_ => Step((float)GameLoop.Current.Clock.Delta * TimeScale));
    }

    public void Stop()
    {
        _run?.Dispose();
        _over.Cancel();
    }

    public void Pause() => IsPaused = true;

    public void Resume() => IsPaused = false;

    public void AddTime(float seconds)
    {
        LeftTime += seconds;
        _added.OnNext(seconds);
    }

    public virtual void Dispose()
    {
        _run?.Dispose();
        _added.Dispose();
        GC.SuppressFinalize(this);
    }

    void Step(float seconds)
    {
        if (IsPaused) return;

        LeftTime = MathF.Max(0, LeftTime - seconds);
        if (LeftTime <= 0)
        {
            _run?.Dispose();
            _left.OnNext(0);
            _left.OnCompleted();
            _over.Cancel();
        }
        else if (_lastTold - LeftTime > _period)
        {
            _lastTold = LeftTime;
            _left.OnNext(MathF.Ceiling(LeftTime / _period) * _period);
        }
    }
}
