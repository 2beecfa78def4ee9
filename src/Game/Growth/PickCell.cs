using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth;

/// <summary>A thing in a grid, of which one is looked at closely.</summary>
public abstract class PickCell : KitControl
{
    bool _isChosen;

    public bool IsChosen { get => _isChosen; set => Show(ref _isChosen, value); }

    /// <summary>Draws itself anew if what it shows has changed.</summary>
    public abstract void RefreshCellData();

    // The pointer changes nothing in its picture.
    protected override void OnStateChanged(SelectableState state)
    {
    }
}
