using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>Scrolls contents on a sheet. Leave a dozen units free at the side for the bar.</summary>
public sealed class PaperScroll : ScrollView
{
    protected override void DrawOver(SKCanvas canvas, float alpha) => ScrollMarks.Draw(canvas, this, alpha);
}
