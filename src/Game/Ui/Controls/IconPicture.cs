using Quellor.Art.Icons;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>One of the game's icons as a part of a screen. It is placed as it comes from the shelf, so changing it costs nothing.</summary>
public sealed class IconPicture : UiObject
{
    static readonly SKPaint Plain = new();

    public IconPicture() { }

    public IconPicture(Icon icon) => Icon = icon;

    public Icon? Icon { get; set; }

    protected override void Draw(SKCanvas canvas, float alpha)
    {
        Plain.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));
        Icon?.At(canvas, Width / 2, Height / 2, MathF.Min(Width, Height), Plain);
    }
}
