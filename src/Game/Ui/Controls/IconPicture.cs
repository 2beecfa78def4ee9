using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>One of the game's icons as a part of a screen.</summary>
public sealed class IconPicture : Painted
{
    Icon? _icon;

    public IconPicture() { }

    public IconPicture(Icon icon) => _icon = icon;

    public Icon? Icon { get => _icon; set => Show(ref _icon, value); }

    protected override void Paint(SKCanvas canvas, SKRect area) => _icon?.At(canvas, area.MidX, area.MidY, MathF.Min(area.Width, area.Height));
}
