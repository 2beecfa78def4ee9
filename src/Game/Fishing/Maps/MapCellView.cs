/*
 * Draws one sea of the chart as a card with its picture, number, name, note and marks for
 * selected, locked and current. MapInfoPopupController creates the cells, listens to their clicks
 * and sets IsSelected.
 */
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Progress;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Fishing.Maps;

/// <summary>A sea in the chart. Closed ones say what opens them and can't be chosen.</summary>
public sealed class MapCellView : KitControl
{
    readonly string _note;
    bool _isSelected;

    public MapCellView(MapCellModel model, string note)
    {
        Model = model;
        _note = note;
        // The chart computes its scroll position from this width of 286, so both have to change
        // together.
        SizeDelta = new(286, 258);
        // Settled once from the model: a sea that opens later needs a new cell.
        Enabled = !model.IsLock;
    }

    public MapCellModel Model { get; }

    public bool IsSelected
    {
        get => _isSelected;
        set => Show(ref _isSelected, value);
    }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        var map = Model.Map;
        MapCard.Draw(
            canvas, area, Postcards.SmallOf(map), $"{map.DisplayIndex}. {LocalizeHelper.FromName(map.NameIndex)}", _note, _isSelected, Model.IsLock,
            Model.OnProgress ? LocalizeHelper.FromName("NAME_YOU_ARE_HERE") : "");
        if (IsFocused) Button.Focus(canvas, area, 18);
    }
}
