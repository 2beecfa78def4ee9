using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>The game's usual button: a thick piece of card with a label and perhaps an icon.</summary>
public class PaperButton : KitButton
{
    string _text = "";
    ButtonKind _kind;
    Icon? _icon;
    float _fontSize = 28;

    public PaperButton()
    {
        // Card goes down when it is pressed; it doesn't swell. Who must not click twice asks for the cool-down.
        (scaleToValue, scaleDuration, cooldownEnable) = (new(0.97f), 0.08f, false);
    }

    public string Text { get => _text; set => Show(ref _text, value); }
    public ButtonKind Kind { get => _kind; set => Show(ref _kind, value); }
    public Icon? Icon { get => _icon; set => Show(ref _icon, value); }
    public float FontSize { get => _fontSize; set => Show(ref _fontSize, value); }

    protected override string Wording => _text;

    protected ButtonState Look => State switch
    {
        SelectableState.Highlighted or SelectableState.Selected => ButtonState.Hover,
        SelectableState.Pressed => ButtonState.Pressed,
        SelectableState.Disabled => ButtonState.Disabled,
        _ => ButtonState.Normal,
    };

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        Button.Draw(canvas, area, _text, _kind, Look, _icon, _fontSize);
        if (IsFocused) Button.Focus(canvas, area, MathF.Min(22, area.Height * 0.34f));
    }
}
