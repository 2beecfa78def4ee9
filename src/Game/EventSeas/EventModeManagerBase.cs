using Quellor.Engine;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Game.App.Messages;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Scene;
using Quellor.Game.Fishing.States;
using R3;

namespace Quellor.Game.EventSeas;

/// <summary>
/// A trip against the clock. It begins once and ends once, whoever ends it; then the angler rests until somebody sends the ship home.
/// </summary>
public abstract class EventModeManagerBase : GameModeManagerBase
{
    /// <summary>Seconds in which a loss or the last fish is still watched.</summary>
    const double LossSeconds = 1.9, LandingSeconds = 1.1;

    [Inject] protected readonly EventRunViewModel Run = null!;

    readonly GameTimer _timer = new();
    bool _isSetUp, _isClockRunning, _isTimeOver;

    public EventEnd End { get; private set; }
    /// <summary>It broke before it had brought anything.</summary>
    public bool IsTicketBack { get; private set; }

    public bool IsOver => End != EventEnd.None;
    public sealed override GameTimer Timer => _timer;
    public override int MapIndex => EventWaters.MapOf(Mode).Index;
    public override int FishAppearanceMapIndex => MapIndex;

    protected virtual int TimeLimit => 60;

    /// <summary>Above the fish. Off where the trip's page tells how it is, or where the fish can't be worn down.</summary>
    protected virtual bool ShowsHealthGauge => false;

    /// <summary>How fast the angler casts and lands, against everyday fishing.</summary>
    protected virtual double Rhythm => 1;

    bool IsLanding => CurrentState is FishingFsmState.Landing or FishingFsmState.LandingAndCasting;

    public sealed override void Initialize()
    {
        if (_isSetUp) return;
        _isSetUp = true;
        base.Initialize();
        _timer.Create(TimeLimit, 1);
        _timer.Observable.Subscribe(left =>
        {
            if (left <= 0) OnTimeOver();
        });
        GameCharacter.Animator.Speed = Rhythm;
        Begin();
    }

    /// <summary>The clock starts with the first cast, when there is something to see.</summary>
    public sealed override IngameFishData GenerateTargetFish()
    {
        if (IsOver) ChangeState(FishingFsmState.Idle);
        else if (!_isClockRunning)
        {
            _isClockRunning = true;
            _timer.Start(Life);
        }
        return ChooseFish();
    }

    public sealed override void CreateFightingEntities()
    {
        ShareData.TargetFishController?.ShowHealthGauge(ShowsHealthGauge);
        base.CreateFightingEntities();
        (ShareData.TargetFishController as GameMonsterController)?.PostCreateFightingEntities();
    }

    public sealed override void CatchRewards()
    {
        if (IsOver) return;
        ForgetFailures();
        PayCatch();
        if (_isTimeOver) Finish(EventEnd.TimeOver);
    }

    public sealed override FishingFsmState CatchFish()
    {
        if (IsOver) return FishingFsmState.Null;
        var next = MoveOn();
        if (next == FishingFsmState.Null) Finish(EventEnd.Complete);
        return next;
    }

    /// <summary>The angler keeps the wounds of this trip.</summary>
    public sealed override void ChangeStage()
    {
    }

    /// <summary>The fight is lost, or the player has had enough.</summary>
    public sealed override void MissFish() => Finish(CurrentState == FishingFsmState.Failure ? EventEnd.Lost : EventEnd.Left);

    /// <summary>Nothing follows a trip: there was one ticket.</summary>
    public sealed override void ChangeProgress()
    {
        if (IsOver) ChangeState(FishingFsmState.Idle);
        else Finish(EventEnd.Broken);
    }

    public override void GameModeFinished() => Finish(EventEnd.Left);

    /// <summary>The visit ends in the middle of the trip. What it has come to counts at once; the next visit pays it, and says so.</summary>
    public void BreakOff()
    {
        if (!_isSetUp || IsOver) return;
        End = EventEnd.Broken;
        Settle();
    }

    public override void Dispose()
    {
        GameCharacter.Animator.Speed = 1;
        base.Dispose();
    }

    /// <summary>Before the ship arrives: a new run in the event's records, music.</summary>
    protected abstract void Begin();

    protected abstract IngameFishData ChooseFish();

    /// <summary>What a catch is worth. Tell <see cref="Run"/> of everything that is paid or owed.</summary>
    protected abstract void PayCatch();

    /// <summary>What follows a catch; Null when the trip is complete.</summary>
    protected abstract FishingFsmState MoveOn();

    /// <summary>The last moment to change records and what the trip owes.</summary>
    protected virtual void OnFinish()
    {
    }

    void Finish(EventEnd end)
    {
        if (IsOver) return;
        End = end;
        _timer.Stop();
        Settle();
        IsTicketBack = Run.Close(isBroken: end == EventEnd.Broken);
        MessageBrokerHelper.Publish(new SecretSeaFinishMessage());
        RestAsync().Forget();
    }

    void Settle()
    {
        try
        {
            OnFinish();
        }
        catch (Exception error)
        {
            Log.Error(GetType().Name, error);
        }
    }

    /// <summary>A fish that gave in before the bell is caught, even if its last moments take longer.</summary>
    void OnTimeOver()
    {
        _isTimeOver = true;
        if (CurrentState != FishingFsmState.InFighting || ShareData.TargetFishFightingData is not { IsDead: true }) Finish(EventEnd.TimeOver);
    }

    async Task RestAsync()
    {
        // What the present phase has asked for comes first.
        await Frame.Next(Life);
        await Frame.Next(Life);
        if (CurrentState == FishingFsmState.Failure) await Frame.Delay(LossSeconds, Life);
        if (IsLanding) await Frame.Delay(LandingSeconds, Life);
        // A great one takes longer.
        await Frame.Until(() => !IsLanding || !ShareData.IsFishFlying, Life);
        if (CurrentState is FishingFsmState.Null or FishingFsmState.ChangeMap or FishingFsmState.ChangeMapComplete) return;

        ChangeState(FishingFsmState.Idle);
        ShareData.FightResult();
        GameCharacter.Deinitialize();
        ShareData.TargetFishController?.SetupRunaway();
    }
}
