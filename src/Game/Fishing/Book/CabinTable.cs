using Quellor.Art.Book;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Frames;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>The table in the captain's cabin, or the open book on it. Both are painted once.</summary>
sealed class CabinTable(bool isBook) : UiObject
{
    static readonly SharedImage Table = new(OpenBook.Table), Book = new((canvas, _) => OpenBook.Draw(canvas));

    public static void Prepare() => Table.Prepare();

    protected override void Draw(SKCanvas canvas, float alpha) => (isBook ? Book : Table).Draw(canvas, Bounds, alpha);
}
