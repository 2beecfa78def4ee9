/*
 * Strokes an open line through the points, measured from the area's middle.
 */
using System.Numerics;
using Quellor.Art.Core;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A line from point to point, each counted from the middle and upwards.</summary>
public sealed class PaperLine : Painted
{
    Vector2[] _points = [];

    public Vector2[] Points { get => _points; set => Show(ref _points, value); }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        // One point makes no line.
        if (Points.Length < 2) return;
        using var way = new SKPathBuilder();
        // The canvas counts downwards, so y is subtracted: in an area 200 by 100, (10, 20) lands
        // at (110, 30).
        way.AddPoly([.. Points.Select(point => new SKPoint(area.MidX + point.X, area.MidY - point.Y))], false);
        using var line = way.Detach();
        Paper.Stroke(canvas, line, Theme.Teal, 6);
    }
}
