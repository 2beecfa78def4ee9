using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A recycling list on a sheet, with the game's scroll bar.</summary>
public class PaperList : RecyclingList
{
    public PaperList() => Padding = new Insets(6, 12, 20, 12);

    protected override void DrawOver(SKCanvas canvas, float alpha) => ScrollMarks.Draw(canvas, this, alpha);
}
