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

    public BusyPanel()
    {
        SizeDelta = new(900, 180);
        Children =
        [
            _back = new PaperButton { Area = new(60, 30, 300, 110), Text = LocalizeHelper.FromName("NAME_TITLE_BACK"), Kind = ButtonKind.Quiet, Click = Answer(TitleAnswer.Back) },
            _text = new Label { Size = 30, Weight = Weight.Heavy, Color = Theme.Cloud, Outline = Theme.Night.Fade(0.5f), OutlineWidth = 2 },
        ];
    }

    public void Show(string text, bool canGoBack)
    {
        _text.Text = text;
        _back.Active = canGoBack;
        _text.Area = canGoBack ? new(330, 30, 880, 110) : new(66, 30, 880, 110);
    }
}
