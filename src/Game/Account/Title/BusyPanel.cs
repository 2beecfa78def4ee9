using Quellor.Art.Core;
using Quellor.Art.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Account.Title;

/// <summary>Says what the game waits for; where the wait may be long, with a way back.</summary>
public sealed class BusyPanel : TitlePanel
{
    readonly Label _text;
    readonly PaperButton _back;
    readonly ProgressLoadingBar _loadingBar;

    public BusyPanel()
    {
        SizeDelta = new(900, 180);
        Children =
        [
            _back = new PaperButton { Area = new(60, 30, 300, 110), Text = LocalizeHelper.FromName("NAME_TITLE_BACK"), Kind = ButtonKind.Quiet, Click = Answer(TitleAnswer.Back) },
            _text = new Label { Size = 30, Weight = Weight.Heavy, Color = Theme.Cloud, Outline = Theme.Night.Fade(0.5f), OutlineWidth = 2 },
            _loadingBar = new ProgressLoadingBar(),
        ];
    }

    public void Show(string text, bool canGoBack)
    {
        _text.Text = text;
        _back.Active = canGoBack;
        var left = canGoBack ? 330 : 66;
        _text.Area = new(left, 30, 880, 92);
        _loadingBar.Area = new(left, 92, left + 380, 110);
    }
}
