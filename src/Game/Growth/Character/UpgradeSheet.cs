/*
 * Keeps a scrolling column of upgrade cells in step with the character's view model. Derived
 * sheets supply the cells through MakeCells, which Build calls once; after that RefreshAll updates
 * the same cells in place. ShowCell finds a cell by its ability and scrolls to it, and PointAt
 * builds on that to draw the eye to its button.
 */
using Quellor.Engine.Injection;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.MasterData;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Growth.Character;

/// <summary>A list of upgrades that follows the purse and the angler.</summary>
public abstract class UpgradeSheet : PurseSheet
{
    /// <summary>Below the tabs.</summary>
    const float Top = 68;

    const float Gap = 9, PointSeconds = 0.9f;

    [Inject] protected readonly CharacterViewModel CharacterViewModel = null!;

    PaperScroll _scroll = null!;
    Column _cells = null!;

    /// <summary>The cell of an ability, scrolled into sight.</summary>
    public UpgradeCellView? ShowCell(AbilityType type)
    {
        var cell = _cells.Children.Cast<UpgradeCellView>().FirstOrDefault(cell => cell.AbilityType == type);
        // The offset is index times cell height plus gap, so the third cell lies at 2 * 89 = 178.
        // Cells of another height would break this.
        if (cell is not null) _scroll.Stop(_cells.Children.ToList().IndexOf(cell) * (UpgradeCellView.CellHeight + Gap));
        return cell;
    }

    /// <summary>For a player who asks where to raise it.</summary>
    public void PointAt(AbilityType type)
    {
        if (ShowCell(type)?.EnhanceButton is not { } button) return;
        // Back to full size first, so that a punch begun during an earlier one doesn't start from
        // a distorted scale.
        button.Scale = new(1);
        Tweens.Punch(button, 0.14f, PointSeconds, swings: 5).Unscaled();
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _scroll = new PaperScroll
        {
            Anchor = Anchor.Fill, SizeDelta = new(24, -Top), AnchoredPosition = new(0, -Top / 2),
            Content = _cells = new Column { FitsHeight = true, Stretches = true, Spacing = Gap, Padding = new(12, 4, 12, 12), Children = [.. MakeCells()] },
        },
    ];

    protected override ViewModelBase Model => CharacterViewModel;

    protected ScrollView List => _scroll;

    protected abstract IEnumerable<UpgradeCellView> MakeCells();

    protected override void RefreshAll()
    {
        foreach (var cell in _cells.Children) ((UpgradeCellView)cell).RefreshCellData();
    }
}
