using Quellor.Engine.Injection;
using Quellor.Game.App;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Growth;

/// <summary>A sheet on which things are bought: it follows its view model and the purse.</summary>
public abstract class PurseSheet : BrinefoldTabSheetController
{
    [Inject] readonly ICurrencyManageable _purse = null!;

    readonly CompositeDisposable _subscriptions = [];
    bool _isStale;

    protected abstract ViewModelBase Model { get; }

    /// <summary>A purchase changes several things at once; this comes once for all of them, before the next picture.</summary>
    protected abstract void RefreshAll();

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        Model.StateChangedAsObservable().Subscribe(_ => _isStale = true).AddTo(_subscriptions);
        foreach (var currency in StatusBarOption.ShowCurrencyTypes)
            _purse.GetReactiveCurrencyAmount(currency).Subscribe(_ => _isStale = true).AddTo(_subscriptions);
    }

    protected override void OnLateUpdate()
    {
        if (!_isStale) return;
        _isStale = false;
        RefreshAll();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
    }
}
