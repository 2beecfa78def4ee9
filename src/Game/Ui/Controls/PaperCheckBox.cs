using Quellor.Art.Core;
using Quellor.Art.Ui;
using SkiaSharp;

namespace Quellor.Game.Ui.Controls;

/// <summary>A box to tick with its text. Words between *stars* stand out.</summary>
public sealed class PaperCheckBox : KitToggle
{
    string _text = "";
    bool _wrong;

    public string Text { get => _text; set => Show(ref _text, value); }

    /// <summary>It must be ticked first: a red edge says so.</summary>
    public bool IsWrong { get => _wrong; set => Show(ref _wrong, value); }

    protected override bool HasPicture => true;

    protected override bool FadesWhenUnusable => true;

    protected override void Paint(SKCanvas canvas, SKRect area)
    {
        if (_wrong) using (var ring = Curve.Round(new(area.Left - 4, area.MidY - 23, area.Left + 42, area.MidY + 23), 14)) Paper.Fill(canvas, ring, Theme.Alarm);
        CheckBox.Draw(canvas, area, isOn, _text);
        if (IsFocused) Button.Focus(canvas, new(area.Left, area.MidY - 19, area.Left + 38, area.MidY + 19), 11);
    }

    protected override void PlayLook(bool instant) => Refresh();
}
