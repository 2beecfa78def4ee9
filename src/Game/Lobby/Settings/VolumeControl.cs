/*
 * Joins a slider to a label: the starting volume goes in silently, and from then on each change
 * rewrites the label first and then passes the slider's own value, not the rounded figure, to the
 * caller.
 */
using Quellor.Art.Core;
using Quellor.Engine.Ui;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Lobby.Settings;

/// <summary>A slider with its value in hundredths.</summary>
public sealed class VolumeControl : UiObject
{
    readonly Label _value;

    public VolumeControl(float volume, Action<float> changed)
    {
        SizeDelta = new(740, 48);
        PaperSlider slider;
        Children =
        [
            slider = new PaperSlider { Anchor = Anchor.Left, SizeDelta = new(668, 48) },
            _value = new Label { Anchor = Anchor.Right, SizeDelta = new(60, 48), Size = 26, Weight = Weight.Figures, Align = Alignment.MiddleRight },
        ];
        slider.SetWithoutNotify(volume);
        Show(volume);
        slider.ValueChanged = value =>
        {
            Show(value);
            changed(value);
        };
    }

    /// <summary>
    /// Rounded to whole hundredths, so 0.456 reads 46.
    /// </summary>
    void Show(float volume) => _value.Text = $"{volume * 100:0}";
}
