/*
 * Tries out long lists that recycle their cells, beside an ordinary scroll with a long text. The
 * scene itself is the source of both lists: they ask it for the number of cells, the size of each
 * and a filled cell. The same 10,000 entries serve the vertical list, as rows and notes, and the
 * horizontal strip, as cards. Build adds both lists to the tree, loads them and then moves the
 * vertical one to row 40.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Templates;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Gallery.Ui;

public sealed class ListsScene : GalleryScene, IListSource
{
    /// <summary>
    /// Each template pairs a name with a function that makes a new cell. GetCellView asks a list
    /// for a cell by template and relies on its type.
    /// </summary>
    static readonly Template Row = new("Cell/GalleryRow", () => new RowCell());
    static readonly Template Card = new("Cell/GalleryCard", () => new CardCell());
    static readonly Template Note = new("Cell/GalleryNote", () => new NoteCell());

    /// <summary>As a game's models would have them ready.</summary>
    static readonly string[] Names = [.. Enumerable.Range(0, 10_000).Select(i => i % 7 == 0 ? $"From {i:N0} on" : $"Row {i:N0}")];

    public override void Build(UiObject root, GameLoop loop)
    {
        var list = new PaperList { Area = new(60, 120, 760, 1000), Spacing = 12, Source = this };
        var strip = new PaperList { Area = new(820, 120, 1860, 330), IsHorizontal = true, Spacing = 12, Source = this, Padding = new(12, 12, 12, 20) };
        var story = new Label(string.Join("\n\n", Enumerable.Repeat("The harbour master keeps the book of every ship that ever cast off from here. 港口的书里记着每一条船。", 12))) { Wraps = true };
        // Each tray reaches 10 units beyond the area of the list or scroll it frames, so moving
        // one of those means changing its numbers here too.
        root.AddChild(new Picture((canvas, area) =>
        {
            canvas.Clear(Theme.Cream);
            Tray.Draw(canvas, new SKRect(50, 110, 770, 1010));
            Tray.Draw(canvas, new SKRect(810, 110, 1870, 340));
            Tray.Draw(canvas, new SKRect(810, 440, 1870, 1010));
        })
        { Anchor = Anchor.Fill, Bleed = 0 });
        root.AddChild(list);
        root.AddChild(strip);
        root.AddChild(new PaperScroll
        {
            Area = new(820, 450, 1860, 1000),
            Content = new Column { FitsHeight = true, Stretches = true, Padding = new(24, 20, 30, 20), Children = [story] },
        });
        root.AddChild(new Row
        {
            Area = new(60, 30, 900, 100), Spacing = 16,
            Children =
            [
                new PaperButton { SizeDelta = new(200, 66), Text = "Start", Kind = ButtonKind.Calm, Click = () => list.JumpToDataIndex(0) },
                new PaperButton { SizeDelta = new(200, 66), Text = "Row 5,000", Kind = ButtonKind.Calm, Click = () => list.JumpToDataIndex(5000, 0.5f, 0.5f) },
                new PaperButton { SizeDelta = new(200, 66), Text = "End", Kind = ButtonKind.Calm, Click = () => list.JumpToDataIndex(9999, 1, 1) },
            ],
        });
        // The data is loaded before the jump, which needs an entry 40 to go to.
        list.ReloadData();
        strip.ReloadData();
        list.JumpToDataIndex(40, 0.5f, 0.5f);
    }

    public int GetNumberOfCells(RecyclingList list) => Names.Length;

    /// <summary>
    /// The size is a width in the strip, where every fifth card is wider, and a height in the
    /// vertical list. There it must follow the choice of template in GetCellView.
    /// </summary>
    public float GetCellViewSize(RecyclingList list, int dataIndex) => list.IsHorizontal ? dataIndex % 5 == 0 ? 240 : 150 : dataIndex % 7 == 0 ? 64 : 92;

    public ListCell GetCellView(RecyclingList list, int dataIndex, int cellIndex)
    {
        if (list.IsHorizontal)
        {
            var card = (CardCell)list.GetCellView(Card);
            // The remainder starts the icons over when the index runs past their number.
            card.Icon.Icon = PurseIcons.All[dataIndex % PurseIcons.All.Length].Icon;
            return card;
        }
        // A recycled cell may still hold another entry, so its text, and in a row its icon too, is
        // set on each call.
        var cell = list.GetCellView(dataIndex % 7 == 0 ? Note : Row);
        if (cell is RowCell row) row.Show(dataIndex);
        else ((NoteCell)cell).Label.Text = Names[dataIndex];
        return cell;
    }

    sealed class RowCell : ListCell
    {
        readonly Label _label;
        readonly IconPicture _icon;

        /// <summary>
        /// The two fields are assigned while the list of children is built, so Show can fill them
        /// later without a search.
        /// </summary>
        public RowCell() => Children =
        [
            new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Fill, Bleed = 12 },
            _icon = new IconPicture { Anchor = Anchor.Left, AnchoredPosition = new(14, 0), SizeDelta = new(60, 60) },
            _label = new Label { Anchor = Anchor.Fill, AnchoredPosition = new(40, 0), SizeDelta = new(-90, 0) },
            new PaperButton { Anchor = Anchor.Right, AnchoredPosition = new(-12, 0), SizeDelta = new(110, 60), Text = "Take", Kind = ButtonKind.Buy, FontSize = 24 },
        ];

        public void Show(int index)
        {
            _icon.Icon = PurseIcons.All[index % PurseIcons.All.Length].Icon;
            _label.Text = Names[index];
        }
    }

    sealed class CardCell : ListCell
    {
        public IconPicture Icon { get; }

        public CardCell()
        {
            AddChild(new Picture((canvas, area) => Panel.Card(canvas, area)) { Anchor = Anchor.Fill, Bleed = 12 });
            AddChild(Icon = new IconPicture { Anchor = Anchor.Center, SizeDelta = new(96, 96) });
        }
    }

    sealed class NoteCell : ListCell
    {
        public Label Label { get; }

        public NoteCell() => AddChild(Label = new Label { Anchor = Anchor.Fill, Size = 22, Color = Theme.InkSoft, Align = Alignment.MiddleCenter });
    }
}
