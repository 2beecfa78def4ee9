/*
 * Paints a plate with an icon at the left and a text after it. The text starts empty; its setter
 * hands the field by reference to the inherited Show together with the new value.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Fishing.Book;

/// <summary>How far one has come: "87/215".</summary>
sealed class CountPlate(Icon icon) : Painted
{
    string _text = "";

    public string Text { get => _text; set => Show(ref _text, value); }

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Panel.Plate(canvas, area, area.Height / 2);
        icon.At(canvas, area.Left + 36, area.MidY, 48);
        Lettering.Draw(canvas, _text, area.Left + 68, area.MidY, 28, Theme.Cloud, Weight.Figures);
    }
}
