/*
 * Shows a waiting message on a plate, with a progress bar and, if wanted, a back button that gives
 * TitleAnswer.Back. The constructor builds the children once; Show then sets the words and lays
 * out plate, text and bar around them, so it has to run before the panel is of use.
 */
using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Account.Title;

/// <summary>Says what the game waits for; where the wait may be long, with a way back.</summary>
public sealed class BusyPanel : TitlePanel
{
    readonly Picture _plate;
    readonly Label _text;
    readonly PaperButton _back;
    readonly ProgressLoadingBar _loadingBar;

    public BusyPanel()
    {
        SizeDelta = new(900, 180);
        Children =
        [
            // The title's fish leap and dive right behind the words.
            _plate = new Picture((canvas, area) => Panel.Plate(canvas, area, 26, 0.6f)),
            _back = new PaperButton
            {
                Area = new(60, 30, 300, 110),
                Text = LocalizeHelper.FromName("NAME_TITLE_BACK"), Kind = ButtonKind.Quiet,
                Click = Answer(TitleAnswer.Back),
            },
            _text = new Label { Size = 30, Weight = Weight.Heavy, Color = Theme.Cloud },
            _loadingBar = new ProgressLoadingBar(),
        ];
    }

    public void Show(string text, bool canGoBack)
    {
        _text.Text = text;
        _back.Active = canGoBack;
        var left = canGoBack ? 354 : 72;
        // The plate reaches 24 beyond the words on both sides and never gets narrower than the
        // bar's 380. With the button, words 500 wide give a plate from 330 to 878.
        _plate.Area = new(left - 24, 22, left + MathF.Max(380, _text.Measure(780).X) + 24, 118);
        _text.Area = new(left, 28, 880, 82);
        _loadingBar.Area = new(left, 84, left + 380, 102);
    }
}
