using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>The game's usual button: a thick piece of card with a label and perhaps an icon.</summary>
public sealed class PaperButton : Selectable
{
    string _text = "";
    ButtonKind _kind;

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            Refresh();
        }
    }

    public ButtonKind Kind
    {
        get => _kind;
        set
        {
            _kind = value;
            Refresh();
        }
    }

    public Icon? Icon { get; init; }
    public float FontSize { get; init; } = 28;

    protected override void Paint(SKCanvas canvas, SKRect area) => Button.Draw(canvas, area, _text, _kind, State switch
    {
        SelectableState.Highlighted or SelectableState.Selected => ButtonState.Hover,
        SelectableState.Pressed => ButtonState.Pressed,
        SelectableState.Disabled => ButtonState.Disabled,
        _ => ButtonState.Normal,
    }, Icon, FontSize);

    protected override void OnStateChanged(SelectableState state)
    {
        base.OnStateChanged(state);
        if (Stage is not null) Tweens.Scale(this, state == SelectableState.Pressed ? 0.97f : 1, 0.08f).Unscaled();
    }
}
