/*
 * Keeps a sheet current: it subscribes to the view model on push, refreshes on each change while
 * showing, and unsubscribes on pop. Derived sheets supply Refresh.
 */
using Quellor.Engine.Injection;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Views;
using R3;

namespace Quellor.Game.Growth.Constellations.Overview;

/// <summary>A sheet of the overview: it follows the jewels from its push to its pop.</summary>
public abstract class ConstellationSheetBase : BrinefoldTabSheetController
{
    /// <summary>Taken by the tabs.</summary>
    const float Top = 82;

    IDisposable? _changes;

    protected ConstellationSheetBase() => (SizeDelta, AnchoredPosition) = (new(0, -Top), new(0, -Top / 2));

    [Inject] protected ConstellationViewModel ConstellationViewModel { get; private set; } = null!;

    protected abstract void Refresh(bool deepChange);

    public override void OnChangedTab(int index)
    {
        // Changes that arrive while the sheet is hidden are passed over by the Showed check below,
        // so a tab change has to refresh deeply to catch up.
        base.OnChangedTab(index);
        Refresh(true);
    }

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        _changes = ConstellationViewModel.StateChangedAsObservable().Subscribe(deepChange =>
        {
            if (Showed) Refresh(deepChange);
        });
    }

    protected override void OnPop()
    {
        _changes?.Dispose();
        base.OnPop();
    }
}
