/*
 * Takes the label's text in OnStart, then shows a growing part of it as OnUpdate adds up the time.
 * Once the whole text stands there, the component disables itself; StartTypewriter enables it and
 * begins again with the same text.
 */
using Quellor.Engine.Loop;
using Quellor.Engine.Objects;
using Quellor.Game.Foundation;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Ui.Effects;

/// <summary>Writes a label's text letter by letter.</summary>
public sealed class TypeTextEffect : Component
{
    string _fullText = "";
    double _time;

    public float ShowDelay { get; init; }
    /// <summary>Seconds for each letter.</summary>
    public float TypeDelay { get; init; } = 0.1f;
    /// <summary>The newest letter fades in.</summary>
    public bool IsFade { get; init; }

    Label Label => (Label)Owner;

    public void StartTypewriter()
    {
        // The delay is time below zero, for which Write shows no letters.
        _time = -ShowDelay;
        Enabled = true;
        Write();
    }

    protected override void OnStart()
    {
        _fullText = Label.Text;
        StartTypewriter();
    }

    protected override void OnUpdate()
    {
        _time += GameLoop.Current.Clock.Delta;
        Write();
    }

    void Write()
    {
        var letters = Math.Max(0, _time / TypeDelay);
        // With 0.1 seconds for each letter, 0.25 seconds give 2.5: two letters stand, and the
        // third is about half opaque if IsFade is set.
        var whole = (int)letters;
        if (whole >= _fullText.Length)
        {
            Label.Text = _fullText;
            Enabled = false;
            return;
        }
        var color = Label.Color;
        Label.Text = _fullText[..whole] + (IsFade && _time >= 0
            ? $"<color={color.ToRGBHex()}{(int)Math.Round((letters - whole) * 255):X2}>{_fullText[whole]}</color>"
            : "");
    }
}
