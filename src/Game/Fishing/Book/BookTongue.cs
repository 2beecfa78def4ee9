using Quellor.Art.Book;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>The tongue of paper at one part of the fish book. It stands behind the pages; the chosen one is drawn over them.</summary>
public sealed class BookTongue : KitToggle
{
    readonly int _part;

    public BookTongue(int part) => (_part, Area) = (part, OpenBook.Tongue(part));

    protected override bool HasPicture => !isOn;

    /// <summary>Where this tongue lies.</summary>
    public void PaintChosen(SKCanvas canvas) => Paint(canvas, isChosen: true);

    protected override void Paint(SKCanvas canvas, SKRect area) => Paint(canvas, isChosen: false);

    void Paint(SKCanvas canvas, bool isChosen)
    {
        var place = OpenBook.Tongue(_part);
        canvas.Translate(-place.Left, -place.Top);
        OpenBook.Tongue(canvas, _part, LocalizeHelper.FromName($"NAME_FISH_COLLECTION_TAB_{_part:0000}"), isChosen, ShowsDot, State is SelectableState.Highlighted or SelectableState.Selected);
    }
}
