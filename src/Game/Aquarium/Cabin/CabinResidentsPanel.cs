/*
 * Lists the fish of the ship's tank in two columns of cells that scroll above a fixed note. The
 * constructor makes one cell per place and wires its click; Refresh later only changes what the
 * cells show, so their number stays as it was built.
 */
using Quellor.Art.Core;
using Quellor.Art.Tanks;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Aquarium.Tanks;
using Quellor.Game.Fishing.Catch;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Aquarium.Cabin;

/// <summary>The ten places of the aquarium on board.</summary>
sealed class CabinResidentsPanel : ResidentsPanel
{
    const float PanelHeight = 916, NoteHeight = 34;

    readonly AquariumDisplayedFishCellView[] _cells;

    /// <param name="pressed">Gets the fish; none for a free place.</param>
    public CabinResidentsPanel(int places, Action<FishData?> pressed) : base(132, PanelHeight)
    {
        var room = new SKRect(Edge, PopupArt.Header, SheetWidth - Edge, PanelHeight - Edge);
        var note = room.TakeBottom(NoteHeight, 10);
        AddChild(new Label(LocalizeHelper.FromDescription("DESC_AQUARIUM_EARNS"))
        {
            Area = note,
            Size = 22, Color = Theme.InkSoft, Weight = Weight.Semi, Align = Alignment.MiddleCenter,
        });
        var scroll = new PaperScroll { Area = new(0, room.Top - 10, SheetWidth, room.Bottom) };
        _cells = new AquariumDisplayedFishCellView[places];
        // Adding one before halving rounds up to whole rows: nine places give 10 / 2 = 5 rows, and
        // so do ten.
        var list = new UiObject("Cells") { SizeDelta = new(0, (places + 1) / 2 * (ResidentCard.Height + Layout.Gap) + 10) };
        for (var i = 0; i < places; i++)
        {
            var cell = _cells[i] = new AquariumDisplayedFishCellView(isSmall: false) { Area = new SKRect(Edge, 10, SheetWidth - Edge, 10).Cell(i, 2, ResidentCard.Height) };
            // The fish is read at the moment of the click, so this one handler stays right after
            // Refresh has put another fish, or none, into the cell.
            cell.Clicked += () => pressed(cell.Fish);
            list.AddChild(cell);
        }
        scroll.Content = list;
        AddChild(scroll);
    }

    public void Refresh(IReadOnlyList<FishData> fishes)
    {
        // Cells past the last fish are set to null, which clears whoever lived there before. The
        // first cell is marked as wanted just while the tank has no fish at all.
        for (var i = 0; i < _cells.Length; i++) (_cells[i].Fish, _cells[i].IsWanted) = (i < fishes.Count ? fishes[i] : null, i == 0 && fishes.Count == 0);
    }
}
