/*
 * Redraws a monster's sheet when its data changes, at most once per late update. OnPush subscribes
 * to the monster's state and to its ticket and token amounts; each signal merely marks the sheet
 * stale. OnLateUpdate then calls the Refresh of the derived sheet, and OnDestroyed ends the
 * subscriptions.
 */
using Quellor.Engine.Injection;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.EventSeas.Monsters;

/// <summary>A sheet of a monster's page. It shows itself anew after whatever has changed the event or the purse.</summary>
abstract class SaveUsSheet(SaveUsBaseViewModel monster) : BrinefoldTabSheetController
{
    /// <summary>Below the tabs.</summary>
    protected const float Top = 78;

    [Inject] readonly ICurrencyManageable _purse = null!;

    readonly CompositeDisposable _subscriptions = [];
    bool _isStale;

    protected SaveUsBaseViewModel Monster => monster;

    protected override StatusBarOption StatusBarOption => StatusBarOption.CurrenciesOnly(monster.Token, CurrencyType.VeskoCoin);

    protected abstract void Refresh();

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Only a mark, because one action can change several sources: a spent ticket, a gained
        // token and a new state in one frame cost one Refresh, not three.
        monster.StateChangedAsObservable().Subscribe(_ => _isStale = true).AddTo(_subscriptions);
        foreach (var currency in (CurrencyType[])[monster.Ticket, monster.Token])
            _purse.GetReactiveCurrencyAmount(currency).Subscribe(_ => _isStale = true).AddTo(_subscriptions);
        Refresh();
    }

    protected override void OnLateUpdate()
    {
        if (!_isStale) return;
        // Cleared before Refresh, so a change raised while refreshing is kept for the next frame.
        _isStale = false;
        Refresh();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
    }
}
