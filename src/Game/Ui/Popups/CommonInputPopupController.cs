/*
 * Build makes a field between two optional lines of text, and OnPush fills them from the
 * parameters and decides whether the sheet needs the taller form. Enter in the field and the OK
 * button share ConfirmButton_Click, which closes only for a text that passes the check and isn't
 * empty. Typing calls ShowRule, which puts the rule back where a complaint may stand. A confirmed
 * text travels back in a Response, while Cancel hands over the bare result.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Ui.Popups;

/// <summary>Asks for one line of text.</summary>
public sealed class CommonInputPopupController : PopupController
{
    public const string ExplainParamKey = "explain", OkTextParamKey = "ok_text", CancelTextParamKey = "cancel_text";

    PopupSheet _sheet = null!;
    PaperField _input = null!;
    Label _explain = null!, _rule = null!;
    PaperButton _cancel = null!, _ok = null!;
    /// <summary>
    /// Null when the caller gave none; then any text that isn't empty is accepted.
    /// </summary>
    InputCheck? _check;
    /// <summary>
    /// Kept apart from the label, since a complaint overwrites the label's text and ShowRule needs
    /// the rule to restore it.
    /// </summary>
    string _ruleText = "";

    public sealed class Response(DialogResult result, string value) : PopupResponse(result)
    {
        public string Value { get; } = value;
    }

    /// <summary>Says what is wrong with a text; null when nothing is. Parameter "check".</summary>
    public delegate string? InputCheck(string text);

    protected override IReadOnlyList<UiObject> Build() =>
    [
        _sheet = new PopupSheet(this)
        {
            ContentHeight = 130, Icon = SystemIcons.Pencil,
            Content =
            [
                _explain = new Label { Anchor = Anchor.TopStrip, SizeDelta = new(-16, 44), Weight = Weight.Semi, Active = false },
                _input = new PaperField
                {
                    Anchor = Anchor.Center, SizeDelta = new(640, 72),
                    Submitted = _ => ConfirmButton_Click(),
                    TextChanged = _ => ShowRule(),
                },
                _rule = new Label
                {
                    Anchor = Anchor.BottomStrip, SizeDelta = new(-24, 40),
                    Size = 22, Weight = Weight.Semi, Color = Theme.InkSoft, Active = false,
                },
            ],
            Answers =
            [
                _cancel = new PaperButton { Text = LocalizeHelper.FromName("NAME_CANCEL"), Kind = ButtonKind.Quiet, Click = CancelButton_Click },
                _ok = new PaperButton { Text = LocalizeHelper.FromName("NAME_OK"), Click = ConfirmButton_Click },
            ],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        var ask = LocalizeHelper.FromDescription("DESC_INPUT");
        // Covers both a missing key and missing parameters, so the lines below need no null checks
        // of their own.
        string Given(string key, string otherwise) => parameters?.GetValueOrDefault(key, otherwise, logWarning: false) ?? otherwise;
        _sheet.Title = Given("title", ask);
        _input.Hint = Given("place_holder", ask);
        _ok.Text = Given(OkTextParamKey, _ok.Text);
        _cancel.Text = Given(CancelTextParamKey, _cancel.Text);
        _check = parameters?.GetValueOrDefault<InputCheck?>("check", null, logWarning: false);
        // 0 when the caller sets no limit, and then the field shows no count either.
        _input.MaxLength = parameters?.GetValueOrDefault("max_length", 0, logWarning: false) ?? 0;
        _input.ShowsCount = _input.MaxLength > 0;
        (_explain.Text, _ruleText, _input.Text) = (Given(ExplainParamKey, ""), Given("rule", ""), Given("text", ""));
        // Must run before the test below, which reads the label and not _ruleText.
        ShowRule();
        // The sum is 0 only if both texts are empty; one of them is enough to switch on both
        // labels and the taller sheet.
        if (_explain.Text.Length + _rule.Text.Length == 0) return;
        _explain.Active = _rule.Active = true;
        // At 190 the field, 72 high and centred, spans 59 to 131, clear of the strips that end at
        // 44 and begin at 150. At 130 it would span 29 to 101 and overlap both.
        _sheet.ContentHeight = 190;
    }

    /// <summary>
    /// The field gets the focus only when the transition is over, not while the popup is still
    /// moving in.
    /// </summary>
    protected override void OnTransitionComplete() => _input.TakeFocus();

    void ConfirmButton_Click()
    {
        // The check comes before the test for an empty text, so it is called with "" too and can
        // give its own complaint about it.
        if (_check?.Invoke(_input.Text) is { } complaint)
        {
            (_input.IsWrong, _rule.Text, _rule.Color) = (true, complaint, Theme.Alarm.Sink(0.1f));
            AudioHelper.Play(Fx.EFFECT_BUTTON_ERROR);
            _input.TakeFocus();
            return;
        }
        // An empty text without a complaint doesn't close the popup. Only the length counts: a
        // single space passes.
        if (_input.Text.Length == 0)
        {
            _input.TakeFocus();
            return;
        }
        SetResult(new Response(DialogResult.Ok, _input.Text));
        OnClickClose();
    }

    void ShowRule() => (_rule.Text, _rule.Color) = (_ruleText, Theme.InkSoft);

    void CancelButton_Click()
    {
        SetResult(DialogResult.Cancel);
        OnClickClose();
    }
}
