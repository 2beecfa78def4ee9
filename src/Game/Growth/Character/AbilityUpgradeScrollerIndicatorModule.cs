/*
 * Watches one cell of a scroll list and shows an arrow above or below the list while the cell's
 * middle lies outside it. Activate names the cell, OnLateUpdate compares its position on each
 * pass, and Deactivate or disabling forgets it and hides both arrows.
 */
using Quellor.Art.Ui;
using Quellor.Engine.Ui;

namespace Quellor.Game.Growth.Character;

/// <summary>Arrows at the ends of a list, towards a cell that is scrolled out of sight.</summary>
public sealed class AbilityUpgradeScrollerIndicatorModule : UiObject
{
    const float BesideWords = 92;

    readonly ScrollView _list;
    readonly Picture _toBackwardObj, _toForwardObj;
    UiObject? _tracked;

    public AbilityUpgradeScrollerIndicatorModule(ScrollView list)
    {
        (_list, Anchor, BlocksTouches) = (list, Anchor.Fill, false);
        Children =
        [
            _toBackwardObj = new Picture(static (canvas, area) => Marks.Further(canvas, area.MidX, area.MidY, isUp: true))
            {
                Anchor = Anchor.Top, AnchoredPosition = new(BesideWords, -72), SizeDelta = new(44, 44),
                Active = false,
            },
            _toForwardObj = new Picture(static (canvas, area) => Marks.Further(canvas, area.MidX, area.MidY, isUp: false))
            {
                Anchor = Anchor.Bottom, AnchoredPosition = new(BesideWords, 8), SizeDelta = new(44, 44),
                Active = false,
            },
        ];
    }

    public void Activate(UiObject tracked) => _tracked = tracked;

    public void Deactivate() => (_tracked, _toBackwardObj.Active, _toForwardObj.Active) = (null, false, false);

    protected override void OnLateUpdate()
    {
        // With no cell, or one that is no longer alive, the arrows are left as they are.
        if (_tracked is not { IsAlive: true } cell) return;
        // The cell's middle is turned into the list's own coordinates. In a list 600 high, -20
        // lights the upper arrow, 620 the lower one and 300 neither.
        var middle = _list.FromScreen(cell.ToScreenPoint(new(0, cell.Height / 2))).Y;
        (_toBackwardObj.Active, _toForwardObj.Active) = (middle < 0, middle > _list.Height);
    }

    /// <summary>
    /// The cell is forgotten here, so Activate must be called again after the list returns.
    /// </summary>
    protected override void OnDisabled() => Deactivate();
}
