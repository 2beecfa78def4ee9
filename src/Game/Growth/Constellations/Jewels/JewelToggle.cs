using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;
using SkiaSharp;

namespace Quellor.Game.Growth.Constellations.Jewels;

/// <summary>A card that is pressed in until it is chosen, with a picture of its own.</summary>
public sealed class JewelToggle(Action<SKCanvas, SKRect> paint) : KitToggle
{
    static readonly SKColor Chosen = Art.Core.Tint.Hex("#FFE3A0");

    /// <summary>It lies on the sheet also while it isn't chosen.</summary>
    public bool IsCard { get; init; }

    protected override bool HasPicture => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (isOn) Panel.Card(canvas, area, Chosen);
        else if (IsCard) Panel.Card(canvas, area);
        else Tray.Draw(canvas, area, MathF.Min(Theme.CardRadius, area.Height * 0.25f));
        if (!isOn && State is SelectableState.Highlighted or SelectableState.Selected)
        {
            using var light = Curve.Round(area, Theme.CardRadius);
            Paper.Fill(canvas, light, Theme.Cloud.Fade(0.35f));
        }
        paint(canvas, area);
    }

    protected override void PlayLook(bool instant) => Refresh();
}
