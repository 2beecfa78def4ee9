using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.App.Clocks;
using Quellor.Game.App.Settings;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.MasterData;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Tracking;
using R3;

namespace Quellor.Game.EventSeas;

/// <summary>What a secret sea knows of its stages, its records and the trip under way.</summary>
public abstract class SecretSeaViewModelBase : ViewModelBase, IRefreshable
{
    [Inject] protected readonly ICurrencyManageable CurrencyManager = null!;
    [Inject] protected readonly ITrackingManageable Tracking = null!;

    readonly ReactiveProperty<bool> _canEnter = new(), _canSkip = new();
    readonly CompositeDisposable _subscriptions = [];

    public abstract GameMode Mode { get; }
    public abstract ContentType ContentType { get; }
    public abstract CustomIdentifierType TrackingId { get; }

    /// <summary>What a trip to the chosen stage or monster costs.</summary>
    public abstract CurrencyVo Fee { get; }

    /// <summary>Seconds of a trip.</summary>
    public virtual int TimeLimit => 60;

    public ReadOnlyReactiveProperty<bool> CanEnter => _canEnter;
    public ReadOnlyReactiveProperty<bool> CanSkip => _canSkip;

    /// <summary>From 1: the stage or monster that the next trip leads to.</summary>
    public int Chosen { get; private set; } = 1;

    /// <summary>How many there are to choose from now, and in all.</summary>
    public abstract int OpenedCount { get; }
    public abstract int Count { get; }

    /// <summary>What the best trip to the chosen place brought.</summary>
    public abstract IReadOnlyList<CurrencyVo> BestRewards { get; }

    /// <summary>What the trip under way, or the last one, has brought.</summary>
    public abstract IReadOnlyList<CurrencyVo> Rewards { get; }

    /// <summary>Goes with the way into the sea.</summary>
    public virtual object? UserData => null;

    /// <summary>What the sea takes for a trip, and how many a day brings.</summary>
    protected abstract IReadOnlyList<(CurrencyType Type, int Daily)> Tickets { get; }

    public abstract bool CanNextWave();

    /// <summary>Moves on after a catch. NextMap says that the trip is complete.</summary>
    public abstract ProgressChangeState NextWave();

    public override void InitializeFinally()
    {
        foreach (var (type, daily) in Tickets)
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

    public void RefreshReactive()
    {
        _canEnter.Value = CurrencyManager.EnoughCurrency(Fee.Type, (double)Fee.Amount);
        _canSkip.Value = _canEnter.Value && BestRewards.Any(reward => reward.Amount > 0);
    }

    public virtual void Refresh(RefreshDurationType durationType)
    {
        if (durationType != RefreshDurationType.Daily) return;
        foreach (var (type, daily) in Tickets)
            CurrencyManager.VariateCurrency(type, Math.Clamp(ItemDefines.MaxTicketItemAmount - CurrencyManager.GetCurrencyAmount(type), 0, daily));
    }
}
