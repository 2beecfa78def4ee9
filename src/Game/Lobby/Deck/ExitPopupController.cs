using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Lobby.Deck;

/// <summary>Asks before the game closes.</summary>
public sealed class ExitPopupController : PopupController
{
    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_EXIT"), Icon = SystemIcons.Exit, ContentHeight = 150,
            Content = [new Label(LocalizeHelper.FromDescription("DESC_EXIT")) { Anchor = Anchor.Fill, Size = 28, Wraps = true, Align = Alignment.MiddleCenter }],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_STAY"), Kind = ButtonKind.Quiet, Click = OnClickClose },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_EXIT"), Click = AppHelper.Quit },
            ],
        },
    ];

    protected override void OnCreated()
    {
        base.OnCreated();
        if (BackgroundButton is { } background) background.Clicked += OnClickClose;
    }
}
