/*
 * Asks for a name and a number and has CertifyUseCase check them for one account. AskAsync pushes
 * the popup with the account as its parameter and waits until it is popped; OnPush keeps the
 * account for later. Confirm, reached from the button or by submitting the number field, checks
 * the form of the input, and CertifyAsync sends it. Only an OK result makes AskAsync return true.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Engine.Injection;
using Quellor.Engine.Loop;
using Quellor.Engine.Ui;
using Quellor.Game.Account.SignIn;
using Quellor.Game.App.Texts;
using Quellor.Game.Navigation;
using Quellor.Game.Services.Analytics;
using Quellor.Game.Ui.Controls;
using Quellor.Game.Ui.Frames;

namespace Quellor.Game.Account.Title;

/// <summary>Some harbours must know who goes aboard. Answers OK once they do.</summary>
public sealed class CertificationPopupController : PopupController
{
    const string AccountKey = "account";
    const int LongestName = 40;

    [Inject] readonly CertifyUseCase _certifyUseCase = null!;

    /// <summary>
    /// Build assigns these. Its handlers name fields that are not yet assigned at that point, which
    /// works because they read them only when the player submits or presses.
    /// </summary>
    PaperField _name = null!, _number = null!;
    Label _rule = null!;
    PaperButton _confirm = null!;
    string _account = "";

    /// <summary>False when the player would rather not say.</summary>
    public static async Task<bool> AskAsync(string account) =>
        (await NavigationHelper.WaitForPopPushPopupAsync(Popup.CertificationPopup, NavigationHelper.SpawnParam(AccountKey, account))).Result == DialogResult.Ok;

    protected override IReadOnlyList<UiObject> Build() =>
    [
        new PopupSheet(this)
        {
            Title = LocalizeHelper.FromName("NAME_CERTIFICATION"), Icon = SystemIcons.Person, ContentHeight = 306,
            Content =
            [
                new Label(LocalizeHelper.FromDescription("DESC_CERTIFICATION"))
                {
                    Anchor = Anchor.TopStrip, SizeDelta = new(-16, 84),
                    Size = 25, Weight = Weight.Semi, Wraps = true,
                },
                _name = new PaperField
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -100), SizeDelta = new(0, 72),
                    MaxLength = LongestName, Hint = LocalizeHelper.FromName("NAME_CERTIFICATION_NAME"),
                    Submitted = _ => _number.TakeFocus(),
                },
                _number = new PaperField
                {
                    Anchor = Anchor.TopStrip, AnchoredPosition = new(0, -188), SizeDelta = new(0, 72), MaxLength = CertifyUseCase.NumberLength, ShowsCount = true,
                    Hint = LocalizeHelper.FromName("NAME_CERTIFICATION_NUMBER"), Submitted = _ => Confirm(),
                },
                _rule = new Label { Anchor = Anchor.BottomStrip, SizeDelta = new(-16, 44), Size = 22, Weight = Weight.Semi, Color = Theme.Alarm.Sink(0.1f) },
            ],
            Answers = [_confirm = new PaperButton { Text = LocalizeHelper.FromName("NAME_CERTIFICATION_CONFIRM"), Click = Confirm }],
        },
    ];

    protected override void OnPush(Parameters? parameters)
    {
        base.OnPush(parameters);
        // Missing parameters and a missing account both end as an empty string, which goes to the
        // use case as it is.
        _account = parameters?.GetValueOrDefault(AccountKey, "", logWarning: false) ?? "";
    }

    protected override void OnTransitionComplete() => _name.TakeFocus();

    void Confirm()
    {
        // Submitting the number field doesn't pass through the button, so a second request during
        // a running one has to be stopped here as well.
        if (!_confirm.Interactable) return;
        // Trimmed lengths count: a name of blanks is empty, and a number filled up with a blank at
        // its end is one short.
        if (_name.Text.Trim().Length == 0) _name.Complain(_rule, "DESC_CERTIFICATION_NAME");
        else if (_number.Text.Trim().Length != CertifyUseCase.NumberLength) _number.Complain(_rule, "DESC_CERTIFICATION_NUMBER");
        else CertifyAsync().Forget();
    }

    async Task CertifyAsync()
    {
        _confirm.Interactable = false;
        var isKnown = await _certifyUseCase.Execute(_account, _name.Text.Trim(), _number.Text.Trim());
        // The popup may have been closed during the wait. Then there is nothing left to answer or
        // to close.
        if (!Pushed) return;
        _confirm.Interactable = true;
        if (!isKnown)
        {
            _number.Complain(_rule, "DESC_CERTIFICATION_FAILED");
            return;
        }
        // That it was told, not what.
        TapDBHelper.TrackEvent(TapDBHelper.CreateRealNameGameEvent("true"));
        // The result has to stand before the popup closes, since AskAsync reads it after the pop.
        SetResult(DialogResult.Ok);
        OnClickClose();
    }
}
