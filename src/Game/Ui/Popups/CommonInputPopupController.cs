using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Ui.Popups;

/// <summary>Asks for one line of text.</summary>
public sealed class CommonInputPopupController : PopupController
{
    PopupSheet _sheet = null!;
    PaperField _input = null!;

    public sealed class Response(DialogResult result, string value) : PopupResponse(result)
    {
        public string Value { get; } = value;
    }

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            ContentHeight = 130,
            Content = [_input = new PaperField { Anchor = Anchor.Center, SizeDelta = new(600, 72), Submitted = _ => ConfirmButton_Click() }],
            Answers =
            [
                new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = CancelButton_Click },
                new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = ConfirmButton_Click },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        var ask = LocalizeHelper.FromDescription("DESC_INPUT");
        _sheet.Title = parameters?.GetValueOrDefault("title", ask) ?? ask;
        _input.Hint = parameters?.GetValueOrDefault("place_holder", ask) ?? ask;
    }

    protected override void OnTransitionComplete() => _input.TakeFocus();

    void ConfirmButton_Click()
    {
        if (_input.Text.Length == 0) return;
        SetResult(new Response(DialogResult.Ok, _input.Text));
        OnClickClose();
    }

    void CancelButton_Click()
    {
        SetResult(DialogResult.Cancel);
        OnClickClose();
    }
}
