/*
 * Shows the places of a great tank as four rows of six cells, with a painted cover on each row
 * that isn't open yet. The constructor builds cells, covers and a single button once; Refresh then
 * fits them to a tank and has to be called again when its fish, gifts or open groups change. The
 * button moves to the next closed row, and the cover there leaves room for it. PaintClosed tells
 * which row that is by the number Refresh keeps in _open.
 */
using Quellor.Art.Core;
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Player.Items;
using Quellor.Game.Player.Views;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Grand;

/// <summary>The places of a great tank: four rows, opened one after the other.</summary>
sealed class GrandResidentsPanel : ResidentsPanel
{
    const float PanelHeight = 736, RowHeight = 136;

    readonly NewAquariumSetting _setting;
    readonly AquariumDisplayedFishCellView[] _cells = new AquariumDisplayedFishCellView[NewAquariumModel.Groups * NewAquariumModel.PlacesOfGroup];
    readonly Picture[] _closed = new Picture[NewAquariumModel.Groups];
    readonly CurrencyButtonModule _openButton;
    /// <summary>
    /// How many groups were open when the covers were last painted, and so also the index of the
    /// next one to buy.
    /// </summary>
    int _open;

    /// <param name="pressed">Gets the fish; none for a free place.</param>
    public GrandResidentsPanel(NewAquariumSetting setting, Action<FishData?> pressed, Action open) : base(128, PanelHeight)
    {
        _setting = setting;
        for (var group = 0; group < _closed.Length; group++)
        {
            // The covers are painted later, when the loop variable has moved on to 4, so each
            // closure needs its own copy of the number.
            var (number, row) = (group, Row(group));
            AddChild(_closed[group] = new Picture((canvas, area) => PaintClosed(canvas, area, number)) { Area = row });
            for (var i = 0; i < NewAquariumModel.PlacesOfGroup; i++)
            {
                var cell = _cells[group * NewAquariumModel.PlacesOfGroup + i] = new AquariumDisplayedFishCellView(isSmall: true) { Area = row.Column(i, NewAquariumModel.PlacesOfGroup, 9).Inset(0, 14) };
                cell.Clicked += () => pressed(cell.Fish);
                AddChild(cell);
            }
        }
        AddChild(_openButton = new CurrencyButtonModule { Text = LocalizeHelper.FromName("NAME_AQUARIUM_OPEN_PLACES"), Click = open });
    }

    public void Refresh(NewAquariumModel tank)
    {
        for (var i = 0; i < _cells.Length; i++)
        {
            var cell = _cells[i];
            (cell.Active, cell.IsWanted) = (i < tank.Places, i == 0 && tank.Fishes.Count == 0);
            cell.Fish = i < tank.Fishes.Count ? tank.Fishes[i] : null;
            // The check for a fish comes first because PlaceOf needs an open tank and a taken
            // position.
            cell.Gift = cell.Fish is not null && tank.PlaceOf(i) is { itemAmount: > 0 } place ? ItemHelper.GetItemIconSprite(place.itemGlobalIndex) : null;
        }
        for (var group = 0; group < _closed.Length; group++) _closed[group].Active = group >= tank.OpenGroups;
        // With all four groups open there is no next price to look up, so the button hides and the
        // list isn't read.
        if (_openButton.Active = tank.OpenGroups < NewAquariumModel.Groups)
        {
            // From 230 to 20 before the right edge of the row makes 210, the width PaintClosed
            // keeps free for the button.
            _openButton.Area = Row(tank.OpenGroups).Inset(20, 24) with { Left = SheetWidth - Edge - 230 };
            _openButton.SetWholeInfo(_setting.CurrencyTypeForUnlockSlotGroup, _setting.CurrencyAmountForUnlockSlotGroup[tank.OpenGroups]);
        }
        // The covers only differ by which of them is next, so they are painted anew only when that
        // number changes. _open must be set before, as the painting reads it.
        if (_open == tank.OpenGroups) return;
        _open = tank.OpenGroups;
        foreach (var row in _closed) row.Refresh();
    }

    static SKRect Row(int group) => new SKRect(Edge, PopupArt.Header, SheetWidth - Edge, PanelHeight).Row(group, RowHeight, 14);

    void PaintClosed(SKCanvas canvas, SKRect area, int group)
    {
        Tray.Draw(canvas, area, Theme.CardRadius);
        var isNext = group == _open;
        var room = area.Inset(20, 24);
        if (isNext) room.TakeRight(210, 16);
        else Marks.Locked(canvas, room.TakeRight(60).MidX, room.MidY, 50);
        TankIcons.Free.At(canvas, room.TakeLeft(56, 14).MidX, room.MidY, 56);
        var text = isNext ? LocalizeHelper.FromName("NAME_AQUARIUM_MORE_PLACES") : LocalizeHelper.FromDescription("DESC_AQUARIUM_GROUP_ORDER");
        Words.Block(canvas, text, room with { Top = room.MidY - Words.BlockHeight(text, 24, room.Width) / 2 }, 24, Theme.InkSoft, Weight.Bold);
    }
}
