/*
 * Build lays out the sheet with both buttons and their usual words, and OnPush then writes the
 * caller's text, visibility and captions over them. Build has to run first, because OnPush uses
 * the fields it assigns. Both buttons end in Answer, which stores the result and closes the
 * dialog.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Ui.Popups;

/// <summary>The system dialog "Alert": a text, with OK and Cancel as the caller wants them.</summary>
public sealed class AlertController : SystemDialogController
{
    public const string ExplainParamKey = "explain", OkTextParamKey = "ok_text", CancelTextParamKey = "cancel_text";

    PopupSheet _sheet = null!;
    Label _explain = null!;
    PaperButton _ok = null!, _cancel = null!;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_NOTICE"), Icon = SystemIcons.News, HasCloseButton = false,
            Content = [_explain = new Label { Anchor = Anchor.Fill, Size = 28, Wraps = true, Align = Alignment.MiddleCenter }],
            Answers =
            [
                _cancel = new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = () => Answer(DialogResult.Cancel) },
                _ok = new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = () => Answer(DialogResult.Ok) },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Without parameters the state from Build stands: no text, both buttons, and the sheet's
        // own content height of 200.
        if (parameters is null) return;
        _explain.Text = parameters.GetValueOrDefault(ExplainParamKey, "");
        _ok.Active = parameters.GetValueOrDefault("ok", true, logWarning: false);
        _cancel.Active = parameters.GetValueOrDefault("cancel", true, logWarning: false);
        // The present caption is the fallback, so a missing key leaves the button's words alone.
        _ok.Text = parameters.GetValueOrDefault(OkTextParamKey, _ok.Text, logWarning: false);
        _cancel.Text = parameters.GetValueOrDefault(CancelTextParamKey, _cancel.Text, logWarning: false);
        // Comes after the text is set, because it measures the label: a text 300 high gives 348,
        // one of 60 is raised to 150.
        _sheet.FitContent(_explain);
    }

    void Answer(DialogResult result)
    {
        SetResult(result);
        OnClickClose();
    }
}
