using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A box to tick with its text. Words between *stars* stand out.</summary>
public sealed class PaperCheckBox : KitToggle
{
    string _text = "";

    public string Text { get => _text; set => Show(ref _text, value); }

    protected override bool HasPicture => true;

    protected override bool FadesWhenUnusable => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        CheckBox.Draw(canvas, area, isOn, _text);
        if (IsFocused) Button.Focus(canvas, new(area.Left, area.MidY - 19, area.Left + 38, area.MidY + 19), 11);
    }

    protected override void PlayLook(bool instant) => Refresh();
}
