/*
 * Build makes the sheet with three buttons and their usual words; OnPush then shapes it after a
 * MessagePopupParameter, and the order there matters, since the height depends on text and width.
 * A click either runs the caller's own action or goes to Answer, which stores the result and pops
 * this view. Derived classes can look for the parameter under another key and can bring up the OK
 * button later with ShowOk.
 */
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Ui.Popups;

/// <summary>A title, a text and up to three answers. All of it comes from the caller, who gets back which one was pressed.</summary>
public class MessagePopupController : PopupController
{
    PopupSheet _sheet = null!;
    Label _explain = null!;
    PaperButton _other = null!, _cancel = null!, _ok = null!;
    /// <summary>
    /// The defaults serve when the caller passes no parameter object: an OK button and an empty
    /// text.
    /// </summary>
    MessagePopupParameter _parameter = new();
    /// <summary>
    /// Handed to the navigation when OK or the third button closes the popup; Cancel doesn't use
    /// it.
    /// </summary>
    bool _activeLastView = true;

    /// <summary>Names the <see cref="MessagePopupParameter"/> among the parameters.</summary>
    protected virtual string ParameterKey => nameof(MessagePopupParameter);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_NOTICE"), Icon = SystemIcons.News,
            Content = [_explain = new Label { Anchor = Anchor.Fill, Size = 28, Wraps = true, Components = [new LinkOpener()] }],
            Answers =
            [
                _other = new PaperButton { Text = LocalizeHelper.FromName("NAME_OTHER"), Kind = ButtonKind.Calm, Click = OnClickOther1 },
                _cancel = new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = OnClickCancel },
                _ok = new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = OnClickOk },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Missing parameters, a missing key and a null value all end at the default object, so
        // _parameter is never null below.
        _parameter = parameters?.GetValueOrDefault(ParameterKey, _parameter) ?? _parameter;
        _activeLastView = parameters?.GetValueOrDefault("active_last_view", true, logWarning: false) ?? true;
        SetActiveBackKey(_parameter.ActiveBackKey);
        // An empty term keeps the title from Build.
        if (_parameter.TitleTerm.Length > 0) _sheet.Title = LocalizeHelper.FromName(_parameter.TitleTerm);
        // Has to follow the line above, so that a hidden title wins over a given term. Only the
        // words go; the icon stays.
        if (!_parameter.VisibleTitle) _sheet.Title = "";
        _sheet.HasCloseButton = _parameter.VisibleCloseButton;
        _explain.Text = _parameter.Explain;
        _explain.Align = _parameter.ExplainCenterAlignment ? Alignment.MiddleCenter : Alignment.MiddleLeft;
        // Three answers need the room.
        if (_parameter is { OkButton.Visible: true, CancelButton.Visible: true, OtherButton.Visible: true }) _sheet.SheetWidth = PopupArt.Medium;
        // Runs after text and width are set: the label is measured at ContentWidth, which follows
        // from SheetWidth. Measured before the change to Medium, the text would wrap at the
        // narrower width and the height would be wrong.
        _sheet.FitContent(_explain);
        SetButton(_ok, _parameter.OkButton);
        SetButton(_cancel, _parameter.CancelButton);
        SetButton(_other, _parameter.OtherButton);
    }

    /// <summary>
    /// Changes only visibility; the caption and the click stay as they were set up.
    /// </summary>
    protected void ShowOk() => _ok.Active = true;

    /// <summary>
    /// An empty term leaves the caption alone, but visibility is overwritten either way.
    /// </summary>
    static void SetButton(PaperButton button, ButtonDesc desc)
    {
        if (desc.CaptionTerm.Length > 0) button.Text = LocalizeHelper.FromName(desc.CaptionTerm);
        button.Active = desc.Visible;
    }

    void OnClickOk() => Answer(DialogResult.Ok, _activeLastView);

    void OnClickOther1()
    {
        // The action replaces the whole answer: no result is set and nothing is popped here.
        if (_parameter.OtherAction is { } action) action();
        else Answer(DialogResult.Other1, _activeLastView);
    }

    /// <summary>
    /// Restores the last view even when the caller passed false for "active_last_view".
    /// </summary>
    void OnClickCancel()
    {
        if (_parameter.CancelAction is { } action) action();
        else Answer(DialogResult.Cancel, restoreLast: true);
    }

    void Answer(DialogResult result, bool restoreLast)
    {
        // Set before the pop begins, so that the result is in place by the time the view goes.
        SetResult(result);
        // Pops directly to pass restoreLast along. The task isn't awaited, and without a
        // Navigation only the result is set.
        Navigation?.PopAsync(this, restoreLast).Forget();
    }
}
