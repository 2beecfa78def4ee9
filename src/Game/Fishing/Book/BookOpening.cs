/*
 * Holds one opening of the fish book, the first family on the left page and a second, if there is
 * one, on the right. The paper and the families' pieces go into a BookPainting, and DrawAlive adds
 * the rest on top at each drawing. BookLeaves calls PaintNext until IsPainted is true; Draw then
 * serves the open pages and DrawPage a turning leaf.
 */
using Quellor.Art.Book;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Fishing.Catch;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>Two pages that are open together, with the families on them.</summary>
sealed class BookOpening : UiObject
{
    readonly FishCollectionGroupCellView[] _families;
    readonly BookPainting _painting;

    public BookOpening(IReadOnlyList<FishCollectionData> families, Func<FishCollectionData, SKRect, FishCollectionGroupCellView> show)
    {
        Anchor = Anchor.Fill;
        _families = [.. families.Select((family, i) => show(family, i == 0 ? OpenBook.Left : OpenBook.Right))];
        List<(SKRect, Action<SKCanvas>)> pieces = [(default, PaintPaper)];
        foreach (var family in _families)
        {
            // Turns a family's own fish number into a place in the whole list. The paper is 0, so
            // the first family starts at 1; if it has 10 pieces, the second starts at 11 and its
            // fish 2 is piece 13.
            var first = pieces.Count;
            pieces.AddRange(family.Pieces);
            family.Changed += fish => _painting!.Renew(first + fish);
            AddChild(family);
        }
        _painting = new BookPainting(pieces);
    }

    public bool IsPainted => _painting.IsWhole;

    public bool PaintNext() => _painting.PaintNext();

    public void RefreshCellData()
    {
        foreach (var family in _families) family.RefreshCellData();
    }

    /// <summary>Draws one of the pages while a leaf turns.</summary>
    public void DrawPage(SKCanvas canvas, SKRect page)
    {
        canvas.Save();
        // The painting spans both pages, so without the clip the other page would be drawn as
        // well.
        canvas.ClipRect(page);
        _painting.DrawOn(canvas);
        DrawAlive(canvas);
        canvas.Restore();
    }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        _painting.Draw(canvas);
        DrawAlive(canvas);
    }

    protected override void OnDestroyed() => _painting.Dispose();

    void PaintPaper(SKCanvas canvas)
    {
        OpenBook.Page(canvas, OpenBook.Left, isLeft: true);
        OpenBook.Page(canvas, OpenBook.Right, isLeft: false);
        if (_families is not [var only]) return;
        if (only.Sea is { } sea) BookPage.Sea(canvas, sea);
        else BookPage.End(canvas, OpenBook.Right, LocalizeHelper.FromDescription("DESC_FISH_BOOK_END"));
    }

    void DrawAlive(SKCanvas canvas)
    {
        for (var i = 0; i < _families.Length; i++) _families[i].DrawAlive(canvas);
    }
}
