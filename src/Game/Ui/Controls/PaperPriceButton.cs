using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>
/// A button that says what it does and, below, what that costs; its icon is the currency. While the price can't be paid it looks
/// switched off, but still tells of clicks, so that the screen can say what is missing.
/// </summary>
public class PaperPriceButton : PaperButton
{
    string _price = "";
    bool _affordable = true;

    public PaperPriceButton() => Kind = ButtonKind.Buy;

    public string Price { get => _price; set => Show(ref _price, value); }
    public bool Affordable { get => _affordable; set => Show(ref _affordable, value); }

    protected override string Cost => _price;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        PriceButton.Draw(canvas, area, Text, _price, Icon, Kind, Look, _affordable);
        if (IsFocused) Button.Focus(canvas, area, MathF.Min(22, area.Height * 0.34f));
    }
}
