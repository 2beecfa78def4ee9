using Quellor.Engine.Injection;
using Quellor.Engine.Ui;
using Quellor.Game.MasterData;
using Quellor.Game.Navigation;
using Quellor.Game.Player.Items;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Growth.Character;

/// <summary>A list of upgrades that follows the purse and the angler.</summary>
public abstract class UpgradeSheet : BrinefoldTabSheetController
{
    /// <summary>Below the tabs.</summary>
    const float Top = 68;

    const float Gap = 9;

    [Inject] protected readonly CharacterViewModel CharacterViewModel = null!;
    [Inject] readonly ICurrencyManageable _purse = null!;

    readonly CompositeDisposable _subscriptions = [];
    PaperScroll _scroll = null!;
    Column _cells = null!;
    bool _isStale;

    /// <summary>The cell of an ability, scrolled into sight.</summary>
    public UpgradeCellView? ShowCell(AbilityType type)
    {
        var cell = _cells.Children.Cast<UpgradeCellView>().FirstOrDefault(cell => cell.AbilityType == type);
        if (cell is not null) _scroll.Stop(_cells.Children.ToList().IndexOf(cell) * (UpgradeCellView.CellHeight + Gap));
        return cell;
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _scroll = new PaperScroll
        {
            Anchor = Anchor.Fill, SizeDelta = new(24, -Top), AnchoredPosition = new(0, -Top / 2),
            Content = _cells = new Column { FitsHeight = true, Stretches = true, Spacing = Gap, Padding = new(12, 4, 12, 12), Children = [.. MakeCells()] },
        },
    ];

    protected abstract IEnumerable<UpgradeCellView> MakeCells();

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        CharacterViewModel.StateChangedAsObservable().Subscribe(_ => _isStale = true).AddTo(_subscriptions);
        foreach (var currency in StatusBarOption.ShowCurrencyTypes)
            _purse.GetReactiveCurrencyAmount(currency).Subscribe(_ => _isStale = true).AddTo(_subscriptions);
    }

    // A purchase changes several things at once: one refresh before the next picture does.
    protected override void OnLateUpdate()
    {
        if (!_isStale) return;
        _isStale = false;
        foreach (var cell in _cells.Children) ((UpgradeCellView)cell).RefreshCellData();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _subscriptions.Dispose();
    }
}
