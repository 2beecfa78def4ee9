/*
 * Offers sign-in as a guest or by a social account, with a tick box for the terms below. Both
 * buttons give their answer whether the box is ticked or not: the panel reports changes through
 * ConsentChanged and leaves the check to its user, who can call PointAtConsent to show what is
 * missing.
 */
using Quellor.Art.Core;
using Quellor.Art.Icons;
using Quellor.Art.Ui;
using Quellor.Engine.Motion;
using Quellor.Engine.Ui;
using Quellor.Game.App.Sounds;
using Quellor.Game.App.Texts;
using Quellor.Game.Ui.Controls;

namespace Quellor.Game.Account.Title;

/// <summary>Two ways to sign in, and the terms that go with them.</summary>
public sealed class RegisterPanel : TitlePanel
{
    readonly PaperCheckBox _consent;
    readonly UiObject _terms, _complaint;

    public RegisterPanel()
    {
        SizeDelta = new(820, 250);
        var text = new Label(LocalizeHelper.FromDescription("DESC_TITLE_CONSENT"))
        {
            Anchor = Anchor.Fill, SizeDelta = new(-64, 0), AnchoredPosition = new(32, 0),
            Size = 24, Wraps = true,
        };
        Children =
        [
            new Picture((canvas, area) => Panel.Sheet(canvas, area)) { Area = new(48, 6, 808, 214), Bleed = Panel.ShadowRoom, TakesTouches = true },
            _complaint = new Picture((canvas, area) => Panel.Sheet(canvas, area, 20))
            {
                Area = new(48, -66, 530, -14), Bleed = Panel.ShadowRoom, Active = false,
                Children =
                [
                    new Label(LocalizeHelper.FromDescription("DESC_TITLE_NEEDS_CONSENT"))
                    {
                        Anchor = Anchor.Fill, SizeDelta = new(-40, 0),
                        Size = 24, Color = Theme.Alarm.Sink(0.1f), Align = Alignment.MiddleCenter,
                    },
                ],
            },
            new PaperButton
            {
                Area = new(74, 30, 418, 118),
                Text = LocalizeHelper.FromName("NAME_TITLE_GUEST"), FontSize = 30,
                Click = Answer(TitleAnswer.Guest),
            },
            new PaperButton
            {
                Area = new(438, 30, 782, 118),
                Text = LocalizeHelper.FromName("NAME_TITLE_SOCIAL"), Kind = ButtonKind.Calm, Icon = SystemIcons.Person, FontSize = 30,
                Click = Answer(TitleAnswer.Social),
            },
            _terms = new UiObject("Terms")
            {
                Area = new(74, 126, 782, 200),
                Children = [_consent = new PaperCheckBox { Anchor = Anchor.LeftStrip, SizeDelta = new(56, 0), Sound = Fx.EFFECT_LOGIN_CHECK }, text],
            },
        ];
        // TermsOpened is read at the press, so it may be set after construction. A press on the
        // other words works the box, which gives it a much larger target than its own 56 units of
        // width.
        text.LinkClicked += link => TermsOpened?.Invoke(link);
        text.TextClicked = () => _consent.Submit();
    }

    /// <summary>The player wants to read the terms of this kind.</summary>
    public Action<string>? TermsOpened { get; set; }

    /// <summary>
    /// A new handler replaces the former one. The complaint is cleared before the handler runs, and
    /// also when the handler is null, but only once something has been assigned here.
    /// </summary>
    public Action<bool>? ConsentChanged
    {
        set => _consent.onValueChanged = given =>
        {
            Complain(false);
            value?.Invoke(given);
        };
    }

    /// <summary>
    /// Sets the box without calling the handler, so a consent that is merely restored isn't
    /// reported as a change. A complaint already on show stays.
    /// </summary>
    public void SetConsent(bool given) => _consent.SetIsOnWithoutNotify(given);

    /// <summary>Shows what is still to be ticked.</summary>
    public void PointAtConsent()
    {
        Complain(true);
        Tweens.Punch(_terms, 0.05f, 0.5f, swings: 3).Unscaled();
    }

    /// <summary>
    /// Marks the box and shows the sheet above the panel in one step, so the two go together.
    /// </summary>
    void Complain(bool wrong) => _consent.IsWrong = _complaint.Active = wrong;
}
