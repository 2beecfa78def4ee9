using System.Numerics;
using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Messages;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Modes;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Abilities;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using R3;

namespace Quellor.Game.EventSeas.SecretSea;

/// <summary>What a secret sea knows of its stages, its records and the trip under way.</summary>
public abstract class SecretSeaViewModelBase : ViewModelBase, IRefreshable
{
    [Inject] protected readonly ICurrencyManageable CurrencyManager = null!;
    [Inject] protected readonly ITrackingManageable Tracking = null!;

    [Inject] readonly IContentAccess _contents = null!;
    [Inject] readonly ICharacterAbilityManager _character = null!;

    readonly ReactiveProperty<bool> _canEnter = new(), _canSkip = new();
    readonly CompositeDisposable _subscriptions = [];

    public abstract GameMode Mode { get; }
    public abstract ContentType ContentType { get; }
    public abstract CustomIdentifierType TrackingId { get; }

    /// <summary>What a trip to the chosen stage or monster costs.</summary>
    public abstract CurrencyVo Fee { get; }

    /// <summary>Held for it.</summary>
    public int Tickets => (int)CurrencyManager.GetCurrencyAmount(Fee.Type);

    /// <summary>Seconds of a trip.</summary>
    public virtual int TimeLimit => 60;

    public ReadOnlyReactiveProperty<bool> CanEnter => _canEnter;
    public ReadOnlyReactiveProperty<bool> CanSkip => _canSkip;

    /// <summary>From 1: the stage or monster that the next trip leads to.</summary>
    public int Chosen { get; private set; } = 1;

    /// <summary>How many there are to choose from now, and in all.</summary>
    public abstract int OpenedCount { get; }
    public abstract int Count { get; }

    /// <summary>What this angler gets for a catch that is worth so much.</summary>
    public BigInteger GainOf(CurrencyType type, int amount) => CatchGain.Of(_character.GetAbilities(), Mode, type, amount);

    /// <summary>What the best trip to the chosen place brought.</summary>
    public abstract IReadOnlyList<CurrencyVo> BestRewards { get; }

    /// <summary>Fish, or damage: of the trip under way or the last one, and the best of the chosen place.</summary>
    public abstract BigInteger Score { get; }
    public abstract BigInteger BestScore { get; }

    /// <summary>What the trip set out to beat.</summary>
    public BigInteger ScoreToBeat { get; private set; }

    /// <summary>The fish of the trip in the order in which they were landed.</summary>
    public List<Fish> Caught { get; } = [];

    /// <summary>The stage that the trip has opened; 0 when there is none.</summary>
    public int OpenedStage { get; private set; }

    /// <summary>What the trip under way, or the last one, has brought.</summary>
    public abstract IReadOnlyList<CurrencyVo> Rewards { get; }

    /// <summary>Goes with the way into the sea.</summary>
    public virtual object? UserData => null;

    /// <summary>What the sea takes for a trip, and how many a day brings.</summary>
    protected abstract IReadOnlyList<(CurrencyType Type, int Daily)> DailyTickets { get; }

    public abstract bool CanNextWave();

    /// <summary>Moves on after a catch. NextMap says that the trip is complete.</summary>
    public abstract ProgressChangeState NextWave();

    public override void InitializeFinally()
    {
        foreach (var (type, daily) in DailyTickets)
        {
            // The first day is a day like any other.
            if (ConfigHelper.AccountFirstRun) CurrencyManager.VariateCurrency(type, Math.Max(0, daily - CurrencyManager.GetCurrencyAmount(type)));
            CurrencyManager.GetReactiveCurrencyAmount(type).Subscribe(_ => RefreshReactive()).AddTo(_subscriptions);
        }
    }

    public override void Dispose() => _subscriptions.Dispose();

    public void Choose(int place)
    {
        Chosen = Math.Clamp(place, 1, OpenedCount);
        RefreshReactive();
        StateHasChanged(true);
    }

    /// <summary>Before each trip.</summary>
    protected void BeginTrip()
    {
        ScoreToBeat = BestScore;
        OpenedStage = 0;
        Caught.Clear();
        StateHasChanged(false);
    }

    /// <summary>Call it with the catch itself: the bell may ring before the fish is aboard.</summary>
    protected void TellOpened(int stage, ToastImageType news)
    {
        OpenedStage = stage;
        MessageBrokerHelper.Publish(new ToastImagePopupContentMsg(news, stage));
        Tracking.SetBehaviourValue(TrackingType.ClearEntryTypeContent, TrackingId, stage - 1);
    }

    public void RefreshReactive()
    {
        var canEnter = CurrencyManager.EnoughCurrency(Fee.Type, (double)Fee.Amount);
        if (canEnter && !_canEnter.Value) _contents.SetNotificationState(ContentType.SecretSea, true);
        _canEnter.Value = canEnter;
        _canSkip.Value = _canEnter.Value && BestRewards.Any(reward => reward.Amount > 0);
    }

    public virtual void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        foreach (var (type, daily) in DailyTickets)
            CurrencyManager.VariateCurrency(type, Math.Clamp(ItemDefines.MaxTicketItemAmount - CurrencyManager.GetCurrencyAmount(type), 0, daily));
    }
}
